using System.IO;
using System.Text;
using System.Text.RegularExpressions;

/// <summary>Runs a script apart from the game's own runtime, to try things out.</summary>
public class LuaBehaviourInEditor : Component
{
    const float GCInterval = 1;
    const string None = "None", Messages = "/../../../Src/Proto/Message";

    ScriptRuntime luaEnv;
    float lastGCTime;

    public UseType useType = UseType.OTHER;
    [StringPopup(typeof(LuaBehaviourInEditor), "rootPath", nameof(GET_PROTO_PATH))] public string rootPath = "协议所在路径";
    [StringPopup(typeof(LuaBehaviourInEditor), "microServiceType", nameof(GET_MicroServiceType))] public string microServiceType = None;
    public bool startWhenPlay;
    public TextAsset luaScript;
    public string Script = "";
    public Injection[] injections = [];

    /// <summary>Folders in which modules are looked for.</summary>
    public string[] loaders = ["Assets/Lua"];

    Action luaStart, luaUpdate, luaOnDestroy;
    ScriptTable scriptEnv;
    string chunk = "LuaBehaviour";

    public override void OnEnable()
    {
        luaEnv?.Dispose();
        luaEnv = new ScriptRuntime();
        scriptEnv = luaEnv.NewTable();
        if (luaScript != null) chunk = luaScript.name;
        using (ScriptTable meta = luaEnv.NewTable())
        {
            meta.Set("__index", luaEnv.globals);
            scriptEnv.SetMetatable(meta);
        }
        scriptEnv.Set("self", this);
        if (useType == UseType.NETGENERATOR)
        {
            scriptEnv.Set("clientPath", Folders.data + "/../");
            scriptEnv.Set("rootPath", rootPath);
            scriptEnv.Set("microServiceType", microServiceType);
        }
        foreach (Injection injection in injections) scriptEnv.Set(injection.name, injection.value);
        luaEnv.AddLoader(Find);
        if (luaScript != null) luaEnv.Run(luaScript.text, chunk, scriptEnv);
        scriptEnv.Get<Action>("awake")?.Invoke();
        (luaStart, luaUpdate, luaOnDestroy) = (scriptEnv.Get<Action>("start"), scriptEnv.Get<Action>("update"), scriptEnv.Get<Action>("ondestroy"));
    }

    byte[] Find(string module)
    {
        string file = loaders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, "*.txt", SearchOption.AllDirectories))
            .FirstOrDefault(path => Path.GetFileNameWithoutExtension(path) == module);
        return file is null ? null : Encoding.UTF8.GetBytes(File.ReadAllText(file));
    }

    public override void Start()
    {
        luaStart?.Invoke();
        if (startWhenPlay) ExeScript(Script);
    }

    public override void Update()
    {
        luaUpdate?.Invoke();
        if (Clock.time - lastGCTime <= GCInterval) return;
        luaEnv.Tick();
        lastGCTime = Clock.time;
    }

    public override void OnDestroy()
    {
        luaOnDestroy?.Invoke();
        luaStart = luaUpdate = luaOnDestroy = null;
        scriptEnv?.Dispose();
        luaEnv?.Dispose();
        injections = null;
    }

    public void Exe() => ExeScript(Script);

    public object[] ExeScript(string Script)
    {
        Log.Info(Script);
        OnEnable();
        return luaEnv.Run(Script, chunk, scriptEnv);
    }

    public static List<string> GET_PROTO_PATH() => Directory.GetFiles(Folders.data + Messages, "*.proto", SearchOption.AllDirectories).ToList();

    public static List<string> GET_MicroServiceType() =>
        Regex.Matches(File.ReadAllText(Folders.data + Messages + "/lua.proto"), @"(MicroService_\S+).*=").Select(m => m.Groups[1].Value).Append(None).ToList();
}
