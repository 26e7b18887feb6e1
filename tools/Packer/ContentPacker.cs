using System.IO;
using System.Security.Cryptography;
using System.Threading;

namespace Packer;

/// <summary>
/// Checks a content root and packs it into an install folder. Only what changed since the last time is touched, with all
/// that depends on it.
/// </summary>
/// <param name="content">The folder with the authored files.</param>
/// <param name="install">The folder that <see cref="HostOptions.installFolder"/> names then.</param>
public sealed class ContentPacker(string content, string install)
{
    readonly List<string> faults = new();
    readonly ContentSettings settings = new(Path.Combine(content, SourceFolder.Settings));
    PackState state = new();

    /// <summary>What is wrong, as "file:line: text". Nothing is packed while there is any.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>Whether the files of the generators belong to this content. Small folders of tests do without.</summary>
    public bool WithGenerated { get; init; } = true;

    /// <summary>How many bundles there are, and how many of them were written this time.</summary>
    public int Bundles => state.bundles.Count;
    public int Written { get; private set; }

    string Folder => Path.Combine(install, "Assets/StreamingAssets/AssetBundles", PackageFiles.platformFolder);
    string Generated => Path.Combine(install, "generated");
    string Stored(string bundle) => Path.Combine(Folder, ScriptCipher.StoredName(bundle));
    string StateFile => Path.Combine(install, "packed.json");

    /// <summary>Looks at every file and writes no bundle.</summary>
    public bool Check() => Run(false);

    /// <summary>False when there were faults.</summary>
    public bool Pack() => Run(true);

    bool Run(bool pack)
    {
        Directory.CreateDirectory(install);
        using FileStream alone = WaitForOthers();
        // Readers belong to the modules of a host. Tests have one running.
        using HeadlessHost host = Host.current is null ? new HeadlessHost(new HostOptions { dataFolder = Path.Combine(install, "data") }) : null;
        faults.Clear();
        Written = 0;
        PackState old = PackState.Load(StateFile);
        try
        {
            versions = GeneratedFiles.Versions();
            string around = Around();
            if (WithGenerated) GeneratedFiles.Make(content, Generated, faults);
            DataTables.Make(content, Generated, settings, faults);
            Databases.Make(content, Generated, faults);
            var sources = new SourceFolder(content, Generated, faults);
            ContentNode names = ReadNames(sources);
            if (around != old.around || !pack) old = new PackState { bundles = old.bundles };
            state = new PackState { around = around };
            CheckedContent read = Read(sources, old);
            if (faults.Count == 0 && pack) Write(sources, read, old, names);
        }
        catch (FormatException e) { Fault(e.Message); }
        faults.Sort(CompareByLine);
        return faults.Count == 0;
    }

    FileStream WaitForOthers()
    {
        for (int tries = 0; ; tries++)
        {
            try { return new FileStream(Path.Combine(install, "packing"), FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose); }
            // The other needs minutes for all of the content when the machine is busy.
            catch (IOException) when (tries < 6000) { Thread.Sleep(100); }
        }
    }

    void Fault(string text)
    {
        // A template that several others hold tells the same each time.
        if (!faults.Contains(text)) faults.Add(text);
    }

    ContentNode ReadNames(SourceFolder sources)
    {
        string file = Path.Combine(content, SourceFolder.Names);
        ContentNode names = File.Exists(file) ? YamlText.Read(File.ReadAllText(file), SourceFolder.Names) : new ContentNode();
        NamesTable.Use(names, sources.paths);
        return names;
    }

    Dictionary<string, string> versions;

    /// <summary>A file's own stamp, and its game's where it may name classes: what a game's code says about content reaches no further.</summary>
    string StampOf(SourceFile source) => source.Stamp() + (MayNameClasses(source) && GameOf(source.path) is { } game ? " " + versions.GetValueOrDefault(game) : "");

    static bool MayNameClasses(SourceFile source) => source.description is not null || AssetMaker.IsRecord(source.path);

    static string GameOf(string path) => path.Split('/') is ["riveradazo", var game, _, ..] ? game : null;

    string Around()
    {
        var games = Directory.Exists(Path.Combine(content, "riveradazo")) ? Directory.GetDirectories(Path.Combine(content, "riveradazo")).Select(Path.GetFileName).ToHashSet() : [];
        string around = string.Join(" ", versions.Where(v => !games.Contains(v.Key)).Select(v => v.Value));
        foreach (string table in new[] { SourceFolder.Names, SourceFolder.Groups, SourceFolder.Settings })
            if (File.Exists(Path.Combine(content, table))) around += " " + Convert.ToHexString(MD5.HashData(File.ReadAllBytes(Path.Combine(content, table))));
        return around;
    }

    /// <summary>Reads and checks the files that changed, and those that depend on them.</summary>
    CheckedContent Read(SourceFolder sources, PackState old)
    {
        var stale = new HashSet<string>(old.files.Keys.Where(f => sources.Find(f) is null));
        foreach (SourceFile source in sources.all)
            if (!old.files.TryGetValue(source.path, out PackState.File known) || known.stamp != StampOf(source)) stale.Add(source.path);
        for (int before = -1; before != stale.Count;)
        {
            before = stale.Count;
            foreach ((string path, PackState.File file) in old.files)
                if (file.needs.Exists(stale.Contains) || file.madeFrom.Exists(stale.Contains)) stale.Add(path);
        }

        var read = new CheckedContent(sources, Fault);
        foreach (SourceFile source in sources.all)
        {
            if (!stale.Contains(source.path)) { state.files[source.path] = old.files[source.path]; continue; }
            CheckedFile file = read.Read(source.path);
            state.files[source.path] = new PackState.File { stamp = StampOf(source), needs = [.. file.needs], madeFrom = [.. file.madeFrom] };
        }
        return read;
    }

    void Write(SourceFolder sources, CheckedContent read, PackState old, ContentNode names)
    {
        Dictionary<string, List<string>> bundles = new BundleGroups(Path.Combine(content, SourceFolder.Groups)).Of(sources.paths);
        foreach ((string name, List<string> assets) in bundles)
        {
            bool same = old.bundles.TryGetValue(name, out PackState.Bundle known) && known.assets.SequenceEqual(assets) &&
                assets.TrueForAll(a => old.files.GetValueOrDefault(a) == state.files[a]) && File.Exists(Stored(name));
            state.bundles[name] = same ? known : WriteBundle(name, BundleFormat.Write(assets.ConvertAll(a => read.Read(a).packed)), assets);
        }
        Dictionary<string, string> bundleOf = bundles.SelectMany(b => b.Value.Select(asset => (asset, b.Key))).ToDictionary(p => p.asset, p => p.Key);
        foreach ((string name, PackState.Bundle bundle) in state.bundles)
            bundle.needs = bundle.assets.SelectMany(a => state.files[a].needs).Select(n => bundleOf[n]).Where(n => n != name).Distinct().Order(StringComparer.Ordinal).ToList();
        foreach (string gone in old.bundles.Keys.Where(b => !bundles.ContainsKey(b))) File.Delete(Stored(gone));

        string settings = Path.Combine(content, SourceFolder.Settings);
        if (File.Exists(settings)) File.Copy(settings, Path.Combine(install, SourceFolder.Settings), true);
        CopyPlain(content);
        CopyPlain(Generated);
        string platform = PackageFiles.platformFolder;
        PackState.Bundle manifest = WriteBundle(platform, BundleLists.Manifest(state, names), []);
        byte[] hashes = BundleLists.Hashes(state.bundles.Select(b => (ScriptCipher.StoredName(b.Key), b.Value)).Append((platform, manifest)));
        // A client that starts at this moment reads a whole list, the old or the new one.
        SafeFile.Write(Path.Combine(Folder, "files.txt"), hashes);
        SafeFile.Write(Path.Combine(Folder, "files2.txt"), hashes);
        state.Save(StateFile);
    }

    /// <summary>Plain files lie at the package's root; those of "lists" beside the lists of bundles.</summary>
    void CopyPlain(string root)
    {
        const string Lists = "lists/";
        root = Path.Combine(root, SourceFolder.Plain);
        if (!Directory.Exists(root)) return;
        foreach (string file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
        {
            if (file.EndsWith(Databases.Ending, StringComparison.Ordinal)) continue;
            string name = Path.GetRelativePath(root, file).Replace('\\', '/');
            string target = name.StartsWith(Lists, StringComparison.Ordinal) ? Path.Combine(Folder, name[Lists.Length..]) : Path.Combine(install, "Assets/StreamingAssets", name);
            Directory.CreateDirectory(Path.GetDirectoryName(target));
            File.Copy(file, target, true);
        }
    }

    PackState.Bundle WriteBundle(string name, byte[] bytes, List<string> assets)
    {
        string path = Stored(name);
        uint openCrc = Crc32.Of(bytes);
        bytes = new ScriptCipher(settings).Store(name, bytes);
        // Code that changed has its content checked anew, and most of it comes out as it was.
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllBytes(path, bytes);
            Written++;
        }
        return new PackState.Bundle { assets = assets, size = bytes.Length, crc = Crc32.Of(bytes), openCrc = openCrc, hash = Convert.ToHexStringLower(MD5.HashData(bytes)) };
    }

    static int CompareByLine(string a, string b)
    {
        (string file, int line) x = Place(a), y = Place(b);
        int order = string.CompareOrdinal(x.file, y.file);
        return order != 0 ? order : x.line != y.line ? x.line.CompareTo(y.line) : string.CompareOrdinal(a, b);
    }

    static (string, int) Place(string fault)
    {
        string[] steps = fault.Split(':', 3);
        return (steps[0], steps.Length > 1 && int.TryParse(steps[1], out int line) ? line : 0);
    }
}
