namespace Engine;

/// <summary>The names of the 32 object layers. "L7" is always layer 7.</summary>
public static class Layers
{
    static readonly string[] names = new string[32];

    static Layers() => Reset();

    internal static void Reset() => Use(new Dictionary<string, int>
    {
        ["Default"] = 0, ["Ignore Raycast"] = 2, ["Water"] = 4, ["UI"] = 5, ["Terrain"] = 20, ["BattleHighProSkill"] = 21, ["Snapshot"] = 22,
    });

    internal static void Use(IReadOnlyDictionary<string, int> table)
    {
        Array.Clear(names);
        foreach ((string name, int number) in table) names[number] = name;
    }

    /// <summary>The number of a named layer, or -1.</summary>
    public static int Number(string name)
    {
        if (string.IsNullOrEmpty(name)) return -1;
        int found = Array.IndexOf(names, name);
        if (found < 0 && name[0] == 'L' && int.TryParse(name.AsSpan(1), out int n) && n is >= 0 and < 32) found = n;
        return found;
    }

    public static string Name(int layer) => layer is < 0 or > 31 ? "" : names[layer] ?? "L" + layer;
}
