using Ostrel.Script;

/// <summary>
/// A leaner <see cref="GameLuaBehaviour"/>: one list of keys and objects, functions kept by event name, and silence where
/// the scripts have none.
/// </summary>
[ScriptSlots]
public class GameLuaBehaviour_New : Component, IStoredHooks
{
    const string GlobalPrefix = "Vusk_Perfect_Base_New_";
    static readonly string[] lifeCycle = ["Start", "OnEnable", "OnDisable", "OnDestroy"], frame = ["Update", "FixedUpdate", "LateUpdate"];

    public bool isStaticType = true;

    /// <summary>In static mode, the global table whose functions <see cref="CallLuaFunction"/> calls.</summary>
    public string AwakeStartLuaSrcName;
    public bool isLuaHaveLifeCycle, isUpdate, isFixedUpdate, isLateUpdate;
    public bool isInit;

    /// <summary>A copy of a component that woke takes this and <see cref="isInit"/> over, but no maps: it makes its own.</summary>
    [Stored] bool hasWoken;

    ScriptTable luaTable, curLuaTable;
    bool isCarryEnableFunDone;

    /// <summary>The objects by key, as they were when the component woke.</summary>
    public Dictionary<string, EngineObject> objDic;

    // By event name. Kept: once found a function stays, also after another table is bound.
    readonly Dictionary<string, Action<GameLuaBehaviour_New>> lifeCycleFunc = new(), allUpdateFunc = new();
    readonly Dictionary<string, Action<ScriptTable, GameLuaBehaviour_New>> lifeCycleFunc_1 = new(), allUpdateFunc_1 = new();

    public List<GameLuaObjectData> data = new();
    readonly Dictionary<string, EngineObject> dict = new();

    public void BeforeStore() { }

    public void AfterFill()
    {
        dict.Clear();
        foreach (GameLuaObjectData pair in data) dict.TryAdd(pair.key ?? "", pair.gameObject);
    }

    public override void Awake()
    {
        if (!isInit || (hasWoken && objDic is null))
        {
            objDic = new(dict);
            foreach (string name in lifeCycle) lifeCycleFunc[name] = null;
            foreach (string name in lifeCycle) lifeCycleFunc_1[name] = null;
            foreach (string name in frame) allUpdateFunc[name] = null;
            foreach (string name in frame) allUpdateFunc_1[name] = null;
            hasWoken = true;
        }
        isInit = true;
        luaTable = LuaEnvironment.LuaEnv?.globals;
    }

    // Declared first: slots count the forms of a name in this order.
    [ScriptSlots]
    public T Get<T>(string key) where T : EngineObject => dict.GetValueOrDefault(key) as T;

    public EngineObject Get(string key) => dict.GetValueOrDefault(key);

    /// <summary>Gives the component its script table; anything else takes it away. The first one gets the call of being enabled late.</summary>
    public void BindLuaTable(object obj)
    {
        curLuaTable = obj as ScriptTable;
        if (!isCarryEnableFunDone && gameObject.activeSelf) OnEnable();
        isCarryEnableFunDone = true;
    }

    public ScriptTable GetBindLuaTable() => curLuaTable;

    public void CallLuaFunction(string funtionName) => ScriptCalls.Call(this, funtionName, isStaticType, luaTable, AwakeStartLuaSrcName, curLuaTable);

    public override void OnEnable() => CallLuaTableFunction("OnEnable", null);
    public override void OnDisable() => CallLuaTableFunction("OnDisable", null);
    public override void Start() => CallLuaTableFunction("Start", null);
    public override void OnDestroy() => CallLuaTableFunction("OnDestroy", null);

    public override void Update() => CallLuaTableFunction("Update", null);
    public override void FixedUpdate() => CallLuaTableFunction("FixedUpdate", null);
    public override void LateUpdate() => CallLuaTableFunction("LateUpdate", null);

    public override void OnTriggerEnter(Collider other) => CallLuaTableFunction("OnTriggerEnter", other);
    public override void OnTriggerExit(Collider other) => CallLuaTableFunction("OnTriggerExit", other);
    public override void OnTriggerEnter2D(Collider2D other) => CallLuaTableFunction("OnTriggerEnter2D", other);
    public override void OnTriggerExit2D(Collider2D other) => CallLuaTableFunction("OnTriggerExit2D", other);
    public override void OnCollisionEnter(Collision collision) => CallLuaTableFunction("OnCollisionEnter", collision);
    public override void OnCollisionExit(Collision collision) => CallLuaTableFunction("OnCollisionExit", collision);
    public override void OnCollisionEnter2D(Collision2D collision) => CallLuaTableFunction("OnCollisionEnter2D", collision);
    public override void OnCollisionExit2D(Collision2D collision) => CallLuaTableFunction("OnCollisionExit2D", collision);

    /// <param name="collider">What a contact is with; null for all other events.</param>
    void CallLuaTableFunction(string functionName, object collider)
    {
        if (lifeCycleFunc.ContainsKey(functionName))
        {
            if (isLuaHaveLifeCycle) PureCallLuaFunction(lifeCycleFunc, lifeCycleFunc_1, functionName, null);
        }
        else if (allUpdateFunc.ContainsKey(functionName))
        {
            bool wanted = functionName switch { "Update" => isUpdate, "FixedUpdate" => isFixedUpdate, _ => isLateUpdate };
            if (wanted) PureCallLuaFunction(allUpdateFunc, allUpdateFunc_1, functionName, null);
        }
        else if (isStaticType) luaTable.Function<Action<GameLuaBehaviour_New, object>>(GlobalPrefix + functionName)?.Invoke(this, collider);
        else curLuaTable.Function<Action<ScriptTable, object>>(functionName)?.Invoke(curLuaTable, collider);
    }

    void PureCallLuaFunction(Dictionary<string, Action<GameLuaBehaviour_New>> dic1, Dictionary<string, Action<ScriptTable, GameLuaBehaviour_New>> dic2, string functionName, object collider)
    {
        if (isStaticType) (dic1[functionName] ??= luaTable.Function<Action<GameLuaBehaviour_New>>(GlobalPrefix + functionName))?.Invoke(this);
        else if (curLuaTable is not null) (dic2[functionName] ??= curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour_New>>(functionName))?.Invoke(curLuaTable, this);
    }
}
