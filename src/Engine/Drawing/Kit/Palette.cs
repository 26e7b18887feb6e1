using System.IO;

namespace Engine;

/// <summary>
/// The colours that everything is made of, by name: "orange", "orange-light", "orange-dark" and the neutrals. They stand
/// in palette.txt.
/// </summary>
public static class Palette
{
    static readonly Dictionary<string, Color> colors = new(StringComparer.Ordinal);
    static readonly List<string> _hues = new(), _neutrals = new();

    /// <summary>The twelve hues, around the colour circle.</summary>
    public static IReadOnlyList<string> hues => _hues;
    public static IReadOnlyList<string> neutrals => _neutrals;

    /// <summary>Every name with its colour.</summary>
    public static IReadOnlyDictionary<string, Color> all => colors;

    static Palette()
    {
        using var lines = new StreamReader(typeof(Palette).Assembly.GetManifestResourceStream("palette.txt"));
        while (lines.ReadLine() is { } line)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length < 2 || words[0] == "#") continue;
            bool hue = words.Length == 4;
            (hue ? _hues : _neutrals).Add(words[0]);
            colors[words[0]] = Parse(words[hue ? 2 : 1]);
            if (!hue) continue;
            colors[words[0] + "-light"] = Parse(words[1]);
            colors[words[0] + "-dark"] = Parse(words[3]);
        }
    }

    static Color Parse(string text) => Color.TryParse(text, out Color c) ? c : throw new FormatException("palette.txt: '" + text + "' is not a colour; write it like #ffcc00");

    public static Color Get(string name) => colors.TryGetValue(name, out Color color) ? color
        : throw new ArgumentException("The palette has no '" + name + "'; there are: " + string.Join(", ", colors.Keys));

    public static bool TryGet(string name, out Color color) => colors.TryGetValue(name ?? "", out color);

    /// <summary>A palette name, or any colour that content may write.</summary>
    internal static Color Read(ContentNode node, Color otherwise) => TryGet(node.text, out Color color) ? color : node.Color(otherwise);
}
