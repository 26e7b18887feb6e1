using System.Collections.Concurrent;
using System.IO;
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
    static readonly ConcurrentDictionary<Assembly, bool> engineUsers = new();

    static string gamesFolder = "";
    static HashSet<string> gameNames = new();
    static bool allLoaded;

    /// <summary>Says where the games' files lie: each folder there belongs to the assembly of the same name.</summary>
    /// <param name="folder">See the names table; empty without games.</param>
    /// <param name="paths">Of all content.</param>
    internal static void UseGames(string folder, IEnumerable<string> paths)
    {
        lock (known) known.Clear();
        gamesFolder = folder;
        gameNames = paths.Select(GameOf).Where(g => g.Length > 0).ToHashSet();
    }

    /// <summary>A class by its full name; those of the engine go without their namespace. Null when there is none.</summary>
    /// <param name="name">As content writes it.</param>
    /// <param name="path">Of the file that names it.</param>
    public static Type Find(string name, string path)
    {
        string game = GameOf(path);
        lock (known)
        {
            if (known.TryGetValue((game, name), out Type type)) return type;
            type = AssemblyOf(game)?.GetType(name) ?? FindInHost(name);
            if (type is null && LoadHostAssemblies()) type = FindInHost(name);
            return known[(game, name)] = type;
        }
    }

    static Type FindInHost(string name) =>
        HostAssemblies().Select(a => a.GetType(name) ?? a.GetType("Engine." + name)).FirstOrDefault(t => t is not null);

    /// <summary>Code loads an assembly when it first uses one; content and scripts may come earlier.</summary>
    /// <returns>False when that was done before.</returns>
    internal static bool LoadHostAssemblies()
    {
        lock (known)
        {
            if (allLoaded) return false;
            allLoaded = true;
            foreach ((string name, _) in EngineUsers.Find())
                if (!gameNames.Contains(name.ToLowerInvariant())) Assembly.Load(name);
            return true;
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
        if (found is null && Directory.EnumerateFiles(AppContext.BaseDirectory, "*.dll").Select(Path.GetFileNameWithoutExtension)
                .FirstOrDefault(f => string.Equals(f, game, StringComparison.OrdinalIgnoreCase)) is { } name)
            found = Assembly.Load(name);
        return games[game] = found;
    }

    /// <summary>All whose classes a file may name.</summary>
    internal static IEnumerable<Assembly> AssembliesFor(string path) =>
        AssemblyOf(GameOf(path)) is { } own ? HostAssemblies().Prepend(own) : HostAssemblies();

    /// <summary>The engine first, then all others that use it and are no game.</summary>
    static IEnumerable<Assembly> HostAssemblies()
    {
        Assembly engine = typeof(ContentTypes).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(a => engineUsers.GetOrAdd(a, UsesEngine) && !gameNames.Contains(a.GetName().Name.ToLowerInvariant())).Prepend(engine);
    }

    static bool UsesEngine(Assembly assembly) =>
        !assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(r => r.Name == typeof(ContentTypes).Assembly.GetName().Name);

    internal static void Reset()
    {
        games.Clear();
        UseGames("", []);
        allLoaded = false;
    }
}
