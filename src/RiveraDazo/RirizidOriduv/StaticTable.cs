/*
 * Gives rows by position or by id. Parse has to run first: until then Count is 0, Get returns null
 * and GetByKey has no map to search.
 */
namespace RirizidOriduv;

/// <summary>Rows with a number each, written in a template.</summary>
public abstract class StaticTable<T> : DataAsset where T : StaticRow
{
    public List<T> m_datas = new();
    [NotStored] Dictionary<int, T> m_mapItem;
    [NotStored] int m_count;

    public int Count => m_count;

    public void Parse()
    {
        if (m_mapItem is not null) return;
        m_mapItem = new();
        m_count = m_datas.Count;
        for (int i = 0; i < m_count; i++)
        {
            m_datas[i].SelfIndex = i;
            // Add throws on an id that occurs twice, so ids must be unique within a table.
            m_mapItem.Add(m_datas[i].Id, m_datas[i]);
        }
    }

    /// <summary>None outside the table.</summary>
    public T Get(int index) => index >= 0 && index < m_count ? m_datas[index] : null;
    public T GetByKey(int id) => m_mapItem.GetValueOrDefault(id);
}
