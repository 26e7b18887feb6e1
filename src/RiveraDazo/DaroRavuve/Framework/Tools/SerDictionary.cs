namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>A table that can be stored, as two lists.</summary>
[Serializable]
public class SerDictionary<K, V> : Dictionary<K, V>, IStoredHooks
{
    [Stored] List<K> _keys = new();
    [Stored] List<V> _values = new();

    public void BeforeStore()
    {
        _keys = [.. Keys];
        _values = [.. Values];
    }

    /// <summary>What has no partner in the other list is left out.</summary>
    public void AfterFill()
    {
        Clear();
        for (int i = 0; i < _keys.Count && i < _values.Count; i++)
            if (!TryAdd(_keys[i], _values[i])) Log.Error("The key " + _keys[i] + " is stored twice");
    }
}

[Serializable] public class IntIntDic : SerDictionary<int, int>;
[Serializable] public class IntStringDic : SerDictionary<int, string>;
[Serializable] public class StrStrDic : SerDictionary<string, string>;
[Serializable] public class StringIntDic : SerDictionary<string, int>;
