using System.IO;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Packer;

/// <summary>
/// Runs the generators into a folder that is packed like the content root. Each game has its own in its assembly, so a change
/// of its code runs these alone, and a change of a map only those that read it.
/// </summary>
static class GeneratedFiles
{
    /// <summary>An assembly whose generators ran.</summary>
    public sealed class Code
    {
        /// <summary>Of itself and of what all generators stand on.</summary>
        public string version { get; set; }
        public Dictionary<string, Made> generators { get; set; } = [];
    }

    public sealed class Made
    {
        /// <summary>The folders whose maps it read, and a sum over these.</summary>
        public string[] read { get; set; }
        public string maps { get; set; }
        public string[] files { get; set; }

        /// <summary>Of these files, until they are written.</summary>
        internal List<(string path, byte[] bytes)> contents;
    }

    /// <summary>By name, a number for each assembly whose classes content names; it changes with the code.</summary>
    public static Dictionary<string, string> Versions() => Users().ToDictionary(a => a.name.ToLowerInvariant(), a => a.version.ToString("N"));

    static IEnumerable<(string name, Guid version)> Users() => EngineUsers.Find().Where(a => !IsForTests(a.name));

    /// <summary>Each test project has others of these beside it, and all share one packed folder.</summary>
    static bool IsForTests(string assembly) => assembly is "Server" or "Bench" || assembly.EndsWith(".Tests", StringComparison.Ordinal);

    public static void Make(string content, string folder, List<string> faults)
    {
        string stateFile = folder + ".json";
        Dictionary<string, Code> old = Directory.Exists(folder) ? Load(stateFile) : new(), now = new();
        string[] before = FilesOf(old);
        string shared = string.Concat(Users().Where(a => IsUsedByAll(a.name)).Select(a => a.version.ToString("N")));
        var due = new List<(Code code, Type type)>();
        foreach ((string name, Guid version) in Users())
        {
            string stamp = version.ToString("N") + shared;
            if (old.TryGetValue(name, out Code code) && code.version == stamp)
                due.AddRange(code.generators.Where(g => !IsAsMade(g.Value)).Select(g => (code, Assembly.Load(name).GetType(g.Key))));
            else
            {
                code = new Code { version = stamp };
                due.AddRange(GeneratorsOf(Assembly.Load(name)).Select(type => (code, type)));
            }
            now[name] = code;
        }
        if (due.Count == 0 && old.Count == now.Count && now.Values.All(old.ContainsValue)) return;

        // Side by side, since they draw for seconds.
        foreach ((Code code, Type type, Made made, string fault) in due.AsParallel().AsOrdered().Select(g => Run(g.code, g.type, content)).ToArray())
        {
            if (fault is not null) faults.Add(fault);
            else code.generators[type.FullName] = made;
        }
        string[] files = FilesOf(now);
        faults.AddRange(files.GroupBy(file => file).Where(same => same.Count() > 1).Select(same => same.Key + ":1: two generators make this file"));
        if (faults.Count > 0) return;

        // All or nothing: code that is put back as it was must find what it made. Who is broken off here begins anew.
        File.Delete(stateFile);
        // Nobody knows any more whose these are.
        if (old.Count == 0 && Directory.Exists(folder)) Directory.Delete(folder, true);
        foreach ((string path, byte[] bytes) in now.Values.SelectMany(code => code.generators.Values).SelectMany(made => made.contents ?? [])) Write(Path.Combine(folder, path), bytes);
        foreach (string gone in before.Except(files).Select(path => Path.Combine(folder, path)).Where(File.Exists)) File.Delete(gone);
        SafeFile.Write(stateFile, JsonSerializer.SerializeToUtf8Bytes(now));

        bool IsAsMade(Made made) => made.maps == SumOfMaps(content, made.read) && made.files.All(path => File.Exists(Path.Combine(folder, path)));
    }

    static void Write(string path, byte[] bytes)
    {
        // Untouched when it says the same, so that it is not packed again.
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllBytes(path, bytes);
    }

    static string[] FilesOf(Dictionary<string, Code> all) => [.. all.Values.SelectMany(code => code.generators.Values).SelectMany(made => made.files)];

    static bool IsUsedByAll(string assembly) => assembly == typeof(Palette).Assembly.GetName().Name || assembly == typeof(Generator).Assembly.GetName().Name;

    static IEnumerable<Type> GeneratorsOf(Assembly assembly) =>
        assembly == typeof(Generator).Assembly || assembly.GetReferencedAssemblies().Any(a => a.Name == typeof(Generator).Assembly.GetName().Name) ? assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Generator)) && !t.IsAbstract) : [];

    static Dictionary<string, Code> Load(string file)
    {
        // Without it, or with one that another version wrote, all of them run.
        try { return JsonSerializer.Deserialize<Dictionary<string, Code>>(File.ReadAllText(file)) ?? new(); }
        catch (Exception e) when (e is IOException or JsonException) { return new(); }
    }

    static string SumOfMaps(string content, IEnumerable<string> folders)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in folders.SelectMany(folder => Generator.MapsIn(content, folder)))
        {
            sum.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(file)));
            sum.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    static (Code, Type, Made, string) Run(Code code, Type type, string content)
    {
        Generator generator = null;
        try
        {
            generator = Generator.Create(type, content);
            var contents = new List<(string path, byte[] bytes)>();
            foreach (GeneratedFile file in generator.Make())
            {
                contents.Add((file.path, file.bytes));
                if (file.description is not null) contents.Add((file.path + ".yaml", Encoding.UTF8.GetBytes(file.description)));
            }
            return (code, type, new Made { read = [.. generator.read], maps = SumOfMaps(content, generator.read), files = [.. contents.Select(c => c.path)], contents = contents }, null);
        }
        catch (Exception e) { return (code, type, null, generator is null ? type.Name + ":1: the generator cannot be made: " + e : generator.Fault(e)); }
    }
}
