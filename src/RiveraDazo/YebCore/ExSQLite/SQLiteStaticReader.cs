namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

/// <summary>
/// Reads tables of a database row by row, and each row column by column. Column 0 is the row's number, from 1. Without a database all
/// of it fails quietly, so that a table which is missing reads as empty.
/// </summary>
public class SQLiteStaticReader
{
    readonly Dictionary<string, string> m_comboKey = new();

    SQLite m_sqlite;
    int m_columnIndex, m_columnCount;
    string m_curTableName;

    public static SQLiteStaticReader Create(string pathOrName)
    {
        var reader = new SQLiteStaticReader();
        reader.Init(pathOrName);
        return reader;
    }

    public bool Init(string pathOrName) => (m_sqlite = SQLite.Create(pathOrName)) is not null;

    public void Close()
    {
        m_sqlite?.Close();
        m_sqlite = null;
    }

    public bool OpenTable(string tableName)
    {
        if (m_sqlite is null) return false;
        m_sqlite.Finalized();
        m_columnCount = 0;
        m_curTableName = tableName;
        return true;
    }

    public int GetTableRowCount() => Query("select count(*) from " + m_curTableName + ";") && ReadNextRow() ? m_sqlite.ColumnInt(0) : 0;

    /// <param name="tableName">Names of tables and columns become part of the query, so they come from code only.</param>
    /// <param name="index">From 0.</param>
    public bool ReadAtIndex(string tableName, int index) =>
        Query("select rowid, * from " + tableName + " where rowid = " + (index + 1) + ";") && ReadNextRow();

    /// <summary><see cref="ReadNextRow"/> then gives the rows.</summary>
    /// <param name="num">Kept: one row more comes.</param>
    public bool PreReadAtIndex(string tableName, int index, int num) =>
        Query("select rowid, * from " + tableName + " where rowid >= " + (index + 1) + " and rowid <= " + (index + 1 + num) + ";");

    public bool ReadByKey(string tableName, string keyName, string keyValue) =>
        Query("select rowid, * from " + tableName + " where " + keyName + " = ?;", keyValue) && ReadNextRow();

    public void AddComboKey(string key, string value) => m_comboKey[key] = value;
    public void ClearComboKey() => m_comboKey.Clear();

    /// <summary>Looks for the rows that have all these values; <see cref="ReadNextRow"/> then gives them.</summary>
    public bool ReadByComboKey(string tableName, Dictionary<string, string> comboKey) =>
        Query("select rowid,* from " + tableName + " where " + string.Join(" and ", comboKey.Keys.Select(key => "`" + key + "`=?")) + ";", [.. comboKey.Values]);

    /// <summary>The same with what <see cref="AddComboKey"/> gathered.</summary>
    public bool ReadByComboKeyEnd(string tableName)
    {
        bool found = ReadByComboKey(tableName, m_comboKey);
        m_comboKey.Clear();
        return found;
    }

    bool Query(string sql, params string[] values)
    {
        if (m_sqlite is null) return false;
        m_columnIndex = 0;
        m_sqlite.Finalized();
        if (m_sqlite.Prepare(sql, values) != SQLite.SQLITE_OK) return false;
        m_columnCount = m_sqlite.ColumnCount();
        return true;
    }

    public bool ReadNextRow()
    {
        m_columnIndex = 0;
        return m_sqlite?.Step() == SQLite.SQLITE_ROW;
    }

    /// <returns>-1 once a column of the row was read.</returns>
    public int GetRow() => m_columnIndex == 0 ? NextIntColumn() : -1;

    public int NextIntColumn() => HasColumn() ? m_sqlite.ColumnInt(m_columnIndex++) : 0;
    public double NextDoubleColumn() => HasColumn() ? m_sqlite.ColumnDouble(m_columnIndex++) : 0;
    public long NextLongColumn() => HasColumn() ? m_sqlite.ColumnLong(m_columnIndex++) : 0;
    public string NextTextColumn() => HasColumn() ? m_sqlite.ColumnText(m_columnIndex++) ?? "" : "";

    bool HasColumn() => m_sqlite is not null && m_columnIndex < m_columnCount;

    public int ColumnCount() => m_sqlite?.ColumnCount() ?? 0;
}
