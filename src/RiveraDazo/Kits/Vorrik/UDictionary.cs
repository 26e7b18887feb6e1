namespace RiveraDazo.Kits.Vorrik;

/// <summary>A dictionary that components and data assets can store, as two lists.</summary>
[Serializable]
public class UDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IStoredHooks
{
    [Stored("keyData")] List<TKey> keyData = new();
    [Stored("valueData")] List<TValue> valueData = new();

    public void BeforeStore()
    {
        keyData = [.. Keys];
        valueData = [.. Values];
    }

    /// <summary>The last value of a key that comes twice wins.</summary>
    public void AfterFill()
    {
        Clear();
        for (int i = 0; i < keyData.Count && i < valueData.Count; i++) this[keyData[i]] = valueData[i];
    }
}
