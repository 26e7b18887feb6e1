/*
 * Resolves assembly names for Mono.Cecil from a list of paths, one a line, and keeps what it
 * opened until Dispose.
 */
using System.IO;
using Mono.Cecil;

namespace Weaver;

/// <summary>Finds the assemblies that the compiler saw.</summary>
sealed class References(string list) : IAssemblyResolver
{
    /// <summary>
    /// Two paths with the same file name would make ToDictionary throw, so the first one listed
    /// wins.
    /// </summary>
    readonly Dictionary<string, string> files = File.ReadLines(list).Where(f => f.Length > 0).GroupBy(f => Path.GetFileNameWithoutExtension(f)).ToDictionary(g => g.Key, g => g.First());
    readonly Dictionary<string, AssemblyDefinition> open = new();

    public AssemblyDefinition Resolve(AssemblyNameReference name) => Resolve(name, new ReaderParameters { AssemblyResolver = this });

    public AssemblyDefinition Resolve(AssemblyNameReference name, ReaderParameters parameters)
    {
        // The simple name alone decides, not the version. Later calls share the first definition,
        // whatever parameters they bring.
        if (open.TryGetValue(name.Name, out AssemblyDefinition found)) return found;
        if (!files.TryGetValue(name.Name, out string file)) throw new FileNotFoundException("The compiler was given no assembly '" + name.Name + "'");
        return open[name.Name] = AssemblyDefinition.ReadAssembly(file, parameters);
    }

    public void Dispose()
    {
        foreach (AssemblyDefinition assembly in open.Values) assembly.Dispose();
    }
}
