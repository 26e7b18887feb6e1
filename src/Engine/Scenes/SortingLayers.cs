namespace Engine;

/// <summary>The drawing order of sprites, lines, texts and canvases, back to front. Object layers are something else.</summary>
public static class SortingLayers
{
    static readonly string[] common = ["Default", "Jumpout", "Hud", "HudLayer1", "Top", "UI", "Popups"];
    static string[] names = common;
    static readonly HashSet<string> warned = new();

    internal static void Use(string[] backToFront) => names = backToFront;
    internal static void Reset() => names = common;

    public static IReadOnlyList<string> all => names;

    /// <summary>Its place from the back; an unknown name counts as the first, with one warning.</summary>
    public static int Number(string name)
    {
        int found = Array.IndexOf(names, name);
        if (found >= 0) return found;
        if (!string.IsNullOrEmpty(name) && warned.Add(name)) Log.Warning("There is no sorting layer '" + name + "'; it counts as " + names[0]);
        return 0;
    }

    public static string Name(int number) => number >= 0 && number < names.Length ? names[number] : names[0];
}
