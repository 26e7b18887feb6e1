using System.Globalization;

namespace Engine;

/// <summary>
/// A piece of an authored file after packing: a map, a list, or a text that may name an asset. Readers of materials,
/// clips and the like walk it.
/// </summary>
public sealed class ContentNode
{
    // Before the first node, which needs it.
    static readonly List<(string key, ContentNode value)> none = new(0);

    public static readonly ContentNode Missing = new();

    // Most nodes are single values, so the list comes with the first member.
    List<(string key, ContentNode value)> members = none;
    string _where;

    /// <summary>The text of a single value; null for maps, lists and missing values.</summary>
    public string text { get; init; }

    /// <summary>Written in quotes: a text, whatever it looks like.</summary>
    public bool quoted { get; init; }

    /// <summary>The path of a referenced asset, with its part after "$"; null for all others. Texts that only look like a path are written in quotes.</summary>
    public string reference => !quoted && LooksLikeReference(text) ? text : null;

    internal string file = "";
    internal int line;

    /// <summary>Where it was written, as "file:line", for messages.</summary>
    public string where { get => _where ?? (line == 0 ? file : file + ":" + line); init => _where = value; }

    public bool exists => this != Missing;

    /// <summary>Members of a map in written order; items of a list have no key.</summary>
    public IReadOnlyList<(string key, ContentNode value)> items => members;

    public void Add(string key, ContentNode value)
    {
        if (members == none) members = new();
        members.Add((key, value));
    }

    /// <summary>Makes room for so many members at once.</summary>
    internal void Expect(int count) => members = new(count);

    /// <summary>Writes a member, in the place of an older one.</summary>
    internal void Set(string key, ContentNode value)
    {
        int old = members.FindIndex(m => m.key == key);
        if (old < 0) Add(key, value);
        else members[old] = (key, value);
    }

    internal void Remove(string key) => members.RemoveAll(m => m.key == key);

    /// <summary>A member of a map; <see cref="Missing"/> when it is not there.</summary>
    public ContentNode this[string key]
    {
        get
        {
            foreach ((string name, ContentNode value) in members)
                if (name == key) return value;
            return Missing;
        }
    }

    public string Text(string otherwise = "") => text ?? otherwise;
    public bool Bool(bool otherwise = false) => text is null ? otherwise : text == "true" || (text == "false" ? false : throw Wrong("true or false"));

    public float Float(float otherwise = 0) => text is null ? otherwise
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float v) ? v : throw Wrong("a number; write it like 2.5");

    public int Int(int otherwise = 0) => text is null ? otherwise
        : int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int v) ? v : throw Wrong("a whole number");

    public float[] Floats()
    {
        var values = new float[members.Count];
        for (int i = 0; i < values.Length; i++) values[i] = members[i].value.Float();
        return values;
    }

    public Color Color(Color otherwise) => text is null ? (members.Count >= 3 ? FromFloats(Floats()) : otherwise)
        : Engine.Color.TryParse(text, out Color c) ? c : throw Wrong("a colour; write it like #ffcc00 or orange");

    static Color FromFloats(float[] v) => new(v[0], v[1], v[2], v.Length > 3 ? v[3] : 1);

    public FormatException Wrong(string wanted) => new(where + ": " + (text is null ? "this" : "'" + text + "'") + " is not " + wanted);

    /// <summary>"$id", or a path with a folder and an ending.</summary>
    static bool LooksLikeReference(string text)
    {
        if (string.IsNullOrEmpty(text)) return false;
        if (text[0] == '$') return text.Length > 1 && char.IsLetter(text[1]) && !text.Contains(' ');
        int part = text.IndexOf('$'), end = part < 0 ? text.Length : part;
        int slash = text.LastIndexOf('/', end - 1), dot = text.LastIndexOf('.', end - 1);
        if (slash <= 0 || dot < slash + 2 || dot == end - 1 || !char.IsLetter(text[dot + 1])) return false;
        return text.IndexOfAny(['\n', ':', '"', '<']) < 0;
    }
}
