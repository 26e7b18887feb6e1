/*
 * Finds a component in the scenes or builds the object that carries it. CreateMonoSingleton first
 * looks for an existing component, then follows the path in the class's
 * MonoSingletonPathAttribute, and otherwise makes an object named after the class. The path walk
 * reuses the objects it finds and makes the missing ones.
 */
using System.Reflection;

/// <summary>Finds or makes components of which there is one. Their set-up is left to the caller.</summary>
public static class MonoSingletonCreator
{
    /// <summary>What is made then dies with its scene.</summary>
    public static bool IsUnitTestMode { get; set; }

    public static T CreateMonoSingleton<T>() where T : Component
    {
        // Outside play mode nothing is searched or made, so callers must expect null, except in
        // unit test mode.
        if (!IsUnitTestMode && !Application.isPlaying) return null;
        T found = FindObject<T>();
        if (found != null) return found;
        if (typeof(T).GetCustomAttribute<MonoSingletonPathAttribute>(true) is { } place) return CreateComponentOnGameObject<T>(place.PathInHierarchy, true);
        return Make(typeof(T).Name, true).AddComponent<T>();
    }

    public static T CreateComponentOnGameObject<T>(string path, bool dontDestroy) where T : Component
    {
        // An empty path gives null, and the component then gets an object of its own.
        GameObject holder = FindGameObject(path, true, dontDestroy);
        if (holder == null) holder = Make("Singleton of " + typeof(T).Name, dontDestroy);
        return holder.AddComponent<T>();
    }

    public static GameObject FindGameObject(string path, bool build, bool dontDestroy) =>
        string.IsNullOrEmpty(path) ? null : FindGameObject(null, path.Split('/'), 0, build, dontDestroy);

    /// <summary>
    /// Each name is looked up below the object found before it. For "A/B/C" with only A present, B
    /// is made under A and C under B. Without build the first missing name gives null.
    /// </summary>
    public static GameObject FindGameObject(GameObject root, string[] subPath, int index, bool build, bool dontDestroy)
    {
        for (; index < subPath.Length; index++)
        {
            GameObject found = root == null ? GameObject.Find(subPath[index]) : Child(root, subPath[index]);
            if (found == null)
            {
                if (!build) return null;
                // Only the topmost object is made persistent; those below it live and die with it.
                found = Make(subPath[index], dontDestroy && index == 0);
                if (root != null) found.transform.SetParent(root.transform, false);
            }
            root = found;
        }
        return root;
    }

    static GameObject Child(GameObject root, string name)
    {
        Transform child = root.transform.Find(name);
        return child == null ? null : child.gameObject;
    }

    static GameObject Make(string name, bool dontDestroy)
    {
        var made = new GameObject(name);
        if (dontDestroy && !IsUnitTestMode) Persist(made);
        return made;
    }
}
