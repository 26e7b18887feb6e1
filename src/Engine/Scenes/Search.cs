/*
 * Walks object trees and returns or collects what matches. Here and Below begin at a given object,
 * while the other searches go through Everything, which takes the scenes in loading order and
 * hands each root to Tree. Both iterators are lazy, so a search that returns at its first match
 * looks at nothing beyond it. Only Tree asks PlayScope.MayFind.
 */
namespace Engine;

/// <summary>Finds objects and components. Templates stand outside every scene and are never found.</summary>
static class Search
{
    /// <summary>
    /// Appends without clearing the list, which lets Below gather a whole tree into one.
    /// </summary>
    public static void Here<T>(GameObject o, List<T> into) where T : class
    {
        List<Component> parts = o.parts;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is T found && !parts[i].destroyed) into.Add(found);
    }

    /// <summary>Depth first, the object's own first.</summary>
    public static T Below<T>(GameObject o, bool inactiveToo) where T : class
    {
        if (!inactiveToo && !o.activeInHierarchy) return null;
        if (o.GetComponent<T>() is { } own) return own;
        if (o._transform.children is { } children)
            foreach (Transform child in children)
                if (Below<T>(child.holder, inactiveToo) is { } found) return found;
        return null;
    }

    public static void Below<T>(GameObject o, bool inactiveToo, List<T> into) where T : class
    {
        if (!inactiveToo && !o.activeInHierarchy) return;
        Here(o, into);
        if (o._transform.children is { } children)
            foreach (Transform child in children) Below(child.holder, inactiveToo, into);
    }

    static IEnumerable<GameObject> Everything(bool inactiveToo)
    {
        foreach (Scene scene in Scenes.all)
            foreach (GameObject root in scene.roots)
                foreach (GameObject o in Tree(root, inactiveToo)) yield return o;
    }

    static IEnumerable<GameObject> Tree(GameObject top, bool inactiveToo)
    {
        var waiting = new Stack<GameObject>();
        waiting.Push(top);
        while (waiting.TryPop(out GameObject o))
        {
            // Skips the whole branch, since the children are pushed only further down.
            if ((!inactiveToo && !o.activeInHierarchy) || !PlayScope.MayFind(o)) continue;
            yield return o;
            // Pushed last to first, so that the first child is popped first: A with children B and
            // C gives A, B, all below B, then C.
            if (o._transform.children is { } children)
                for (int i = children.Count - 1; i >= 0; i--) waiting.Push(children[i].holder);
        }
    }

    public static Component First(Type type, bool inactiveToo)
    {
        foreach (GameObject o in Everything(inactiveToo))
            if (o.GetComponent(type) is { } found) return found;
        return null;
    }

    public static void All(Type type, bool inactiveToo, List<Component> into)
    {
        // No component is ever a GameObject, so the search would quietly come back empty.
        if (type == typeof(GameObject)) throw new ArgumentException("Only components are looked for: ask for Transform, which every object has");
        foreach (GameObject o in Everything(inactiveToo))
            foreach (Component part in o.parts)
                if (type.IsInstanceOfType(part) && !part.destroyed) into.Add(part);
    }

    /// <summary>
    /// A plain "B" matches at any depth. "/B" matches only roots, and "A/B" also starts at a root:
    /// first is "A", and rest, "B", is looked up from there. Inactive objects are not found.
    /// </summary>
    public static GameObject ByName(string name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        bool rootsOnly = name[0] == '/';
        if (rootsOnly) name = name[1..];
        int slash = name.IndexOf('/');
        string first = slash < 0 ? name : name[..slash], rest = slash < 0 ? null : name[(slash + 1)..];
        foreach (GameObject o in Everything(false))
        {
            if (o.name != first || ((rootsOnly || rest is not null) && o._transform._parent is not null)) continue;
            if (rest is null) return o;
            // The walk covers only the active root, so the object at the end of the path needs its
            // own check. If it fails, another root of the same name may still match.
            if (o._transform.Find(rest) is { } found && found.holder.activeInHierarchy) return found.holder;
        }
        return null;
    }

    public static GameObject ByTag(string tag)
    {
        foreach (GameObject o in Everything(false))
            if (o.CompareTag(tag)) return o;
        return null;
    }

    public static GameObject[] AllByTag(string tag)
    {
        var found = new List<GameObject>();
        foreach (GameObject o in Everything(false))
            if (o.CompareTag(tag)) found.Add(o);
        return found.ToArray();
    }
}
