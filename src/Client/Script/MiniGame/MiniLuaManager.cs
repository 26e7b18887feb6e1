using System.Collections;
using System.IO;

namespace vusk.MiniGameBase;

/// <summary>
/// Keeps the runtime in which the scripts of mini-games run: the client's own, which is handed over, or one made here for
/// games that run without it.
/// </summary>
[HostService]
[ScriptSlots]
public class MiniLuaManager : MonoSingleton<MiniLuaManager>
{
    ScriptRuntime luaEnv;

    /// <summary>The runtime ends with this manager.</summary>
    bool isSelfLuaEnv;
    readonly string commonMainScriptName = "vusk_common_game_ctrl";
    bool isDone;

    /// <summary>All module files, listed once.</summary>
    string[] allFiles;

    public override void Awake() => isDone = true;

    public override void OnSingletonInit()
    {
        base.OnSingletonInit();
        isSelfLuaEnv = true;
    }

    public override void OnDispose()
    {
        base.OnDispose();
        DisposeLuaEnv();
    }

    /// <summary>For scripts to override.</summary>
    public override void OnApplicationQuit() => base.OnApplicationQuit();

    public override void Update() => luaEnv?.Tick();

    /// <param name="env">The client's runtime; null makes an own one.</param>
    public void Create(ScriptRuntime env)
    {
        if (env is not null)
        {
            SetCustomLuaEnv(env);
            return;
        }
        InitLuaEnv();
        LoadCommonLua();
    }

    public void CreateAsync(ScriptRuntime env, Action callback)
    {
        if (env is null)
        {
            StartTask(WaitLoadAllLua(callback));
            return;
        }
        SetCustomLuaEnv(env);
        callback?.Invoke();
    }

    IEnumerator WaitLoadAllLua(Action callback)
    {
        while (!isDone)
        {
            Log.Info("WaitLoadAllLua !!!!");
            yield return Wait.FrameEnd;
        }
        Create(null);
        callback?.Invoke();
    }

    public ScriptRuntime GetLuaEnv() => luaEnv;

    public void SetCustomLuaEnv(ScriptRuntime env)
    {
        DisposeLuaEnv();
        luaEnv = env;
        isSelfLuaEnv = false;
    }

    internal void InitLuaEnv()
    {
        if (luaEnv is not null && !isSelfLuaEnv) return;
        Log.Info("InitLuaEnv luaEnv");
        DisposeLuaEnv();
        try { luaEnv = new ScriptRuntime(); }
        catch (Exception e) when (e is DllNotFoundException or OutOfMemoryException)
        {
            Log.Error("InitLuaEnv null!!!");
            return;
        }
        isSelfLuaEnv = true;
        luaEnv.AddLoader(CustomLoader);
    }

    internal void LoadCommonLua()
    {
        if (luaEnv is not null) LoadScript(commonMainScriptName);
    }

    public void LoadScript(string name) => SafeDoString("require('" + name + "')");

    public void ReloadScript(string name)
    {
        SafeDoString("package.loaded['" + name + "'] = nil");
        LoadScript(name);
    }

    /// <summary>Runs a text; what fails there is logged, and gives nothing.</summary>
    public object[] SafeDoString(string text)
    {
        try { return luaEnv?.Run(text); }
        catch (ScriptException e)
        {
            Log.Error(Describe(e));
            return null;
        }
    }

    static string Describe(Exception e) => e.GetType().Name + ": " + e.Message + "\n" + e.StackTrace;

    /// <summary>Begins anew with a fresh runtime. One that was handed over stays.</summary>
    public void Restart() => InitLuaEnv();

    internal void DisposeLuaEnv()
    {
        if (!isSelfLuaEnv || luaEnv is null) return;
        try { luaEnv.Dispose(); }
        catch (Exception e) { Log.Warning(Describe(e)); }
        luaEnv = null;
    }

    /// <summary>Finds the file of a module anywhere below a folder. Modules with dots in their names are single files too.</summary>
    /// <returns>The path from the client's folder, beginning with "Assets"; empty when there is none.</returns>
    public string GetAllFilesAndDertorys(string path, string fileName)
    {
        if (!Directory.Exists(path)) return "";
        allFiles ??= Directory.GetFiles(path, "*.txt", SearchOption.AllDirectories);
        string found = Array.Find(allFiles, f => Path.GetFileName(f) == fileName + ".txt");
        if (found is null) return "";
        string full = Path.GetFullPath(found).Replace('\\', '/');
        Log.Info(full + " " + Path.GetFileName(full));
        // Cut at the data folder itself: a folder above it may be called "Assets" as well.
        if (!full.StartsWith(Folders.data + "/", StringComparison.Ordinal)) throw new IOException("'" + full + "' lies outside of " + Folders.data);
        string relative = "Assets" + full[Folders.data.Length..];
        Log.Info(relative);
        return relative;
    }

    public byte[] CustomLoader(string moduleName)
    {
        Log.Info("___filepath=" + moduleName);
        return SafeReadAllBytes(GetAllFilesAndDertorys(Folders.data + "/RiveraDazo/", moduleName));
    }

    static byte[] SafeReadAllBytes(string path)
    {
        if (string.IsNullOrEmpty(path) || !File.Exists(path)) return null;
        try
        {
            File.SetAttributes(path, FileAttributes.Normal);
            return File.ReadAllBytes(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("SafeReadAllBytes failed! path = " + path + " with err = " + e.Message);
            return null;
        }
    }
}
