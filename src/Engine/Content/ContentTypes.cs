using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;

namespace Engine;

/// <summary>
/// Finds the classes that content names. Class names repeat between mini-games, so a file below the folder of a game
/// looks into that game's own assembly first, and never into another game's.
/// </summary>
public static class ContentTypes
{
    static readonly Dictionary<(string, string), Type> known = new();
    static readonly Dictionary<string, Assembly> games = new();

    /// <summary>Each folder below this one belongs to the assembly of the same name; see the names table.</summary>
    internal static string gamesFolder = "";

    /// <summary>A class by its full name; those of the engine go without their namespace. Null when there is none.</summary>
    /// <param name="name">As content writes it.</param>
    /// <param name="path">Of the file that names it.</param>
    public static Type Find(string name, string path)
    {
        string game = GameOf(path);
        lock (known)
        {
            if (known.TryGetValue((game, name), out Type type)) return type;
            type = AssemblyOf(game)?.GetType(name);
            foreach (Assembly assembly in HostAssemblies()) type ??= assembly.GetType(name) ?? assembly.GetType("Engine." + name);
            // Not kept: another assembly may be loaded later.
            if (type is not null) known[(game, name)] = type;
            return type;
        }
    }

    static string GameOf(string path)
    {
        if (gamesFolder.Length == 0 || !path.StartsWith(gamesFolder + "/", StringComparison.OrdinalIgnoreCase)) return "";
        string below = path[(gamesFolder.Length + 1)..];
        return below.IndexOf('/') is > 0 and var slash ? below[..slash].ToLowerInvariant() : "";
    }

    static Assembly AssemblyOf(string game)
    {
        if (game.Length == 0) return null;
        if (games.TryGetValue(game, out Assembly found)) return found;
        found = AppDomain.CurrentDomain.GetAssemblies().FirstOrDefault(a => string.Equals(a.GetName().Name, game, StringComparison.OrdinalIgnoreCase));
        if (found is null && Directory.EnumerateFiles(AppContext.BaseDirectory, "*.dll")
                .FirstOrDefault(f => string.Equals(Path.GetFileNameWithoutExtension(f), game, StringComparison.OrdinalIgnoreCase)) is { } file)
            found = Assembly.LoadFrom(file);
        return games[game] = found;
    }

    /// <summary>The engine first, then all others that use it and are no game.</summary>
    internal static IEnumerable<Assembly> HostAssemblies()
    {
        Assembly engine = typeof(ContentTypes).Assembly;
        string name = engine.GetName().Name;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(a => !a.IsDynamic && !games.ContainsValue(a) && a.GetReferencedAssemblies().Any(r => r.Name == name)).Prepend(engine);
    }

    internal static void Reset()
    {
        lock (known) { known.Clear(); games.Clear(); }
        gamesFolder = "";
    }
}
