/// <summary>Hands out entities and knows where their data lies.</summary>
public class EntityIndexer
{
    const int None = -1;

    readonly List<EntityItem> m_Entities = new(64);
    int m_NextFreeEntityIndex = None;

    /// <summary>
    /// After this version a slot begins anew with 1. It has to be even: versions in use are odd, those of free slots even, so
    /// that no old name ever finds a free slot.
    /// </summary>
    public int lastVersion { get; init; } = int.MaxValue - 1;

    public Entity CreateEntity(int arrayIndex, int chunkIndex, int archetype)
    {
        var item = new EntityItem { arrayIndex = arrayIndex, version = 1, chunkIndex = chunkIndex, archetype = archetype };
        int index = m_NextFreeEntityIndex;
        if (index == None)
        {
            m_Entities.Add(item);
            return new Entity(m_Entities.Count - 1, 1);
        }
        m_NextFreeEntityIndex = m_Entities[index].arrayIndex;
        item.version = m_Entities[index].version < lastVersion ? m_Entities[index].version + 1 : 1;
        m_Entities[index] = item;
        return new Entity(index, item.version);
    }

    public void DestroyEntity(Entity e)
    {
        EntityItem item = m_Entities[e.index];
        item.arrayIndex = m_NextFreeEntityIndex;
        item.version++;
        m_Entities[e.index] = item;
        m_NextFreeEntityIndex = e.index;
    }

    public bool IsValid(Entity e) => (uint)e.index < (uint)m_Entities.Count && m_Entities[e.index].version == e.version;

    public EntityItem GetItem(Entity e) => m_Entities[e.index];

    public void UpdateIndex(Entity e, int newArrayIndex)
    {
        EntityItem item = m_Entities[e.index];
        (item.arrayIndex, item.version) = (newArrayIndex, e.version);
        m_Entities[e.index] = item;
    }

    public void Clear()
    {
        m_Entities.Clear();
        m_NextFreeEntityIndex = None;
    }

    public void Dispose() => Clear();
}
