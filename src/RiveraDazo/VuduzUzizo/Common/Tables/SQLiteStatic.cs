/*
 * Reads rows through one shared reader and remembers them by index and by id. Parse must come
 * first: until then Get returns null because the count is 0, and GetByKey has no reader to ask.
 * Each lookup places the reader on a row, and Next turns that row into a T.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>A table of a database, read row by row when somebody asks. Without its database it is empty.</summary>
public abstract class SQLiteStatic<T>(string table) : IStatic where T : SQLiteRow, new()
{
    readonly Dictionary<int, T> m_listItem = new(), m_mapItem = new();
    readonly string m_tableName = table;
    SQLiteStaticReader m_reader;
    int m_count;

    public int Count => m_count;

    public void Parse()
    {
        m_reader = SQLiteStaticReader.Create("Release/DB/" + m_tableName + ".db");
        // If the table does not open, the count stays 0 and Get refuses each index.
        if (m_reader.OpenTable(m_tableName)) m_count = m_reader.GetTableRowCount();
    }

    /// <param name="index">From 0.</param>
    public T Get(int index)
    {
        if (index < 0 || index >= m_count) return null;
        if (m_listItem.TryGetValue(index, out T known)) return known;
        if (!m_reader.ReadAtIndex(m_tableName, index)) return null;
        return m_listItem[index] = Next();
    }

    public T GetByKey(int id)
    {
        if (m_mapItem.TryGetValue(id, out T known)) return known;
        return m_reader.ReadByKey(m_tableName, "id", id.ToString()) ? Next() : null;
    }

    /// <param name="map">Columns and their values.</param>
    public List<T> GetByComboKey(Dictionary<string, string> map)
    {
        if (!m_reader.ReadByComboKey(m_tableName, map)) return null;
        var found = new List<T>();
        while (m_reader.ReadNextRow()) found.Add(Next());
        return found;
    }

    /// <summary>
    /// The reader must already stand on a row. The row also lands in m_mapItem, replacing one of
    /// the same id, so GetByKey later finds it without a query.
    /// </summary>
    T Next()
    {
        var row = new T();
        row.Read(m_reader);
        return m_mapItem[row.Id] = row;
    }
}
