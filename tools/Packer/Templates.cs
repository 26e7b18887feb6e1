namespace Packer;

/// <summary>
/// Puts copies of other templates in the place of "from", with what "set" changes in them. The ids of a copy get the copy's
/// own id in front: its "body" is "coin/body" outside, so ids stay unique.
/// </summary>
sealed class Templates(Func<string, ContentNode> read, Action<string> fault)
{
    const string Root = "root";
    int copies;

    /// <summary>The whole tree of a template, and the templates it was made from.</summary>
    public ContentNode Expand(ContentNode tree, string name, HashSet<string> from)
    {
        copies = 0;
        var seen = new Dictionary<string, ContentNode>();
        ContentNode whole = Object(tree, "", Root, from, seen, []);
        if (!whole["name"].exists) whole.Set("name", Text(name, tree));
        return whole;
    }

    /// <summary>The same for the trees of a scene.</summary>
    public ContentNode ExpandScene(ContentNode scene, HashSet<string> from)
    {
        copies = 0;
        var whole = new ContentNode { file = scene.file, line = scene.line };
        var seen = new Dictionary<string, ContentNode>();
        foreach ((string key, ContentNode value) in scene.items)
        {
            if (key != "objects") { whole.Add(key, value); continue; }
            var objects = new ContentNode { file = value.file, line = value.line };
            foreach ((_, ContentNode item) in value.items) objects.Add(null, Object(item, "", null, from, seen, []));
            whole.Add(key, objects);
        }
        return whole;
    }

    static ContentNode Text(string text, ContentNode at) => new() { text = text, quoted = true, file = at.file, line = at.line };

    /// <param name="node">As written.</param>
    /// <param name="scope">Stands before each id of this file.</param>
    /// <param name="top">The id of the file's root object, if this is it.</param>
    /// <param name="from">Gets the paths of the templates used.</param>
    /// <param name="seen">Ids so far.</param>
    /// <param name="within">Templates around this one.</param>
    ContentNode Object(ContentNode node, string scope, string top, HashSet<string> from, Dictionary<string, ContentNode> seen, string[] within)
    {
        ContentNode given = node["id"];
        string id = top ?? (given.exists ? scope + given.text : null);
        var copy = new ContentNode { file = node.file, line = node.line };
        if (node["from"].exists)
        {
            id ??= scope + "copy" + ++copies;
            // A template that changes another one as a whole keeps its ids.
            copy = CopyOf(node, top is null ? id + "/" : scope, id, scope, from, seen, within);
        }
        else if (id is not null) Claim(copy, "id", id, given.exists ? given : node, seen);
        // The root goes by "root" and by its own id.
        if (top is not null && given.exists) Claim(copy, "alias", scope + given.text, given, seen);
        Merge(copy, node, scope, from, seen, within);
        return copy;
    }

    void Claim(ContentNode copy, string key, string id, ContentNode at, Dictionary<string, ContentNode> seen)
    {
        if (!char.IsLetter(id[(id.LastIndexOf('/') + 1)..].FirstOrDefault()) || id.Contains('.')) fault(at.where + ": the id '" + id + "' must begin with a letter and have no dot");
        if (seen.TryGetValue(id, out ContentNode other)) fault(at.where + ": the id '" + id + "' is taken by " + other.where);
        else seen[id] = at;
        copy.Set(key, Text(id, at));
    }

    ContentNode CopyOf(ContentNode node, string innerScope, string id, string scope, HashSet<string> from, Dictionary<string, ContentNode> seen, string[] within)
    {
        ContentNode path = node["from"];
        string wanted = path.Text().ToLowerInvariant();
        var nothing = new ContentNode { file = node.file, line = node.line };
        if (within.Contains(wanted)) { fault(path.where + ": '" + path.text + "' would hold itself"); return nothing; }
        if (read(wanted) is not { } template) { fault(path.where + ": there is no template '" + path.text + "'"); return nothing; }
        from.Add(wanted);
        ContentNode copy = Object(template, innerScope, id, from, seen, [.. within, wanted]);
        foreach ((string target, ContentNode change) in node["set"].items) Change(copy, target, change, innerScope, id, scope, from, seen, within);
        return copy;
    }

    /// <summary>Changes an object of the copy ("$body") or one of its components ("$body.Button").</summary>
    void Change(ContentNode copy, string target, ContentNode change, string innerScope, string id, string scope, HashSet<string> from, Dictionary<string, ContentNode> seen, string[] within)
    {
        int dot = target.IndexOf('.');
        string name = (dot < 0 ? target : target[..dot]).TrimStart('$'), component = dot < 0 ? null : target[(dot + 1)..];
        if (FindObject(copy, name == Root ? id : innerScope + name) is not { } found) { fault(change.where + ": the template has no id '" + name + "'"); return; }
        if (component is null) { Merge(found, change, scope, from, seen, within); return; }
        ContentNode part = found["components"].items.Select(i => i.value).FirstOrDefault(c => c["type"].text == component);
        if (part is null) fault(change.where + ": '" + name + "' has no component '" + component + "'");
        else foreach ((string key, ContentNode value) in change.items) part.Set(key, Scoped(value, scope));
    }

    static ContentNode FindObject(ContentNode tree, string id) =>
        tree["id"].text == id || tree["alias"].text == id ? tree : tree["children"].items.Select(i => FindObject(i.value, id)).FirstOrDefault(f => f is not null);

    /// <summary>Fields replace those of the template; components and children are added.</summary>
    void Merge(ContentNode into, ContentNode node, string scope, HashSet<string> from, Dictionary<string, ContentNode> seen, string[] within)
    {
        foreach ((string key, ContentNode value) in node.items)
        {
            switch (key)
            {
                case "id" or "from" or "set": break;
                case "anchors": SetAnchors(into, value); break;
                case "components" or "children":
                    var all = new ContentNode { file = value.file, line = value.line };
                    foreach ((_, ContentNode old) in into[key].items) all.Add(null, old);
                    foreach ((_, ContentNode added) in value.items) all.Add(null, key == "children" ? Object(added, scope, null, from, seen, within) : Scoped(added, scope));
                    into.Set(key, all);
                    break;
                default: into.Set(key, Scoped(value, scope)); break;
            }
        }
    }

    /// <summary>Two numbers are a point, four the lower left and the upper right anchor. Between two anchors an element fills the space, unless a size says more.</summary>
    void SetAnchors(ContentNode into, ContentNode value)
    {
        if (value.items.Count is not (2 or 4)) { fault(value.Wrong("a pair of anchors; write [x, y] or [left, bottom, right, top] as shares").Message); return; }
        into.Set("anchorMin", Pair(value, 0));
        into.Set("anchorMax", Pair(value, value.items.Count - 2));
        if (value.items.Count == 2 || into["size"].items.Count > 0) return;
        var size = new ContentNode { file = value.file, line = value.line };
        for (int axis = 0; axis < 2; axis++)
            size.Add(null, new ContentNode { text = value.items[axis].value.text == value.items[axis + 2].value.text ? "100" : "0", file = value.file, line = value.line });
        into.Set("size", size);
    }

    static ContentNode Pair(ContentNode list, int first)
    {
        var pair = new ContentNode { file = list.file, line = list.line };
        pair.Add(null, list.items[first].value);
        pair.Add(null, list.items[first + 1].value);
        return pair;
    }

    /// <summary>A copy whose references to ids mean those of its own file.</summary>
    static ContentNode Scoped(ContentNode node, string scope)
    {
        string text = node.text;
        if (scope.Length > 0 && node.reference is { } reference && reference[0] == '$')
            text = reference == "$" + Root || reference.StartsWith("$" + Root + ".", StringComparison.Ordinal)
                ? "$" + scope[..^1] + reference[(Root.Length + 1)..]
                : "$" + scope + reference[1..];
        var copy = new ContentNode { text = text, quoted = node.quoted, file = node.file, line = node.line };
        foreach ((string key, ContentNode value) in node.items) copy.Add(key, Scoped(value, scope));
        return copy;
    }
}
