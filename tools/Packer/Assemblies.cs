using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Packer;

/// <summary>The compiled assemblies beside the packer whose classes content may name.</summary>
static class Assemblies
{
    /// <summary>Changes when any of them is built from changed code.</summary>
    public static string Stamp() => string.Join(" ", UsingEngine().Select(a => a.version.ToString("N")));

    /// <summary>Loads those that belong to no game; games' own are loaded when content below their folder is read.</summary>
    public static void Load(IReadOnlyCollection<string> games)
    {
        foreach ((string file, _) in UsingEngine())
            if (!games.Contains(Path.GetFileNameWithoutExtension(file), StringComparer.OrdinalIgnoreCase)) Assembly.Load(Path.GetFileNameWithoutExtension(file));
    }

    static IEnumerable<(string file, Guid version)> UsingEngine()
    {
        string engine = typeof(Host).Assembly.GetName().Name;
        foreach (string file in Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Order(StringComparer.Ordinal))
        {
            using var pe = new PEReader(File.OpenRead(file));
            if (!pe.HasMetadata) continue;
            MetadataReader metadata = pe.GetMetadataReader();
            if (Path.GetFileNameWithoutExtension(file) == engine || metadata.AssemblyReferences.Any(r => metadata.GetString(metadata.GetAssemblyReference(r).Name) == engine))
                yield return (file, metadata.GetGuid(metadata.GetModuleDefinition().Mvid));
        }
    }
}
