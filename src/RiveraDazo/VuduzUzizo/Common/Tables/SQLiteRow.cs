using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>A row that reads its columns in their order.</summary>
public abstract class SQLiteRow
{
    /// <summary>Its place in the table, from 1.</summary>
    public int m_selfIndex;
    public int Id;

    internal void Read(SQLiteStaticReader reader)
    {
        m_selfIndex = reader.GetRow();
        Id = reader.NextIntColumn();
        ReadColumns(reader);
    }

    protected abstract void ReadColumns(SQLiteStaticReader reader);
}
