namespace Common;

/// <summary>A map for several threads: each single operation holds its lock.</summary>
public class SafeDictionary<TKey, TValue>(int capacity = 0)
{
    readonly object _Padlock = new();
    readonly Dictionary<TKey, TValue> _Dictionary = new(Math.Max(0, capacity));

    public TValue this[TKey key]
    {
        get { lock (_Padlock) return _Dictionary[key]; }
        set { lock (_Padlock) _Dictionary[key] = value; }
    }

    public bool TryGetValue(TKey key, out TValue value) { lock (_Padlock) return _Dictionary.TryGetValue(key, out value); }
    public bool ContainsKey(TKey key) { lock (_Padlock) return _Dictionary.ContainsKey(key); }
    public void Remove(TKey key) { lock (_Padlock) _Dictionary.Remove(key); }
    public void Clear() { lock (_Padlock) _Dictionary.Clear(); }

    /// <summary>Calls the action for each entry while holding the lock; it must not change this map.</summary>
    public void IterExe(Action<TKey, TValue> a)
    {
        lock (_Padlock)
            foreach ((TKey key, TValue value) in _Dictionary) a(key, value);
    }
}
