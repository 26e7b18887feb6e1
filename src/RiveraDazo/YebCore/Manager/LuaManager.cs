namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>The place of a script runtime. Apps on this framework have none, so all of it does nothing.</summary>
public class LuaManager : BaseManager<LuaManager>
{
    public static bool isDebugLua;

    public void InitStart() { }
    public void StartLooper() { }
    public void OpenCJson() { }
    public void OpenLuaSocket() { }
    public void StartMain() { }
    public void OpenLibs() { }
    public void InitLuaPath() { }
    public void InitLuaBundle() { }
    public void DoFile(string filename) { }
    public object CallFunction(string funcName, params object[] args) => null;
    public void LuaGC() { }
    public void Close() { }

    public override void OnDestroy() => Instance = null;
}
