namespace RiveraDazo.Kits;

/// <summary>A level table: names on the first line, rows from the fifth, the first two columns for people only.</summary>
public class LevelTable<TRow>(byte[] bytes) : IStatic where TRow : class, ILevelRow, new()
{
    readonly TRow[] m_datas = [.. CsvUtil<PublicFields>.LoadObjects<TRow>(bytes, CsvUtil<PublicFields>.CreateConfig(true, 0, 4, 2))];
    readonly Dictionary<int, TRow> m_mapItem = new();
    int m_count;

    public int Count => m_count;

    public void Parse()
    {
        m_count = m_datas.Length;
        for (int i = 0; i < m_count; i++)
        {
            m_datas[i].SelfIndex = i;
            m_mapItem.Add(m_datas[i].Id, m_datas[i]);
        }
    }

    public TRow Get(int index) => index >= 0 && index < m_count ? m_datas[index] : null;
    public TRow GetByKey(int key) => m_mapItem.GetValueOrDefault(key);
}
