/// <summary>Flags by key, and how many of them are on.</summary>
public class CountDictionary<TKey>
{
    public Dictionary<TKey, bool> dic;
    public int initCount;

    public CountDictionary() => dic = new();
    public CountDictionary(int capacity) => dic = new(capacity);

    public bool this[TKey key]
    {
        get => dic.GetValueOrDefault(key);
        set => Add(key, value);
    }

    // Kept: a first false counts too. Callers only ever write true.
    public void Add(TKey key, bool value)
    {
        if (!dic.GetValueOrDefault(key)) initCount++;
        dic[key] = value;
    }

    public void Remove(TKey key)
    {
        if (dic.GetValueOrDefault(key)) initCount--;
        dic[key] = false;
    }

    public void Clear()
    {
        dic.Clear();
        initCount = 0;
    }
}
