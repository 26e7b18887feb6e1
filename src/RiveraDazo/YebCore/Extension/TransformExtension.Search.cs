/*
 * Finds objects and components below a transform by name, tag, path or type, and lists whole
 * branches. The two visits walk without recursion, one with a queue and one with a stack, and the
 * searches by name or tag are questions put to them. PartOf then turns the object found into its
 * component and reports what is missing. The listing methods recurse instead and add to a
 * collection that the caller owns.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

public static partial class TransformExtension
{
    /// <summary>Asks an object and all below it, those nearest to it first, until one gives an answer.</summary>
    /// <param name="para">Given to each question.</param>
    /// <param name="failReturnValue">Counts as no answer, like null, and is returned without any.</param>
    public static R BFSVisit<P, R>(this Transform root, Func<Transform, P, R> visitFunc, P para, R failReturnValue)
    {
        // The queue hands out objects in the order they came in, so a whole level is asked before
        // the next one begins.
        var waiting = new Queue<Transform>([root]);
        while (waiting.TryDequeue(out Transform node))
        {
            if (visitFunc(node, para) is var answer && IsAnswer(answer, failReturnValue)) return answer;
            // Children are queued only after their parent gave no answer, so a hit ends the walk
            // without touching what lies below.
            foreach (Transform child in node) waiting.Enqueue(child);
        }
        return failReturnValue;
    }

    /// <summary>The same branch by branch.</summary>
    public static R DFSVisit<P, R>(this Transform root, Func<Transform, P, R> visitFunc, P para, R failReturnValue)
    {
        var waiting = new Stack<Transform>([root]);
        while (waiting.TryPop(out Transform node))
        {
            if (visitFunc(node, para) is var answer && IsAnswer(answer, failReturnValue)) return answer;
            // Pushed from last to first, as the stack hands out the newest first: of the children
            // A, B, C, A is on top and its whole branch is asked before B.
            for (int i = node.childCount - 1; i >= 0; i--) waiting.Push(node.GetChild(i));
        }
        return failReturnValue;
    }

    /// <summary>
    /// With -1 as the fail value, an answer of -1 lets the walk go on just as null does.
    /// </summary>
    static bool IsAnswer<R>(R answer, R failReturnValue) => !IsNone(answer) && !EqualityComparer<R>.Default.Equals(answer, failReturnValue);

    /// <summary>
    /// Gives null for a wrong name, which the visits take as no answer.
    /// </summary>
    static Transform IfNamed(Transform t, string name) => t.name == name ? t : null;

    /// <summary>
    /// The first object of that name decides, the start itself included. If it lacks the component,
    /// the result is null with an error, and no second object of the same name is tried.
    /// </summary>
    public static T FindComponent_BFS<T>(this Transform trans, string childName) where T : Component => PartOf<T>(trans, trans.BFSVisit(IfNamed, childName, null), childName);
    public static T FindComponent_DFS<T>(this Transform trans, string childName) where T : Component => PartOf<T>(trans, trans.DFSVisit(IfNamed, childName, null), childName);

    static T PartOf<T>(Transform trans, Transform found, string childName) where T : Component
    {
        if (found != null) return PartOf<T>(found, true);
        Log.Error($"cann't find child transform {childName} in {trans.name}");
        return null;
    }

    static T PartOf<T>(Transform found, bool reportError) where T : Component
    {
        T part = found.GetComponent<T>();
        if (part == null && reportError) Log.Error("Component is null, type = " + typeof(T).Name);
        return part;
    }

    /// <summary>
    /// The tag is handed over as the visit's parameter, so the lambda captures nothing. The object
    /// itself is asked first.
    /// </summary>
    public static Transform FindChild_ByTag(this Transform trans, string tagName) => trans.BFSVisit((t, tag) => t.gameObject.CompareTag(tag) ? t : null, tagName, null);

    /// <param name="name">A path, or nothing for the object itself.</param>
    public static T FindComponent<T>(this Transform trans, string name, bool reportError) where T : Component
    {
        // Find takes the name as a path from this object, unlike the searches above, which compare
        // single names at any depth.
        Transform found = string.IsNullOrEmpty(name) ? trans : trans.Find(name);
        if (found != null) return PartOf<T>(found, reportError);
        if (reportError) Log.Error("Transform is null, name = " + name);
        return null;
    }

    /// <param name="recursive">Children stand before their parents, and of each object only the first component counts.</param>
    public static T[] FindComponentsInChildren<T>(this Transform transform, bool recursive, bool includeInactive) where T : Component
    {
        // The engine's own search answers here, so the order and the one-per-object rule of
        // GetChildren do not hold for it.
        if (!recursive) return transform.GetComponentsInChildren<T>(includeInactive);
        var list = new List<T>();
        GetChildren(transform, includeInactive, list);
        return list.ToArray();
    }

    static void GetChildren<T>(Transform t, bool includeInactive, List<T> list) where T : Component
    {
        // A switched-off object takes its whole branch out, the start included. Only the object's
        // own switch is read, so a parent above the start that is off changes nothing.
        if (!includeInactive && !t.gameObject.activeSelf) return;
        foreach (Transform child in t) GetChildren(child, includeInactive, list);
        if (t.GetComponent<T>().Exists(out T found)) list.Add(found);
    }

    /// <summary>The nearest upwards, beginning with the object itself.</summary>
    public static T GetComponentsInParent<T>(Transform transform) where T : Component
    {
        if (transform == null) return null;
        T own = transform.GetComponent<T>();
        // Without a component of its own, the object passes the question to its parent; at the top
        // of the scene the answer is null.
        return own != null || transform.parent == null ? own : transform.parent.GetComponentInParent<T>();
    }

    /// <param name="recursive">Whether to look below the children too.</param>
    /// <param name="includeInactive">Otherwise children that are switched off are passed over, with all below them.</param>
    public static Transform GetChildByName(this Transform transform, string name, bool recursive, bool includeInactive)
    {
        foreach (Transform child in transform)
        {
            if (!includeInactive && !child.gameObject.activeSelf) continue;
            if (child.name == name) return child;
            // A child's whole branch is searched before the next child is looked at. With the
            // children A and B, a "B" below A is found before the direct child B.
            if (recursive && child.GetChildByName(name, true, includeInactive).Exists(out Transform found)) return found;
        }
        return null;
    }

    /// <summary>
    /// Adds each child followed by its branch, without the parent itself. The list is not emptied
    /// first, so what it held stays in front.
    /// </summary>
    public static void GetAllChildren(this Transform parent, List<Transform> children)
    {
        foreach (Transform child in parent)
        {
            children.Add(child);
            child.GetAllChildren(children);
        }
    }

    /// <param name="parentPath">Stands before each path: empty, or ending with "/".</param>
    public static void GetAllChildrenPath(this Transform parent, List<string> children, string parentPath)
    {
        foreach (Transform child in parent)
        {
            children.Add(parentPath + child.name);
            // The child's path becomes the prefix of the next level: from "" a child Arm with a
            // child Hand gives "Arm" and then "Arm/Hand".
            child.GetAllChildrenPath(children, parentPath + child.name + "/");
        }
    }

    public static void GetAllChildrenWithPath(this Transform parent, Dictionary<Transform, string> children, string parentPath)
    {
        foreach (Transform child in parent)
        {
            // Add throws for a transform that is already a key, so the same branch cannot be
            // listed twice into one dictionary. Children of equal name are no trouble, as the path
            // is only the value.
            children.Add(child, parentPath + child.name);
            child.GetAllChildrenWithPath(children, parentPath + child.name + "/");
        }
    }
}
