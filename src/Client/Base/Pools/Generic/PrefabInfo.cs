namespace GenericObjectPool;

/// <summary>A template and its copies.</summary>
public class PrefabInfo<T1, T2>
{
    /// <summary>When it was last asked for, in real seconds since the start.</summary>
    public float refreshTime;
    public T1 prefab;

    /// <summary>Its first use.</summary>
    public T2 type;
    public GameObjectPool<T2> cachedPool;
}
