/*
 * Adds the singleton and start-up contracts to LuaMono. As needAysncInit is false, a registered
 * callback runs at once, and VorqGame is not told of the state.
 */
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>A script object that can be one of the game's managers.</summary>
[ClassOrder(-11)]
public class LuaMonoSingleton : LuaMono, Kits.Vorrik.IVorqSingleton, Kits.Vorrik.IVorqAsync
{
    /// <summary>What <see cref="CallLuaFunction"/> calls when no name is given.</summary>
    public string CallLuaFunctionStr = "";
    Action onAsyncInited;

    public bool isAsyncInited { get; set; }
    public bool needAysncInit => false;

    protected override void Validate()
    {
        // Set only when Validate runs, which Awake and Init do only with forceValidate.
        isStaticType = true;
        base.Validate();
    }

    public void CallLuaFunction(string name)
    {
        if (luaBehaviour != null) luaBehaviour.CallLuaFunction(string.IsNullOrEmpty(name) ? CallLuaFunctionStr : name);
    }

    void Tell()
    {
        // Emptied before the calls, so a callback that registers another doesn't make the earlier
        // ones run again.
        Action waiting = onAsyncInited;
        onAsyncInited = null;
        waiting?.Invoke();
    }

    public void SetAysncInitBool(bool bo)
    {
        // False only changes the flag; true also runs what is waiting.
        isAsyncInited = bo;
        if (needAysncInit && VorqGame.Instance != null) VorqGame.SetInitBool(this, bo);
        if (bo) Tell();
    }

    public void RegisterOnAsyncInited(Action callback)
    {
        onAsyncInited += callback;
        if (!needAysncInit || isAsyncInited) Tell();
    }
}
