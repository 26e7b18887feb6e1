/*
 * Copies run in two passes, because a stored field may refer to any object in the tree. Bare first
 * builds the empty objects and notes each one's counterpart in its twin field; Tree then copies
 * the fields, while Map turns references into the tree to the twins and leaves outside ones as
 * they are. Copy puts the result under a parent or into a scene and starts its life. The twin
 * fields are shared state, valid just during a copy, so Tree clears them even after a failure.
 */
using System.Collections;

namespace Engine;

/// <summary>Makes copies of object trees, assets and stored values.</summary>
static class Copier
{
    /// <summary>
    /// Reused between copies and null while one runs; a nested copy then makes its own list.
    /// </summary>
    static List<(EngineObject original, EngineObject twin)> pairs = new();

    public static T Copy<T>(T original, Transform parent, Vector3? position, Rotation? rotation, bool keepWorldPose = false) where T : EngineObject
    {
        // The engine's own equality, so a destroyed original gives null as well.
        if (original == null) return null;
        // Assets ignore parent and pose, and throw here if their class does not override
        // CopyAsset.
        if (original is not GameObject and not Component) return (T)original.CopyAsset();
        MainThread.Check();

        GameObject top = Life.ObjectOf(original);
        // A component brings its whole object along; twin is the counterpart of what was asked
        // for.
        GameObject copy = Tree(top, out EngineObject twin, original);
        copy.name = top.name + "(Clone)";

        Transform t = copy._transform;
        if (parent != null)
        {
            // Replaces any pose passed in. Scale is not carried over, so under a scaled parent the
            // copy may change size.
            if (keepWorldPose) { position = top._transform.position; rotation = top._transform.rotation; }
            parent.AddBareChild(t);
        }
        else Scenes.Enter(copy);
        if (position is { } p) t.position = p;
        if (rotation is { } r) t.rotation = r;
        // Parent and pose must be settled before this, so that the copy's callbacks find them in
        // place.
        Life.RefreshTree(t);
        if (parent != null) parent.TellChildrenChanged();
        return (T)twin;
    }

    /// <summary>A copy of the tree outside every scene, with all stored fields and no callback run.</summary>
    public static GameObject Tree(GameObject top) => Tree(top, out _, top);

    static GameObject Tree(GameObject top, out EngineObject twinOfWanted, EngineObject wanted)
    {
        // Taken, so that a hook which copies something else does not write into our list.
        List<(EngineObject original, EngineObject twin)> mine = pairs ?? new();
        pairs = null;
        try
        {
            GameObject copy = Bare(top, mine);
            foreach ((EngineObject original, EngineObject twin) in mine)
                if (original is Component c)
                {
                    if (c is IStoredHooks hooks) hooks.BeforeStore();
                    // Objects themselves are skipped, since Bare has already set their name, tag,
                    // layer and switch.
                    c.info.stored.CopyFields(c, twin);
                }
            // Must be read before the next line clears the twins.
            twinOfWanted = wanted.twin;
            foreach ((EngineObject original, _) in mine) original.twin = null;
            // Hooks wait until all components are filled, so they can follow references to others
            // in the copy.
            foreach ((_, EngineObject twin) in mine)
                if (twin is IStoredHooks hooks) hooks.AfterFill();
            return copy;
        }
        finally
        {
            foreach ((EngineObject original, _) in mine) original.twin = null;
            mine.Clear();
            pairs = mine;
        }
    }

    static GameObject Bare(GameObject from, List<(EngineObject, EngineObject)> mine)
    {
        var transform = (Transform)from._transform.info.Make();
        var copy = new GameObject(from.name, transform) { activeHere = from.activeHere, layer = from.layer };
        copy.CopyTag(from);
        from.twin = copy;
        mine.Add((from, copy));
        from._transform.twin = transform;
        mine.Add((from._transform, transform));
        // Starts at 1 because the transform, at 0, was paired above.
        for (int i = 1; i < from.parts.Count; i++)
        {
            Component part = from.parts[i], twin = part.info.Make();
            twin.holder = copy;
            copy.parts.Add(twin);
            part.twin = twin;
            mine.Add((part, twin));
        }
        if (from._transform.children is { } children)
            foreach (Transform child in children) transform.AddBareChild(Bare(child.holder, mine)._transform);
        return copy;
    }

    /// <summary>Where a stored reference points to in the present copy.</summary>
    public static EngineObject Map(EngineObject o) => o is null || o.destroyed ? null : o.twin ?? o;

    /// <summary>A copy of a list or a record.</summary>
    public static object CopyValue(object value)
    {
        if (value is null) return null;
        Type type = value.GetType();
        if (StoredType.ElementOf(type) is { } element)
        {
            var from = (IList)value;
            StoredKind kind = StoredType.KindOf(element);
            if (value is Array array)
            {
                // Clone is shallow: enough for plain elements, while others are replaced one by
                // one.
                var copy = (Array)array.Clone();
                if (kind != StoredKind.Plain)
                    for (int i = 0; i < copy.Length; i++) copy.SetValue(CopyElement(from[i], kind), i);
                return copy;
            }
            var list = (IList)Activator.CreateInstance(type, from.Count);
            for (int i = 0; i < from.Count; i++) list.Add(CopyElement(from[i], kind));
            return list;
        }
        object record = StoredType.Make(type);
        if (value is IStoredHooks before) before.BeforeStore();
        StoredType.Of(type).CopyFields(value, record);
        if (record is IStoredHooks after) after.AfterFill();
        return record;
    }

    /// <summary>
    /// A destroyed reference becomes null. Records are copied at each mention, so one listed twice
    /// becomes two.
    /// </summary>
    static object CopyElement(object value, StoredKind kind) => kind switch
    {
        StoredKind.Plain => value,
        StoredKind.Reference => Map((EngineObject)value),
        _ => CopyValue(value),
    };
}
