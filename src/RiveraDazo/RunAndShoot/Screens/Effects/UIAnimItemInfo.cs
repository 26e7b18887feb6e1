namespace RunAndShootEnter;

/// <summary>A kind of spray: what flies, how many, and where to.</summary>
[Serializable]
public class UIAnimItemInfo
{
    /// <summary>Its own place is where a spray without another one begins.</summary>
    public GameObject itemPrefab;
    public int num;

    /// <summary>So far they spring out first.</summary>
    public float radiusMin, radiusMax;

    /// <summary>The counter.</summary>
    public GameObject endPositionGo;

    /// <summary>Idle ones.</summary>
    public List<GameObject> storage = new();

    /// <summary>There has to be one.</summary>
    public GameObject recycleObject()
    {
        GameObject one = storage[0];
        storage.RemoveAt(0);
        one.SetActive(true);
        return one;
    }

    public void DisableObject(GameObject target)
    {
        target.SetActive(false);
        storage.Add(target);
    }
}
