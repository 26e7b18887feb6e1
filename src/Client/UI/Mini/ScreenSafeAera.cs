using vusk.MiniGameBase;

/// <summary>
/// Lays out the root panel of a mini-game: over the whole screen, or on phones that fold as a picture of common size in its
/// middle. (The name is fixed: templates carry it.)
/// </summary>
public class ScreenSafeAera : Component
{
    const string ScreenModule = "vusk_screen_safearea";
    static readonly Vector2 onFoldable = new(720, 1280), middle = new(0.5f, 0.5f);

    /// <summary>The panel that was made last.</summary>
    public static ScreenSafeAera Instance;

    Rectangle s_rt;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        s_rt = (Rectangle)transform;
        Guard.Run(() => CallFun(ScreenModule, "Init"), this);
        OnScreenSizeChanged(null, null, null);
    }

    public override void OnDestroy()
    {
        CallFun(ScreenModule, "Dispose");
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    /// <summary>The arguments are those of the event that scripts bind it to; the panel looks for itself.</summary>
    public void OnScreenSizeChanged(string eventName, object newSize, object oldSize)
    {
        if (Guard.Ask(() => CallFun("screen_util", "IsFoldableScreen") is [{ } foldable, ..] && Convert.ToBoolean(foldable), false, this))
        {
            s_rt.anchorMin = s_rt.anchorMax = middle;
            s_rt.sizeDelta = onFoldable;
            return;
        }
        Vector2 place = s_rt.anchoredPosition;
        s_rt.anchorMin = Vector2.zero;
        s_rt.anchorMax = Vector2.one;
        s_rt.offsetMin = s_rt.offsetMax = Vector2.zero;
        s_rt.anchoredPosition = place;
    }

    /// <summary>Calls a function of a script module. Null when there are no scripts.</summary>
    public object[] CallFun(string luaName, string luaFunc)
    {
        ScriptRuntime env = MiniLuaManager.Instance == null ? null : MiniLuaManager.Instance.GetLuaEnv();
        if (env is null || env.disposed) return null;
        object[] objectarr = env.Run("local " + luaName + " = require ('" + luaName + "') return " + luaName, "chunk");
        if (objectarr is null or [])
        {
            Log.Warning("objectarr is null");
            return null;
        }
        using var module = (ScriptTable)objectarr[0];
        using var function = module.Get<ScriptFunction>(luaFunc);
        return function.Call();
    }
}
