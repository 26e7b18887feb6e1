using System.IO;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Engine;

/// <summary>The assemblies beside the program that use the engine, and the engine itself; looked at without loading them.</summary>
static class EngineUsers
{
    static (string name, Guid version)[] known;

    /// <summary>With the number that changes when one is built from changed code. They are looked at once: below a running program they stay the same.</summary>
    public static IReadOnlyList<(string name, Guid version)> Find() => known ??= [.. Look()];

    static IEnumerable<(string name, Guid version)> Look()
    {
        string engine = typeof(EngineUsers).Assembly.GetName().Name;
        foreach (string file in Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Order(StringComparer.Ordinal))
        {
            using var pe = new PEReader(File.OpenRead(file));
            if (!pe.HasMetadata) continue;
            MetadataReader metadata = pe.GetMetadataReader();
            string name = Path.GetFileNameWithoutExtension(file);
            if (name == engine || metadata.AssemblyReferences.Any(r => metadata.GetString(metadata.GetAssemblyReference(r).Name) == engine))
                yield return (name, metadata.GetGuid(metadata.GetModuleDefinition().Mvid));
        }
    }
}
