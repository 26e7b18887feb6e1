namespace Engine;

/// <summary>The loaded scenes, and the change from one to another.</summary>
public static class Scenes
{
    static readonly List<Scene> loaded = new();
    static readonly Queue<SceneRequest> requests = new();

    /// <summary>Reads the bare root objects of a scene by name; null when there is no such scene. Set by the content module.</summary>
    internal static Func<string, List<GameObject>> reader;

    /// <summary>Names by number: start-up 0, main 1.</summary>
    public static IReadOnlyList<string> numbered { get; internal set; } = ["startup", "main"];

    /// <summary>The scene that was last loaded alone; new root objects go there.</summary>
    public static Scene active { get; private set; }

    /// <summary>Holds what outlives a change of scene.</summary>
    public static Scene persistent { get; private set; }

    internal static IReadOnlyList<Scene> all => loaded.ToArray();

    /// <summary>After <c>Awake</c> of everything in it and before the first <c>Start</c>.</summary>
    public static event Action<Scene, SceneMode> sceneLoaded;
    public static event Action<Scene> sceneUnloaded;

    public static SceneRequest Load(string name, SceneMode mode = SceneMode.Single)
    {
        MainThread.Check();
        var request = new SceneRequest { wanted = name, mode = mode };
        if (mode == SceneMode.Single && !PlayScope.MayChangeScene(name)) return request;
        requests.Enqueue(request);
        return request;
    }

    public static SceneRequest Load(int number, SceneMode mode = SceneMode.Single) =>
        number >= 0 && number < numbered.Count
            ? Load(numbered[number], mode)
            : throw new ArgumentOutOfRangeException(nameof(number), number, "There are " + numbered.Count + " numbered scenes");

    /// <summary>Ends an added scene with its own objects only.</summary>
    public static SceneRequest Unload(string name)
    {
        var request = new SceneRequest { unload = loaded.Find(s => s.name == name && s != persistent) };
        if (request.unload is null) Log.Error("The scene '" + name + "' is not loaded, so it cannot be unloaded");
        requests.Enqueue(request);
        return request;
    }

    public static Scene Get(string name) => loaded.Find(s => s.name == name);

    /// <summary>Moves a root object to another loaded scene.</summary>
    public static void Move(GameObject root, Scene scene)
    {
        if (root.transform.parent is not null) throw new InvalidOperationException("'" + root.name + "' is not a root object");
        if (root.home == scene) return;
        Leave(root);
        Enter(root, scene);
    }

    internal static void ApplyRequests()
    {
        // What a scene asks for while it loads waits for the next frame.
        for (int n = requests.Count; n > 0; n--)
        {
            SceneRequest request = requests.Dequeue();
            if (request.unload is not null) End(request.unload);
            else if (request.wanted is not null) Apply(request);
            request.Finish();
        }
    }

    static void Apply(SceneRequest request)
    {
        List<GameObject> roots = null;
        Guard.Run(() => roots = reader?.Invoke(request.wanted));
        if (roots is null)
        {
            Log.Error("There is no scene '" + request.wanted + "' in the packed content");
            return;
        }
        if (request.mode == SceneMode.Single)
            foreach (Scene old in loaded.ToArray())
                if (old != persistent) End(old);
        request.scene = Begin(request.wanted, request.mode);
        foreach (GameObject root in roots) Enter(root, request.scene);
        Life.RefreshTrees(roots);
        Guard.Each(sceneLoaded, one => one(request.scene, request.mode));
    }

    static Scene Begin(string name, SceneMode mode)
    {
        var scene = new Scene(name, ((IList<string>)new List<string>(numbered)).IndexOf(name));
        loaded.Add(scene);
        if (mode == SceneMode.Single)
        {
            active = scene;
            Clock.sceneStart = Clock.exactTime;
        }
        return scene;
    }

    static void End(Scene scene)
    {
        if (!scene.isLoaded) return;
        Jobs.CompleteAll();
        EndRoots(scene);
        scene.isLoaded = false;
        loaded.Remove(scene);
        Guard.Each(sceneUnloaded, one => one(scene));
    }

    internal static void Enter(GameObject root) => Enter(root, active);

    internal static void Enter(GameObject root, Scene scene)
    {
        root.home = scene;
        scene?.list.Add(root);
    }

    internal static void Leave(GameObject root)
    {
        root.home?.list.Remove(root);
        root.home = null;
    }

    internal static int IndexOf(GameObject root) => root.home?.list.IndexOf(root) ?? 0;

    internal static void Reorder(GameObject root, int index)
    {
        if (root.home is not { } scene) return;
        scene.list.Remove(root);
        scene.list.Insert(Math.Clamp(index, 0, scene.list.Count), root);
    }

    internal static void Reset()
    {
        loaded.Clear();
        requests.Clear();
        reader = null;
        sceneLoaded = null;
        sceneUnloaded = null;
        numbered = ["startup", "main"];
        persistent = Begin("persistent", SceneMode.Additive);
        Begin("", SceneMode.Single);
    }

    internal static void DestroyEverything()
    {
        Jobs.CompleteAll();
        foreach (Scene scene in loaded.ToArray()) EndRoots(scene);
    }

    static void EndRoots(Scene scene)
    {
        // Emptied first: taking thousands of roots out one by one would move the rest each time.
        GameObject[] roots = scene.list.ToArray();
        scene.list.Clear();
        foreach (GameObject root in roots) Life.EndNow(root);
        foreach (GameObject late in scene.list.ToArray()) Life.EndNow(late);
    }
}
