using Ostrel.Script;

/// <summary>
/// Joins an object to the scripts: hands them its named parts and forwards its events. In static mode to global functions,
/// which get the component; in bound mode to the functions of the object's own script table, which get the table first.
/// </summary>
[ScriptSlots]
public partial class GameLuaBehaviour : Component
{
    const string GlobalPrefix = "Vusk_Perfect_Base_";

    public bool isStaticType = true;

    /// <summary>In static mode, the global table whose functions <see cref="CallLuaFunction"/> calls.</summary>
    public string AwakeStartLuaSrcName;
    public bool isLuaHaveLifeCycle, isUpdate, isFixedUpdate, isLateUpdate;
    public bool isInit;

    /// <summary>A copy of a component that woke takes this and <see cref="isInit"/> over, but no maps: it makes its own.</summary>
    [Stored] bool hasWoken;

    ScriptTable luaTable, curLuaTable;
    bool isCarryEnableFunDone;

    // Kept: once found a function stays, also after another table is bound.
    Action<GameLuaBehaviour> fun_update, fun_fixedupdate, fun_lateupdate;
    Action<ScriptTable, GameLuaBehaviour> fun_update_1, fun_fixedupdate_1, fun_lateupdate_1;

    public override void Awake()
    {
        if (!isInit || (hasWoken && objDic is null))
        {
            try { MakeMaps(); }
            catch (Exception e) { Log.Warning(e.Message, this); }
            hasWoken = true;
        }
        isInit = true;
        luaTable = LuaEnvironment.LuaEnv?.globals;
    }

    /// <summary>Gives the component its script table; anything else takes it away. The first one gets the call of being enabled late.</summary>
    public void BindLuaTable(object obj)
    {
        curLuaTable = obj as ScriptTable;
        if (!isCarryEnableFunDone && gameObject.activeSelf) OnEnable();
        isCarryEnableFunDone = true;
    }

    public ScriptTable GetBindLuaTable() => curLuaTable;

    public void CallLuaFunction(string funtionName) => ScriptCalls.Call(this, funtionName, isStaticType, luaTable, AwakeStartLuaSrcName, curLuaTable);

    public override void OnEnable() => TellLife("OnEnable");
    public override void OnDisable() => TellLife("OnDisable");
    public override void Start() => TellLife("Start");
    public override void OnDestroy() => TellLife("OnDestroy");

    public override void Update() { if (isUpdate) TellFrame(ref fun_update, ref fun_update_1, "Update"); }
    public override void FixedUpdate() { if (isFixedUpdate) TellFrame(ref fun_fixedupdate, ref fun_fixedupdate_1, "FixedUpdate"); }
    public override void LateUpdate() { if (isLateUpdate) TellFrame(ref fun_lateupdate, ref fun_lateupdate_1, "LateUpdate"); }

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
        if (!isLuaHaveLifeCycle || (!isStaticType && curLuaTable is null)) return;
        if (isStaticType && luaTable.Function<Action<GameLuaBehaviour>>(GlobalPrefix + name) is { } global) global(this);
        else if (!isStaticType && curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour>>(name) is { } own) own(curLuaTable, this);
        else Log.Warning("luaTable未实现" + name + "函数", this);
    }

    void TellFrame(ref Action<GameLuaBehaviour> global, ref Action<ScriptTable, GameLuaBehaviour> own, string name)
    {
        if (isStaticType) (global ??= luaTable.Function<Action<GameLuaBehaviour>>(GlobalPrefix + name))?.Invoke(this);
        else if (curLuaTable is not null) (own ??= curLuaTable.Function<Action<ScriptTable, GameLuaBehaviour>>(name))?.Invoke(curLuaTable, this);
    }

    void TellContact(string name, object other)
    {
        if (isStaticType) luaTable.Function<Action<GameLuaBehaviour, object>>(GlobalPrefix + name)?.Invoke(this, other);
        else curLuaTable.Function<Action<ScriptTable, object>>(name)?.Invoke(curLuaTable, other);
    }
}
