/*
 * Waits for the asset system, loads the bundle of scripts, runs the module "init" and then keeps
 * the scripts' global functions as delegates. Start launches the coroutine Begin, which checks
 * once a frame whether KeepScripts has put anything into m_ScriptTextBytes. The runtime takes its
 * modules out of that dictionary through ScriptLoader. MainLoop reaches the delegates by way of
 * Instance and passes over those that are null, so it calls no script function before Begin has
 * looked them up. The runtime itself is owned by LuaEnvironment, and OnDestroy here only lets go
 * of scripts and delegates.
 */
using System.Collections;
using System.Globalization;
using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>Brings the scripts to life: loads their bundle, runs the module "init" and keeps the functions that each frame calls.</summary>
[ScriptSlots]
public partial class LuaManager : Component
{
    public const string LuaScriptAssetBundleName = "luascript";

    public static LuaManager Instance;

    /// <summary>
    /// Null until Begin has loaded the scripts; LuaMgr.Init copies it, so that has to run later.
    /// </summary>
    public ScriptRuntime luaEnv;

    /// <summary>The scripts that no <c>require</c> has asked for yet.</summary>
    readonly Dictionary<string, byte[]> m_ScriptTextBytes = new();

    // Each is the script global of nearly the same name, null when the scripts have none.
    public Action<bool> ClickBackBtn;
    public Action<float> FixedUpdateFunc, UpdateFunc;
    public Action LateUpdateFunc;
    public Action<bool> OnApplicationFocusAction;

    public override void Awake()
    {
        Instance = this;
        Persist(gameObject);
    }

    public override void Start() => StartTask(Begin());

    /// <summary>For scripts to override.</summary>
    public override void Update() { }

    /// <summary>For scripts to override.</summary>
    public static void RegisterDestroy(Action callback) { }

    /// <summary>
    /// Changes of focus before the end of Begin are dropped, because the delegate is still null.
    /// </summary>
    public override void OnApplicationFocus(bool hasFocus) => OnApplicationFocusAction?.Invoke(hasFocus);

    IEnumerator Begin()
    {
        while (!AssetLoader.IsReady) yield return null;

        AssetBundleManager.TrackEvent("luascript_load", new() { ["log_begin"] = 1 }, JsonModule.Indented);
        WarnOfTime("cost time, 开始加载文本:");
        // Has to be set before the first wait below, which counts from it: after 2 of the 4
        // seconds the bar stands at 0.5 * 0.2 = 0.1 and shows 10%.
        decryptorStartTime = Clock.realtimeSinceStartup;
        decryptorPercent = 0;
        InitProgressUI();
        SetDecryptorPercent(0);
        AssetLoader.LoadAssetBundleLoadAllAssetsAsync(LuaScriptAssetBundleName, KeepScripts);
        while (!OnWaitUntilDecrytorComplete()) yield return null;

        AssetBundleManager.TrackEvent("luascript_load", new() { ["log_begin"] = 0 }, JsonModule.Indented);
        WarnOfTime("cost time, 文本加载完成");
        // By now the dictionary holds the bytes, so the bundle is no longer needed.
        AssetBundleManager.UnloadAssetBundle(LuaScriptAssetBundleName, false);
        luaEnv = LuaEnvironment.LuaEnv;
        // Has to come before the require, so that "init" and the modules it asks for are found
        // among the loaded scripts.
        luaEnv.AddLoader(name => ScriptLoader(ref name));
        LuaArrAccessAPI.RegisterPinFunc(luaEnv);
        luaEnv.Run("require \"init\"");
        WarnOfTime("cost time, lua环境初始化完成:");

        GameObjectPool.PrintTraceBack = Traceback;
        // The globals are looked up once, after "init" has had its chance to define them.
        ClickBackBtn = luaEnv.globals.Function<Action<bool>>("ClickBackBtn");
        FixedUpdateFunc = luaEnv.globals.Function<Action<float>>("FixedUpdate");
        UpdateFunc = luaEnv.globals.Function<Action<float>>("Update");
        LateUpdateFunc = luaEnv.globals.Function<Action>("LateUpdate");
        OnApplicationFocusAction = luaEnv.globals.Function<Action<bool>>("OnApplicationFocus");
    }

    static void WarnOfTime(string what) => Log.Warning(what + Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Assets that are not text are skipped, and of two scripts with one name the later stays. The
    /// first entry ends the wait in Begin.
    /// </summary>
    void KeepScripts(object assets)
    {
        if (assets is not IEnumerable all) Log.Error("文本加载失败");
        else foreach (TextAsset script in all.OfType<TextAsset>()) m_ScriptTextBytes[script.name] = script.bytes;
        if (m_ScriptTextBytes.Count == 0) Log.Error("文本资源错误");
    }

    /// <summary>Serves each script once: afterwards the runtime knows the module.</summary>
    public byte[] ScriptLoader(ref string fileName) => m_ScriptTextBytes.Remove(fileName, out byte[] script) ? script : null;

    /// <summary>Lets <c>require</c> find the entries of a table, too.</summary>
    public void AddRKLoader(ResKey resKey)
    {
        foreach (ResKey.KeyValuePair entry in resKey.keys) m_ScriptTextBytes[entry.key] = entry.value;
    }

    /// <summary>
    /// GameObjectPool keeps this delegate, so it has to answer even when the runtime is disposed;
    /// it then gives empty text.
    /// </summary>
    string Traceback() => luaEnv is null or { disposed: true } ? "" : string.Concat(luaEnv.Run("return debug.traceback()"));

    public override void OnDestroy()
    {
        m_ScriptTextBytes.Clear();
        ClickBackBtn = OnApplicationFocusAction = null;
        FixedUpdateFunc = UpdateFunc = null;
        LateUpdateFunc = null;
        // A later component may have taken the place in Awake, and its entry must stay.
        if (Instance == this) Instance = null;
    }
}
