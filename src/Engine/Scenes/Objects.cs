namespace Engine;

/// <summary>Copying, destroying and finding. Imported everywhere, so callers write <c>Destroy(x)</c>.</summary>
public static class Objects
{
    /// <summary>
    /// Whether there is nothing here: null or a destroyed object. For variables typed as interface, <c>object</c> or a
    /// type parameter, where <c>==</c> compares plain references.
    /// </summary>
    public static bool IsNone(object x) => x is null || x is EngineObject { destroyed: true };

    /// <summary>Whether there is something, neither null nor destroyed, and a name for it: for what should not be asked for twice.</summary>
    public static bool Exists<T>(this T asked, out T found) where T : EngineObject => (found = asked) != null;

    /// <summary>
    /// A deep copy of an object tree, a component with its object, or an asset. Stored fields take their present values,
    /// the rest starts anew. <c>Awake</c> and <c>OnEnable</c> of the copy run before this returns.
    /// </summary>
    [ScriptForms(typeof(EngineObject))]
    public static T Copy<T>(T original) where T : EngineObject => Copier.Copy(original, null, null, null);

    /// <summary>The copy stands under a parent with the original's local pose, or keeps its world pose.</summary>
    [ScriptForms(typeof(EngineObject))]
    public static T Copy<T>(T original, Transform parent, bool keepWorldPose = false) where T : EngineObject =>
        Copier.Copy(original, parent, null, null, keepWorldPose);

    /// <summary>The copy stands at a world pose.</summary>
    [ScriptForms(typeof(EngineObject))]
    public static T Copy<T>(T original, Vector3 position, Rotation rotation, Transform parent = null) where T : EngineObject =>
        Copier.Copy(original, parent, position, rotation);

    /// <summary>Ends an object, a component or an asset at the end of this frame. Until then it lives and is found.</summary>
    public static void Destroy(EngineObject o) => Life.DestroyLater(o, 0);

    /// <summary>The same after some scaled seconds.</summary>
    public static void Destroy(EngineObject o, float seconds) => Life.DestroyLater(o, seconds);

    /// <summary>Gone before the call returns.</summary>
    public static void DestroyNow(EngineObject o) => Life.DestroyNow(o);

    /// <summary>Keeps an object and all below it when another scene is loaded.</summary>
    public static void Persist(EngineObject o)
    {
        if (Life.ObjectOf(o) is { } found) Scenes.Move(found.transform.root.gameObject, Scenes.persistent);
    }

    /// <summary>The first component of this type on an active object, or null.</summary>
    public static T FindObject<T>(bool inactiveToo = false) where T : class => Search.First(typeof(T), inactiveToo) as T;
    public static Component FindObject(Type type, bool inactiveToo = false) => Search.First(type, inactiveToo);

    public static T[] FindObjects<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<Component>();
        Search.All(typeof(T), inactiveToo, found);
        var result = new T[found.Count];
        for (int i = 0; i < result.Length; i++) result[i] = found[i] as T;
        return result;
    }

    public static Component[] FindObjects(Type type, bool inactiveToo = false)
    {
        var found = new List<Component>();
        Search.All(type, inactiveToo, found);
        return found.ToArray();
    }
}
