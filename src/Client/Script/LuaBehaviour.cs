namespace Ostrel.Script;

/// <summary>
/// Gives an object a script object of its own, made by a module: a text that returns a table with "New". The text is set
/// here, or comes from a bundle.
/// </summary>
[ScriptSlots]
public partial class LuaBehaviour : Component
{
    public TextAsset luaScript;

    /// <summary>The bundle of the text, unless it is set.</summary>
    public string luaScriptAssetBundleName;

    /// <summary>A bundle with an object whose <see cref="ScrollRectItem"/> holds the text under <see cref="doTextAssetName"/>.</summary>
    public string prefabDatabase;
    public string doTextAssetName;

    /// <summary>A function of the script object that is called once, with <see cref="strParams"/>.</summary>
    public string luaInitFncName;
    public string[] strParams;

    Action<ScriptTable> luaStart, luaOnDestroy;
    ScriptTable scriptModule, scriptObject;
    static readonly string fileExtension = ".txt";
    ScrollRectItem database;

    public ScrollRectItem Database => database;

    public override void Awake()
    {
        Log.Info("driver behaviour Awak");
        if (luaScript != null) InitializeScript();
        else if (!string.IsNullOrEmpty(doTextAssetName) && !string.IsNullOrEmpty(prefabDatabase))
            Load(prefabDatabase, OnDatabaseLoadComplete);
        else if (!string.IsNullOrEmpty(luaScriptAssetBundleName)) Load(luaScriptAssetBundleName, OnScriptLoadComplete);
    }

    // Kept: a script that comes only after this moment is not started.
    public override void Start() => luaStart?.Invoke(scriptObject);

    public override void OnDestroy()
    {
        luaOnDestroy?.Invoke(scriptObject);
        luaStart = luaOnDestroy = null;
        scriptModule?.Dispose();
        scriptObject?.Dispose();
        scriptModule = scriptObject = null;
    }

    // Not a task of the component: that one would end when the object is hidden meanwhile, and the script never come.
    void Load(string bundle, Action<EngineObject, string, Bundle> done) =>
        Tasks.Run(Utility.LoadAssetFileAsync(bundle, bundle[(bundle.LastIndexOf('/') + 1)..], done), this);

    void InitializeScript()
    {
        if (luaScript == null) return;
        object[] results = LuaEnvironment.LuaEnv.Run(luaScript.bytes, luaScript.name + fileExtension);
        if (results.Length == 0) return;
        scriptModule = results[0] as ScriptTable;
        if (scriptModule is null) return;
        scriptObject = scriptModule.Function<Func<ScriptTable, ScriptTable>>("New")?.Invoke(scriptModule);
        Call("Awake", gameObject);
        if (!string.IsNullOrEmpty(luaInitFncName)) Call(luaInitFncName, strParams);
        luaStart = scriptObject.Function<Action<ScriptTable>>("Start");
        luaOnDestroy = scriptObject.Function<Action<ScriptTable>>("OnDestroy");
    }

    // An error here does not keep the object from its start.
    void Call(string name, params object[] arguments)
    {
        try { scriptObject.Function<LuaInitAction>(name)?.Invoke(scriptObject, arguments); }
        catch (ScriptException e) { Log.Exception(e, this); }
    }
}
