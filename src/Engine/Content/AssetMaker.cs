using System.IO;

namespace Engine;

/// <summary>Makes an asset from what its file holds: a template, a data asset, what a module's reader gives, or the bytes as a text.</summary>
static class AssetMaker
{
    public const string Template = ".prefab", Scene = ".scene", Data = ".asset";

    /// <summary>Whether files of this ending are YAML that is packed as nodes.</summary>
    public static bool IsRecord(string path) => Path.GetExtension(path).ToLowerInvariant() is var ending &&
        (ending is Template or Scene or Data || AssetReader.For(ending) is { isRecord: true });

    /// <summary>Fills <paramref name="into"/>, which may be found by others while it is being filled: assets may refer to each other.</summary>
    public static void Make(PackedAsset asset, ContentReading around, LoadedAsset into)
    {
        string ending = Path.GetExtension(asset.path);
        if (ending == Template) new TreeReader(around).Read([asset.node], into);
        else if (ending == Data) MakeData(asset, around, into);
        else if (AssetReader.For(ending) is { } reader) Read(reader, asset, around, into);
        else if (ending != Scene) into.main = new TextAsset(asset.name, asset.bytes);
        // Shaders are found by the name that they give themselves.
        if (into.main is not null and not Shader && ending != Template) into.main.name = asset.name;
    }

    static void Read(AssetReader reader, PackedAsset asset, ContentReading around, LoadedAsset into)
    {
        var values = new ValueReader(around);
        var source = new AssetSource { packed = asset, path = asset.path, node = asset.node, bytes = asset.bytes, find = around.Find, makeRecord = values.MakeRecord, values = values, fault = around.Fault };
        into.parts = source.parts;
        try { into.main = reader.Read(source) ?? throw new InvalidDataException("this cannot be read"); }
        catch (Exception e) when (e is FormatException or InvalidDataException or ArgumentException)
        {
            around.Fault(e is FormatException ? e.Message : asset.path + ": " + e.Message);
        }
    }

    static void MakeData(PackedAsset asset, ContentReading around, LoadedAsset into)
    {
        var values = new ValueReader(around);
        if (values.TypeOf(asset.node, typeof(DataAsset)) is not { } type) return;
        var data = (DataAsset)StoredType.Make(type);
        into.main = data;
        values.Fill(data, asset.node, "type");
        values.Finish(data, asset.node);
    }

    /// <summary>The bare root objects of a scene, after its settings took effect.</summary>
    public static List<GameObject> MakeScene(PackedAsset asset, ContentReading around)
    {
        List<GameObject> roots = new TreeReader(around).Read(asset.node["objects"].items.Select(i => i.value), new LoadedAsset());
        SceneSettings.Apply(asset.node["settings"], around);
        return roots;
    }
}
