using Ostrel.Script;
using vusk.MiniGameBase;

/// <summary>
/// Joins an object of a mini-game to the scripts: makes a script object of a module's class, hands it what the template
/// names, and forwards the engine's calls to its functions. Each gets the script object and this component, or the contact.
/// </summary>
[ScriptSlots]
public class GameLuaBehaviour_3 : Component, IStoredHooks
{
    static readonly string[] lifeCycle = ["Awake", "Start", "OnEnable", "OnDisable", "OnDestroy"];

    /// <summary>The module whose <c>New</c> makes the script object; empty when one will be bound.</summary>
    public string AwakeStartLuaSrcName = "";
    public bool isLuaHaveLifeCycle, isUpdate, isFixedUpdate, isLateUpdate;

    /// <summary>The values below have reached <see cref="luaData"/>. Each copy hands over its own.</summary>
    [NotStored] public bool isInit;

    ScriptTable luaTable;
    public ScriptTable curLuaTable;

    /// <summary>The first table that was bound has heard that the object is enabled.</summary>
    bool isCarryEnableFunDone;

    public Dictionary<string, EngineObject> objDic;

    /// <summary>All values of the template by name.</summary>
    public ScriptTable luaData;

    // Kept: once found a function stays, also after another table is bound.
    Action<ScriptTable, GameLuaBehaviour_3> updateFun, fixedupdateFun, lateupdateFun;

    public Injectionlong_3[] longObj = [];
    public Dictionary<string, Injectionlong_3> longObjDic;
    public Injectionstring_3[] stringObj = [];
    public Dictionary<string, Injectionstring_3> stringObjDic;
    public Injectiondouble_3[] doubleObj = [];
    public Dictionary<string, Injectiondouble_3> doubleObjDic;
    public bool isShowTableV;

    readonly Dictionary<string, Action<ScriptTable, GameLuaBehaviour_3>> lifeCycleFunc_1 = new();
    Action<ScriptTable, object> colliderFun;

    public List<GameLuaObjectData_3> data = new();
    readonly Dictionary<string, EngineObject> dict = new();

    public void BeforeStore() { }

    public void AfterFill()
    {
        dict.Clear();
        foreach (GameLuaObjectData_3 pair in data) dict.TryAdd(pair.key ?? "", pair.gameObject);
    }

    public override void Awake()
    {
        ScriptRuntime runtime = MiniLuaManager.Instance.GetLuaEnv() ?? throw new InvalidOperationException("No scripts run yet; call MiniLuaManager.Instance.Create first");
        luaData = runtime.NewTable();
        if (!isInit) HandOver();
        isInit = true;
        luaTable = runtime.globals;

        if (string.IsNullOrEmpty(AwakeStartLuaSrcName)) Log.Warning("AwakeStartLuaSrcName is string.Empty", this);
        else
        {
            object[] made = runtime.Run("local class = require ('" + AwakeStartLuaSrcName + "') return class:New()");
            if (made.Length == 0) Log.Warning("objectarr is null", this);
            else curLuaTable = made[0] as ScriptTable;
        }
        TellLife("Awake");
    }

    void HandOver()
    {
        try
        {
            objDic = new(dict);
            foreach ((string key, EngineObject value) in objDic) luaData.Set(key, value);
            longObjDic = ByName(longObj);
            foreach (Injectionlong_3 o in longObj) luaData.Set(o.name, o.value);
            stringObjDic = ByName(stringObj);
            foreach (Injectionstring_3 o in stringObj) luaData.Set(o.name, o.value);
            doubleObjDic = ByName(doubleObj);
            foreach (Injectiondouble_3 o in doubleObj) luaData.Set(o.name, o.value);
        }
        catch (ArgumentException e)
        {
            // A name that is there twice: what comes after it is left out.
            Log.Warning(e.Message, this);
        }
        foreach (string name in lifeCycle) lifeCycleFunc_1[name] = null;
    }

    // Templates leave an empty name out.
    static Dictionary<string, T> ByName<T>(T[] records) where T : InjectionName => records.ToDictionary(r => r.name ??= "");

    /// <summary>Gives the component its script object. The first one hears that it is enabled.</summary>
    public void BindLuaTable(object obj)
    {
        curLuaTable = obj as ScriptTable;
        if (curLuaTable is null || isCarryEnableFunDone || !gameObject.activeInHierarchy) return;
        isCarryEnableFunDone = true;
        OnEnable();
    }

    public ScriptTable GetBindLuaTable() => curLuaTable;

    public void CallLuaFunction(string name)
    {
        if (curLuaTable is null) return;
        if (curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour_3>>(name) is { } run) run(curLuaTable, this);
        else Log.Warning("luaTable未实现函数:" + name, this);
    }

    public EngineObject Get(string key) => dict.GetValueOrDefault(key);

    [ScriptSlots]
    public T Get<T>(string key) where T : EngineObject => Get(key) as T;

    public override void Start() => TellLife("Start");
    public override void OnEnable() => TellLife("OnEnable");
    public override void OnDisable() => TellLife("OnDisable");
    public override void OnDestroy() => TellLife("OnDestroy");

    public override void Update() { if (isUpdate) TellFrame(ref updateFun, "Update"); }
    public override void FixedUpdate() { if (isFixedUpdate) TellFrame(ref fixedupdateFun, "FixedUpdate"); }
    public override void LateUpdate() { if (isLateUpdate) TellFrame(ref lateupdateFun, "LateUpdate"); }

    public override void OnTriggerEnter(Collider other) => TellContact("OnTriggerEnter", other);
    public override void OnTriggerExit(Collider other) => TellContact("OnTriggerExit", other);
    public override void OnTriggerEnter2D(Collider2D other) => TellContact("OnTriggerEnter2D", other);
    public override void OnTriggerExit2D(Collider2D other) => TellContact("OnTriggerExit2D", other);
    public override void OnCollisionEnter(Collision collision) => TellContact("OnCollisionEnter", collision);
    public override void OnCollisionExit(Collision collision) => TellContact("OnCollisionExit", collision);
    public override void OnCollisionEnter2D(Collision2D collision) => TellContact("OnCollisionEnter2D", collision);
    public override void OnCollisionExit2D(Collision2D collision) => TellContact("OnCollisionExit2D", collision);

    void TellLife(string name)
    {
        // When the client ends, the scripts may be gone first.
        if (!isLuaHaveLifeCycle || curLuaTable is not { runtime.disposed: false }) return;
        Action<ScriptTable, GameLuaBehaviour_3> run = lifeCycleFunc_1.GetValueOrDefault(name) ?? (lifeCycleFunc_1[name] = curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour_3>>(name));
        run?.Invoke(curLuaTable, this);
    }

    void TellFrame(ref Action<ScriptTable, GameLuaBehaviour_3> run, string name)
    {
        if (curLuaTable is not null) (run ??= curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour_3>>(name))?.Invoke(curLuaTable, this);
    }

    void TellContact(string name, object other)
    {
        colliderFun = curLuaTable.Function<Action<ScriptTable, object>>(name);
        colliderFun?.Invoke(curLuaTable, other);
    }
}
