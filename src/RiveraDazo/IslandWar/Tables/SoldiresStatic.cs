namespace IslandVaz;

/// <summary>All kinds of soldiers at all levels.</summary>
public class SoldiresStatic : IStatic
{
    SoldiresStaticItem[] m_datas;
    Dictionary<int, SoldiresStaticItem> m_mapItem;
    int m_count;

    public SoldiresStatic(byte[] bytes) => m_datas = [.. CsvUtil.LoadObjects<SoldiresStaticItem>(bytes, CsvUtil.CreateConfig(true, 0, 4, 2))];

    public int Count => m_count;

    public void Parse()
    {
        m_mapItem ??= new Dictionary<int, SoldiresStaticItem>();
        m_count = m_datas.Length;
        for (int i = 0; i < m_count; i++)
        {
            m_datas[i].SelfIndex = i;
            m_mapItem.Add(m_datas[i].m_id, m_datas[i]);
        }
    }

    public SoldiresStaticItem Get(int index) => index >= 0 && index < m_count ? m_datas[index] : null;
    public SoldiresStaticItem GetByKey(int key) => m_mapItem.GetValueOrDefault(key);

    /// <summary>Of the open game.</summary>
    public static SoldiresStaticItem Find(int id) => StaticPool.Get<SoldiresStatic>().GetByKey(id);
}
