/*
 * Builds the objects of a file in passes. Bare makes an object with its components and then its
 * children, and notes in toFill each transform or component with the node it was written in. Read
 * then lets ValueReader fill all of these, and finishes them only after that. The list is not
 * emptied, so a reader serves for one call of Read. Faults are told to the shared ContentReading,
 * and building goes on where it can.
 */
namespace Engine;

/// <summary>
/// Builds the bare objects of a template or a scene. All of them stand before the first field is filled, so references
/// may point anywhere.
/// </summary>
sealed class TreeReader(ContentReading around)
{
    static readonly string[] ownFields = ["id", "alias", "name", "active", "layer", "tag", "components", "children"];

    readonly ValueReader values = new(around);
    readonly List<(object target, ContentNode node)> toFill = new();

    /// <summary>The objects of one file; <paramref name="into"/> gets those that have ids before references are followed.</summary>
    public List<GameObject> Read(IEnumerable<ContentNode> roots, LoadedAsset into)
    {
        // Must come before Bare, which puts objects with an id or alias into own.parts.
        around.own = into;
        var objects = new List<GameObject>();
        foreach (ContentNode root in roots) objects.Add(Bare(root, null));
        into.main ??= objects.FirstOrDefault();
        foreach ((object target, ContentNode node) in toFill) values.Fill(target, node, target is Transform ? ownFields : ["type"]);
        // A pass of its own, so that a hook which runs here finds the fields of the other objects
        // filled as well.
        foreach ((object target, ContentNode node) in toFill) values.Finish(target, node);
        return objects;
    }

    GameObject Bare(ContentNode node, Transform parent)
    {
        List<(Type type, ContentNode node)> components = Components(node);
        // A Rectangle makes its children Rectangles too. Otherwise one of these three fields
        // decides, or a component that requires a Rectangle, directly or through another.
        bool flat = parent is Rectangle || node["size"].exists || node["anchorMin"].exists || node["pivot"].exists || components.Exists(c => Needs(c.type, typeof(Rectangle)));
        var transform = flat ? new Rectangle() : new Transform();
        var made = new GameObject(node["name"].Text(), transform);
        // Id and alias are two names for the same object. LoadedAsset.Find takes the first match,
        // so of two equal names the earlier object wins.
        if (node["id"].text is { } id) around.own.parts.Add((id, made));
        if (node["alias"].text is { } alias) around.own.parts.Add((alias, made));
        // A wrong layer or tag costs only the rest of the description; the object keeps its
        // components and children.
        try { Describe(made, node); }
        catch (FormatException e) { around.Fault(e.Message); }
        parent?.AddBareChild(transform);
        toFill.Add((transform, node));
        foreach ((Type type, ContentNode written) in components)
        {
            Component part = ClassInfo.Of(type).Make();
            part.holder = made;
            made.parts.Add(part);
            toFill.Add((part, written));
        }
        // Only now: a needed one may be written after the one that needs it.
        foreach ((Type type, ContentNode written) in components)
        {
            around.Added(made.GetComponent(type), written);
            // A part added here has no node and is not put into toFill.
            foreach (Type needed in ClassInfo.Of(type).requires)
                if (made.GetComponent(needed) is null) made.AddBare(needed, out _);
        }
        foreach ((_, ContentNode child) in node["children"].items) Bare(child, transform);
        return made;
    }

    List<(Type, ContentNode)> Components(ContentNode node)
    {
        var found = new List<(Type, ContentNode)>();
        // TypeOf has already told the fault when it gives null, so such an item is just left out.
        foreach ((_, ContentNode item) in node["components"].items)
            if (values.TypeOf(item, typeof(Component)) is { } type)
            {
                if (typeof(Transform).IsAssignableFrom(type)) around.Fault(item.where + ": every object has its transform; write its fields at the object itself");
                else found.Add((type, item));
            }
        return found;
    }

    static bool Needs(Type component, Type needed)
    {
        // Follows requirements in depth: if A requires B and B requires Rectangle, A needs a
        // Rectangle. A class that requires itself is not entered again.
        foreach (Type type in ClassInfo.Of(component).requires)
            if (type == needed || (type != component && Needs(type, needed))) return true;
        return false;
    }

    static void Describe(GameObject o, ContentNode node)
    {
        o.activeHere = node["active"].Bool(true);
        if (node["layer"].exists) o.layer = Structs.Layer(node["layer"]);
        if (node["tag"].text is not { } tag) return;
        if (!Tags.Exists(tag)) throw new FormatException(node["tag"].where + ": there is no tag '" + tag + "'" + Nearest.Hint(tag, Tags.all));
        o.tag = tag;
    }
}
