using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>Owns the scripts' runtime and gives back each frame what native code has dropped.</summary>
[ScriptSlots]
public class LuaEnvironment : Component
{
    static ScriptRuntime _luaEnv;
    static LuaEnvironment instance;
    static bool isDestroyed;

    /// <summary>The one runtime, made on first use; null when the component is gone before anybody asked.</summary>
    public static ScriptRuntime LuaEnv
    {
        get
        {
            if (_luaEnv is null && !isDestroyed)
            {
                ScriptTypes.AddExtensions(typeof(EngineObjectExtention));
                _luaEnv = new ScriptRuntime();
                Host.ended += Forget;
            }
            return _luaEnv;
        }
    }

    public static LuaEnvironment GetInstance() => instance;

    public override void Awake()
    {
        if (instance != null)
        {
            Log.Error("已经存在LuaEnvironment组件，节点名:" + instance.name);
            Destroy(this);
        }
        else instance = this;
        Persist(gameObject);
    }

    public override void Update() => _luaEnv?.Tick();

    public override void OnDestroy()
    {
        if (instance != this) return;
        instance = null;
        isDestroyed = true;
        Host.ended += Forget;
    }

    static void Forget()
    {
        _luaEnv?.Dispose();
        _luaEnv = null;
        isDestroyed = false;
        EngineObjectExtention.Forget();
        GameSchemeProxy.Forget();
        (UtilityTool.GetLanguage, UtilityTool.HasNotchScreen) = (null, null);
    }
}
