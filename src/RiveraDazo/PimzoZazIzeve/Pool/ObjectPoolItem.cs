namespace ZAZIzeves.Scripts.Pool;

/// <summary>A template, and how many copies of it lie ready.</summary>
[Serializable]
public class ObjectPoolItem
{
    public GameObject objectToPool;

    /// <summary>Of the object that holds the copies.</summary>
    public string poolName = "";
    public int amountToPool;
    public bool shouldExpand = true, inEditor = true;
}
