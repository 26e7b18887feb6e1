using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Gets its behaviour from a script class. The scripts make the script object once the game has started, and store it here.</summary>
[ClassOrder(-10), Requires(typeof(GameLuaBehaviour))]
public class LuaMono : VorqMono
{
    /// <summary>Takes over the settings below when it is made.</summary>
    public bool forceValidate;
    public bool debug;

    /// <summary>The script class, by which others find it.</summary>
    public string luaName = "";

    /// <summary>For the scripts.</summary>
    public string fullPath = "";

    /// <summary>Takes the place of the name above, if there is one.</summary>
    public string luaName2 = "";
    public bool isStaticType, isLuaHaveLifeCycle = true, isUpdate, isFixedUpdate, isLateUpdate;
    public GameLuaBehaviour luaBehaviour;
    public LuaData luaData;
    public VorqReferCollection referCol;
    public bool hasLuaMonoEvent;

    /// <summary>The script object.</summary>
    [NotStored] public ScriptTable luaComp;

    public override void Awake()
    {
        if (forceValidate) Validate();
        if (debug) Log.Info(luaName + " : " + name + " Awake");
        Ask(() => { if (debug) Log.Info(luaName + " : " + name + " CreateLuaComponent"); });
    }

    public void Init()
    {
        if (forceValidate) Validate();
        Ask(() => Log.Info("LuaMono : Inited : " + name + " : " + luaName + " "));
    }

    /// <summary>Has the script object made when the game has started.</summary>
    void Ask(Action done) => VorqGame.RegisterOnAsyncInited(() =>
    {
        // It may have gone before that.
        if (this == null) return;
        ((VorqGame)VorqGame.Instance).CreateLuaComponent(gameObject);
        done();
    });

    protected virtual void Validate()
    {
        if (luaName2.Length > 0) luaName = luaName2;
        if (luaData == null) luaData = GetComponent<LuaData>();
        if (luaBehaviour == null) luaBehaviour = GetComponent<GameLuaBehaviour>();
        if (referCol == null) referCol = GetComponent<VorqReferCollection>();
        // The scripts switch it on.
        luaBehaviour.enabled = false;
        (luaBehaviour.isLuaHaveLifeCycle, luaBehaviour.isUpdate, luaBehaviour.isFixedUpdate, luaBehaviour.isLateUpdate) = (isLuaHaveLifeCycle, isUpdate, isFixedUpdate, isLateUpdate);
    }

    // Kept: it does not leave the event bus, as the other components of the library do.
    public override void OnDestroy() => luaComp = null;

    public ScriptTable GetLuaComp(string name) => GetLuaComps(name).FirstOrDefault();
    public ScriptTable GetLuaCompInChildren(string name) => GetLuaCompsInChildren(name).FirstOrDefault();
    public ScriptTable GetLuaCompInParent(string name) => GetLuaCompsInParent(name).FirstOrDefault();
    public List<ScriptTable> GetLuaComps(string name) => LuaMonoExt.Find(GetComponents<LuaMono>(), name, this);
    public List<ScriptTable> GetLuaCompsInChildren(string name) => LuaMonoExt.GetLuaCompsInChildren(this, name);
    public List<ScriptTable> GetLuaCompsInParent(string name) => LuaMonoExt.GetLuaCompsInParent(this, name);
}
