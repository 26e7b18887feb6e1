namespace Engine;

/// <summary>
/// What stands around the reading of one file: where its references lead and who hears of faults. The client logs them;
/// the packer collects them and looks closer at each field.
/// </summary>
abstract class ContentReading
{
    protected ContentReading(string path) { this.path = path; }

    public string path { get; }

    /// <summary>Objects of the file that is being read, by their ids.</summary>
    public LoadedAsset own { get; set; }

    public abstract void Fault(string text);

    /// <summary>The asset in another file, or null.</summary>
    protected abstract LoadedAsset Load(string path);

    /// <summary>Called for each field that was filled.</summary>
    public virtual void Filled(StoredField field, ContentNode node, object value) { }

    /// <summary>Called for each component as it was written.</summary>
    public virtual void Added(Component component, ContentNode node) { }

    /// <summary>What a node names: "$id" in this file, or "path" and "path$part" elsewhere. Null after telling the fault.</summary>
    public EngineObject Find(ContentNode node, Type type)
    {
        string text = node.text ?? throw node.Wrong("a reference; write a path or $id");
        int dollar = text.IndexOf('$');
        string part = dollar < 0 ? "" : text[(dollar + 1)..];
        LoadedAsset asset = dollar == 0 ? own : Load(dollar < 0 ? text : text[..dollar]);
        if (asset is null)
        {
            if (StandIn.For(type, text, Where(node) + ": there is no picture '" + text + "'; a coloured tile stands in for it" + Suggest(text)) is { } tile) return tile;
            Fault(Where(node) + ": there is no file '" + (dollar < 0 ? text : text[..dollar]) + "'" + Suggest(text));
            return null;
        }
        // What is wrong with that file was told there.
        if (asset.main is null && asset != own && !text.EndsWith(AssetMaker.Scene, StringComparison.Ordinal)) return StandIn.For(type, text, null);
        EngineObject found = asset.Find(part, type, path);
        if (found is null) Fault(Where(node) + ": '" + text + "' " + Why(asset, part, type));
        return found;
    }

    /// <summary>Packed nodes know no line any more, but the file is known.</summary>
    string Where(ContentNode node) => node.where.Length > 0 ? node.where : path;

    protected virtual string Suggest(string path) => "";

    string Why(LoadedAsset asset, string part, Type type)
    {
        string id = part.Split('.')[0];
        if (part.Length > 0 && !asset.parts.Exists(p => p.name == part || p.name == id))
            return "does not exist: no object or part has the id '" + id + "'" + Nearest.Hint(id, asset.parts.ConvertAll(p => p.name));
        return "is no " + type.Name + ", as this field wants" + (asset.main is null ? "" : "; the file holds a " + asset.main.GetType().Name);
    }
}
