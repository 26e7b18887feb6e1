/*
 * Read packs a source file, makes its asset and runs the rules over it, once per path. While an
 * asset is made, CheckReading calls Read again for the files it refers to, so one call can pull in
 * a whole chain. Faults from parsing, templates, loading and rules end in the action given to the
 * constructor, and reading goes on with the next file.
 */
using System.IO;

namespace Packer;

/// <summary>
/// Reads authored files on demand, by the same code that the client runs, and collects what is wrong with them.
/// </summary>
sealed class CheckedContent(SourceFolder sources, Action<string> fault)
{
    readonly Dictionary<string, CheckedFile> files = new();
    /// <summary>
    /// Also remembers null for a path without a source.
    /// </summary>
    readonly Dictionary<string, ContentNode> trees = new();

    /// <summary>
    /// Found by reflection, so declaring a subclass of Rule in that assembly is enough to switch it
    /// on. It needs a public constructor without parameters and must not be abstract.
    /// </summary>
    public readonly Rule[] rules = typeof(Rule).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Rule))).Select(t => (Rule)Activator.CreateInstance(t)).ToArray();

    public IEnumerable<string> paths => sources.paths;

    public void Fault(string text) => fault(text);

    public CheckedFile FileOf(EngineObject asset) => files.Values.FirstOrDefault(f => f.loaded.main == asset);

    /// <summary>A file with its asset; null when there is none of this path.</summary>
    public CheckedFile Read(string path)
    {
        path = path.ToLowerInvariant();
        if (files.TryGetValue(path, out CheckedFile file)) return file;
        if (sources.Find(path) is not { } source) return null;
        // Stored before it is filled, so that files which refer to each other in a circle come to
        // an end. The inner Read then gets an entry whose asset may not be made yet.
        files[path] = file = new CheckedFile { source = source };
        try
        {
            file.packed = Pack(source, file);
            file.reading = new CheckReading(file, this);
            if (path.EndsWith(AssetMaker.Scene, StringComparison.Ordinal)) file.roots = AssetMaker.MakeScene(file.packed, file.reading);
            else AssetMaker.Make(file.packed, file.reading, file.loaded);
            if (file.loaded.main is GameObject root) file.roots.Add(root);
            // Comes after loading, when asset and roots are known, and is skipped if loading
            // threw.
            foreach (Rule rule in rules) rule.File(file, this, file.reading.Fault);
        }
        catch (Exception e)
        {
            // Packing itself may have failed, yet CheckReading still takes the path from here.
            file.packed ??= new PackedAsset { path = path, name = "" };
            // Anything else comes out of a class that the file names.
            Fault(e is FormatException ? e.Message : source.written + ":1: reading this failed: " + e);
        }
        return file;
    }

    /// <summary>
    /// Records become a tree, with templates and scenes expanded. Other files keep their raw bytes,
    /// plus a tree if a description lies beside them. Expanding gets file.madeFrom, which
    /// CheckReading uses to drop faults that belong to a template.
    /// </summary>
    PackedAsset Pack(SourceFile source, CheckedFile file)
    {
        var packed = new PackedAsset { path = source.path, name = Path.GetFileNameWithoutExtension(source.written) };
        if (!AssetMaker.IsRecord(source.path))
        {
            packed.bytes = File.ReadAllBytes(source.onDisk);
            if (source.description is not null) packed.node = YamlText.Read(File.ReadAllText(source.description), source.written + ".yaml");
            return packed;
        }
        var templates = new Templates(Tree, Fault);
        packed.node = Path.GetExtension(source.path) switch
        {
            AssetMaker.Template => templates.Expand(Tree(source.path), packed.name, file.madeFrom),
            AssetMaker.Scene => templates.ExpandScene(Tree(source.path), file.madeFrom),
            _ => Tree(source.path),
        };
        return packed;
    }

    /// <summary>A YAML file as it was written.</summary>
    ContentNode Tree(string path)
    {
        // Callers share one instance per path, so a change to it would show up in later reads.
        if (trees.TryGetValue(path, out ContentNode tree)) return tree;
        return trees[path] = sources.Find(path) is { } source ? YamlText.Read(File.ReadAllText(source.onDisk), source.written) : null;
    }
}
