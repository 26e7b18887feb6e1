using System.IO;
using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>Runs the generators into a folder that is packed like the content root.</summary>
static class GeneratedFiles
{
    /// <summary>By name, a number for each assembly whose classes content names; it changes with the code.</summary>
    public static Dictionary<string, string> Versions() => EngineUsers.Find().Where(a => !IsForTests(a.name)).ToDictionary(a => a.name.ToLowerInvariant(), a => a.version.ToString("N"));

    /// <summary>Each test project has others of these beside it, and all share one packed folder.</summary>
    static bool IsForTests(string assembly) => assembly == "Server" || assembly.EndsWith(".Tests", StringComparison.Ordinal);

    public static void Make(string content, string folder, Dictionary<string, string> versions, List<string> faults)
    {
        // Generators are code of the packer, so they make the same until that or a map changes.
        string stampFile = folder + ".stamp", stamp = versions["packer"] + versions["engine"] + SumOfMaps(content);
        if (File.Exists(stampFile) && File.ReadAllText(stampFile) == stamp) return;
        Directory.CreateDirectory(folder);
        var made = new HashSet<string>();
        Type[] generators = typeof(Generator).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Generator)) && !t.IsAbstract).OrderBy(t => t.FullName, StringComparer.Ordinal).ToArray();
        // Side by side, since they draw for seconds; written in order, so that two that clash do so alike each time.
        foreach ((GeneratedFile[] files, string fault) in generators.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(type => Run(type, content)))
        {
            if (fault is not null) faults.Add(fault);
            foreach (GeneratedFile file in files)
            {
                Write(file.path, file.bytes);
                if (file.description is not null) Write(file.path + ".yaml", Encoding.UTF8.GetBytes(file.description));
            }
        }
        foreach (string old in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            if (!made.Contains(Path.GetFullPath(old))) File.Delete(old);
        if (faults.Count == 0) File.WriteAllText(stampFile, stamp);

        void Write(string name, byte[] bytes)
        {
            string path = Path.GetFullPath(Path.Combine(folder, name));
            made.Add(path);
            // Untouched when it says the same, so that it is not packed again.
            if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes)) return;
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllBytes(path, bytes);
        }
    }

    static string SumOfMaps(string content)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in Directory.GetFiles(content, "*" + Generator.MapFile, SearchOption.AllDirectories).Order(StringComparer.Ordinal)) sum.AppendData(File.ReadAllBytes(file));
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    static (GeneratedFile[] files, string fault) Run(Type type, string content)
    {
        try { return (Generator.Create(type, content).Make().ToArray(), null); }
        catch (Exception e) { return ([], type.Name + ":1: the generator failed: " + e); }
    }
}
