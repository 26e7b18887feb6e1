/*
 * Turns the stored list into a dictionary in AfterFill, so later edits to data show only after
 * another call.
 */
namespace RiveraDazo.Kits.Vorrik;

/// <summary>Objects that a template's author gave names to.</summary>
public class VorqReferCollection : Component, IStoredHooks
{
    public List<VorqReferCollectionData> data = new();
    [NotStored] public Dictionary<string, EngineObject> dict = new();

    public void BeforeStore() { }

    public void AfterFill()
    {
        dict = new();
        // Of two equal keys the first wins.
        foreach (VorqReferCollectionData one in data) dict.TryAdd(one.key, one.gameObject);
    }

    public EngineObject GetObject(string key) => dict.GetValueOrDefault(key);
    /// <summary>
    /// Null for an unknown key and also for an object of another type.
    /// </summary>
    public T Get<T>(string key) where T : EngineObject => GetObject(key) as T;
}
