using Ostrel.Script;

/// <summary>Lets behaviour trees call the scripts: their task actions are the methods here.</summary>
public class LuaMgr : Component
{
    public static ScriptRuntime luaEnv;

    /// <summary>The script function <c>__LuaCall</c>.</summary>
    public Action<string> LuaCall;

    /// <summary>How many calls were passed on since the last <see cref="LReset"/>, less one.</summary>
    public int tree_ind = -1;

    public void Init()
    {
        luaEnv = LuaManager.Instance.luaEnv;
        LuaCall = luaEnv.Global<Action<string>>("__LuaCall");
        this.Print("LuaCallis", LuaCall);
    }

    public void L(string m) => LReal([m]);
    public void L(string m, string a1) => LReal([m, a1]);
    public void L(string m, string a1, string a2) => LReal([m, a1, a2]);
    public void L(string m, string a1, string a2, string a3) => LReal([m, a1, a2, a3]);
    public void L(string m, string a1, string a2, string a3, string a4) => LReal([m, a1, a2, a3, a4]);
    public void L(string m, string a1, string a2, string a3, string a4, string a5) => LReal([m, a1, a2, a3, a4, a5]);

    /// <summary>Kept: always false. The task goes on until the scripts call <see cref="LReset"/>.</summary>
    public bool LReal(string[] args)
    {
        if (LuaCall is null) Log.Info("LuaCall = null");
        else
        {
            tree_ind++;
            LuaCall(string.Join('#', args));
        }
        return false;
    }

    public void LReset()
    {
        tree_ind = -1;
        TreeTask.current?.Succeed();
    }
}
