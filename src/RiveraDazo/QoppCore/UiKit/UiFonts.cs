namespace ZizedOzoziru.UiKit;

/// <summary>Fonts by the names that texts call them; see <see cref="NamedFont"/>.</summary>
public static class UiFonts
{
    static readonly Dictionary<string, Font> all = new();

    /// <summary>For names that nobody registered. Null is the client's own.</summary>
    public static Font standard;

    public static void Register(string name, Font font) => all[name] = font;
    public static Font Find(string name) => all.GetValueOrDefault(name, standard);

    public static void Clear()
    {
        all.Clear();
        standard = null;
    }
}
