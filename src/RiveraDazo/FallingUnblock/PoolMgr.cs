namespace FallingUnblock;

/// <summary>Lends copies of templates by name.</summary>
public class PoolMgr
{
    public static PoolMgr Instance { get; private set; }

    SpawnPool m_spawnPool;
    GameObject m_poolGO = new("PoolMgrGO");
    readonly Dictionary<string, SpawnPool.Copies> m_prefabDic = new();

    public PoolMgr()
    {
        Instance = this;
        m_spawnPool = m_poolGO.AddComponent<SpawnPool>();
    }

    /// <param name="preload">Copies made ahead.</param>
    /// <param name="max">The most that are lent at one time: the next one takes back the oldest.</param>
    public void AddRes(string name, GameObject template, int preload, int max)
    {
        if (template != null && !m_prefabDic.ContainsKey(name)) m_prefabDic.Add(name, m_spawnPool.Add(template, preload, max));
    }

    public Transform Spawn(string name) =>
        m_spawnPool != null && m_prefabDic.TryGetValue(name, out SpawnPool.Copies copies) ? m_spawnPool.Spawn(copies) : null;

    public void Despawn(Transform lent)
    {
        if (m_spawnPool != null) m_spawnPool.Despawn(lent);
        else Destroy(lent.gameObject);
    }

    public void Dispose()
    {
        if (m_poolGO != null) Destroy(m_poolGO);
        (m_poolGO, m_spawnPool) = (null, null);
        m_prefabDic.Clear();
        Instance = null;
    }
}
