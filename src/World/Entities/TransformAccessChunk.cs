/// <summary>Keeps transforms densely for jobs, and gives each a name that stays valid while others leave.</summary>
public sealed unsafe class TransformAccessChunk
{
    public TransformArray transformAccessArray;

    int m_NextFreeEntityIndex = -1;

    // For each name: the place in the array, or the next free name, and the version.
    NativeArray<(int place, int version)> m_EntityInChunByEntity;
    int names;
    readonly List<TransformAccessEntity> m_Entities;

    TransformAccessChunk(int capacity)
    {
        transformAccessArray = new TransformArray(capacity);
        m_EntityInChunByEntity = new(Math.Max(capacity, 1));
        m_Entities = new(capacity);
    }

    public static TransformAccessChunk Create(int capacity) => new(capacity);

    public int Count => m_Entities.Count;

    /// <summary>For jobs that look for the place of a name.</summary>
    public (int place, int version)* GetEntityToArrayIndices() => m_EntityInChunByEntity.pointer;

    public TransformAccessEntity AddTransformEntity(Transform transform)
    {
        int index = m_NextFreeEntityIndex, version = 1;
        if (index < 0)
        {
            index = names++;
            if (index == m_EntityInChunByEntity.length) Grow();
        }
        else (m_NextFreeEntityIndex, version) = (m_EntityInChunByEntity[index].place, m_EntityInChunByEntity[index].version + 1);
        m_EntityInChunByEntity[index] = (Count, version);
        var entity = new TransformAccessEntity(index, version);
        m_Entities.Add(entity);
        transformAccessArray.Add(transform);
        return entity;
    }

    void Grow()
    {
        // A job may still read the old list.
        Jobs.CompleteAll();
        var grown = new NativeArray<(int, int)>(names * 2);
        m_EntityInChunByEntity.span.CopyTo(grown.span);
        m_EntityInChunByEntity.Dispose();
        m_EntityInChunByEntity = grown;
    }

    public void DestroyTransformEntity(TransformAccessEntity e)
    {
        if ((uint)e.Index >= (uint)names || m_EntityInChunByEntity[e.Index].version != e.Version) return;
        int place = m_EntityInChunByEntity[e.Index].place, last = Count - 1;
        m_EntityInChunByEntity[e.Index] = (m_NextFreeEntityIndex, e.Version + 1);
        m_NextFreeEntityIndex = e.Index;
        if (place != last)
        {
            m_EntityInChunByEntity[m_Entities[last].Index].place = place;
            m_Entities[place] = m_Entities[last];
        }
        m_Entities.RemoveAt(last);
        transformAccessArray.RemoveAtSwapBack(place);
    }

    public void Dispose()
    {
        transformAccessArray.Dispose();
        m_EntityInChunByEntity.Dispose();
    }
}
