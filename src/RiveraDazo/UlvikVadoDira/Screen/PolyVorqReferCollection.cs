namespace RiveraDazo.UlvikVadoDira;

/// <summary>Names for objects of a scene, also for scripts.</summary>
public class PolyVorqReferCollection : Component, IStoredHooks
{
    public List<PolyVorqReferCollectionData> data = new();
    [NotStored] public Dictionary<string, EngineObject> dict = new();

    public void BeforeStore() { }

    /// <summary>The first of a name counts.</summary>
    public void AfterFill()
    {
        dict.Clear();
        foreach (PolyVorqReferCollectionData one in data) dict.TryAdd(one.key, one.gameObject);
    }

    public EngineObject Get(string key) => dict.GetValueOrDefault(key);
    public T Get<T>(string key) where T : EngineObject => Get(key) as T;

    /// <summary>Gives a script's table a field for each.</summary>
    public void Bind(ScriptTable luaInstance)
    {
        foreach ((string key, EngineObject value) in dict) luaInstance.Set(key, value);
    }
}
