namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>A list as a record, since texts hold only records.</summary>
[Serializable]
public class Serialization<T>(List<T> target)
{
    [Stored] List<T> target = target;

    public Serialization() : this(new()) { }

    public List<T> ToList() => target;
}

/// <summary>A map as a record: its keys and its values side by side.</summary>
[Serializable]
public class Serialization<TKey, TValue>(Dictionary<TKey, TValue> target) : IStoredHooks
{
    [Stored] List<TKey> keys = new();
    [Stored] List<TValue> values = new();
    Dictionary<TKey, TValue> target = target;

    public Serialization() : this(new()) { }

    public Dictionary<TKey, TValue> ToDictionary() => target;

    public virtual void OnBeforeSerialize() => (keys, values) = ([.. target.Keys], [.. target.Values]);

    /// <summary>Keys or values without a partner are left out.</summary>
    public virtual void OnAfterDeserialize()
    {
        target = new(Math.Min(keys.Count, values.Count));
        foreach ((TKey key, TValue value) in keys.Zip(values)) target.Add(key, value);
    }

    void IStoredHooks.BeforeStore() => OnBeforeSerialize();
    void IStoredHooks.AfterFill() => OnAfterDeserialize();
}
