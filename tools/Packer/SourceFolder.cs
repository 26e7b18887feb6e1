/*
 * Indexes the files of the content root, then those of the generated folder, by lower-case path.
 * The constructor runs Add for each folder; Add stores the files first and then ties the ".yaml"
 * descriptions to them. Clash settles two files with one path. Problems are added to the caller's
 * list of faults and the walk goes on, so one run reports them together.
 */
using System.IO;

namespace Packer;

/// <summary>All files of a content root, by path, with those that generators made.</summary>
sealed class SourceFolder
{
    public const string Names = "names.yaml", Groups = "groups.yaml", Settings = "settings.json";

    /// <summary>Files below it lie in the package as they are.</summary>
    public const string Plain = "package/";

    /// <summary>
    /// Keys are SourceFile.path, in lower case. Ordinal order keeps the listing the same under any
    /// culture.
    /// </summary>
    readonly SortedDictionary<string, SourceFile> files = new(StringComparer.Ordinal);

    public string root { get; }
    public IReadOnlyCollection<SourceFile> all => files.Values;
    public IReadOnlyCollection<string> paths => files.Keys;

    /// <summary>
    /// The root goes first, so its file is the one already present when a generated file has the
    /// same name. The generated folder may be missing.
    /// </summary>
    public SourceFolder(string root, string generated, List<string> faults)
    {
        this.root = root;
        Add(root, faults);
        if (Directory.Exists(generated)) Add(generated, faults);
    }

    /// <summary>
    /// Takes any casing, and gives null when there is no such file.
    /// </summary>
    public SourceFile Find(string path) => files.GetValueOrDefault(path.ToLowerInvariant());

    void Add(string folder, List<string> faults)
    {
        // Held back until the folder's files are all in, since each must find the file that it
        // describes.
        var descriptions = new List<string>();
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // With '/' on all systems, the comparisons with names and folders below hold on
            // Windows too.
            string written = Path.GetRelativePath(folder, file).Replace('\\', '/');
            if (written is Names or Groups or Settings || written.StartsWith(Plain, StringComparison.Ordinal) || written.Split('/').Any(step => step[0] == '.')) continue;
            // Data tables and level maps come in made up, from the generated files.
            if (folder == root && (written.StartsWith(DataTables.Folder, StringComparison.Ordinal) || written.EndsWith(Generator.MapFile, StringComparison.Ordinal))) continue;
            if (written.EndsWith(".yaml", StringComparison.OrdinalIgnoreCase)) { descriptions.Add(written); continue; }
            var source = new SourceFile { written = written, onDisk = file };
            if (!files.TryAdd(source.path, source)) Clash(files[source.path], source, faults);
        }
        // Cutting the five characters of ".yaml" leaves the described file: "ui/a.png.yaml"
        // belongs to "ui/a.png". That file may also come from the folder added earlier.
        foreach (string written in descriptions)
            if (Find(written[..^5]) is { } described) described.description = Path.Combine(folder, written);
            else faults.Add(written + ":1: this describes '" + Path.GetFileName(written[..^5]) + "', and no such file lies beside it");
    }

    void Clash(SourceFile first, SourceFile second, List<string> faults)
    {
        // One folder cannot list the same spelling twice, so the second comes from the generated
        // folder; the root's file stays.
        if (first.written == second.written) { faults.Add(first.written + ":1: a generator makes a file of this name too"); return; }
        // The one in lower case is right, so the others' faults are still found.
        if (first.written != first.path) (first, second) = (second, first);
        // With "Art/a.png" found before "art/a.png", the swap puts the latter into the index and
        // reports the former.
        files[first.path] = first;
        faults.Add(second.written + ":1: the file '" + first.written + "' differs by case alone; the client would find only one of them");
    }
}
