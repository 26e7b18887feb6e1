using Ostrel.Script;
using RiveraDazo.lib_Fendral.Vorrik.Pool;

namespace RiveraDazo.lib_Fendral;

/// <summary>Gives a script object the values that its template names. The script class tells which it takes, in "_DefineList".</summary>
[Requires(typeof(LuaMono))]
public partial class LuaData : Component
{
    public LuaMono luaMono;

    // For editing.
    public bool autoUpdate = true, callEventOnInspectorChange;
    public string LuaScriptPath = "";

    public List<SerializedObjValue> SerializedObjValues = new();
    public List<SerializedValue> SerializedValues = new();
    [NotStored] public ScriptTable luaInstance;
    public Action<ScriptTable> onEnableFunc, onDisableFunc;

    /// <summary>Of what kind each field is.</summary>
    [NotStored] public Dictionary<string, Type> infoDict;

    public void InitLua(ScriptTable luaInstance)
    {
        this.luaInstance = luaInstance;
        if (luaInstance.Get<ScriptTable>("_DefineList") is not { } wanted)
        {
            Log.Info("_DefineList null");
            return;
        }
        infoDict = new();
        foreach (object key in wanted.Keys())
            if (key is double or int or long && wanted.Get<ScriptTable>(key) is { } field) infoDict[field.Get<string>("name")] = field.Get<Type>("type");
        foreach (SerializedObjValue one in SerializedObjValues)
            if (infoDict.ContainsKey(one.key) && one.value != null) luaInstance.Set(one.key, one.value);
        foreach (SerializedValue one in SerializedValues) Write(one);
    }

    void Write(SerializedValue one)
    {
        if (infoDict.TryGetValue(one.key, out Type type)) luaInstance.Set(one.key, JsonToValue(one.jsonStr, type));
    }

    /// <summary>Writes the values of one field again.</summary>
    public void SyncToLua(string key)
    {
        if (infoDict is null) return;
        foreach (SerializedObjValue one in SerializedObjValues.Where(o => o.key == key)) luaInstance.Set(key, one.value == null ? null : one.value);
        foreach (SerializedValue one in SerializedValues.Where(o => o.key == key)) Write(one);
    }

    /// <summary>Of values with one key the last stays, where the first stood.</summary>
    public void SerializedValuesRemoveSameKey()
    {
        if (SerializedValues is null) return;
        Dictionary<string, SerializedValue> last = DictionaryPool<string, SerializedValue>.New();
        foreach (SerializedValue one in SerializedValues) last[one.key] = one;
        SerializedValues = SerializedValues.DistinctBy(one => one.key).Select(one => last[one.key]).ToList();
        DictionaryPool<string, SerializedValue>.Free(last);
    }

    /// <summary>Kept for the tools that call it.</summary>
    public void InspectorAutoUpdate() { }
}
