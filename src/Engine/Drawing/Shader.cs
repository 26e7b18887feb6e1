namespace Engine;

/// <summary>How surfaces are drawn: declared values with defaults, tags, and passes with their states.</summary>
public sealed partial class Shader : EngineObject
{
    /// <summary>Drawn near to far before the sky, writing depth; everything above comes after the sky, far to near.</summary>
    public const int LastOpaqueQueue = 2500;

    readonly Dictionary<string, string> tags = new();

    internal readonly ValueSet defaults = new();
    internal readonly List<ShaderPass> passes = new();

    internal Shader() { }

    /// <summary>Names of the declared values, in written order.</summary>
    public IReadOnlyList<string> properties => declared;
    readonly List<string> declared = new();

    public int renderQueue { get; internal set; } = 2000;
    public int passCount => passes.Count;

    /// <summary>The pass that throws its shadow, counted from 1; 0: the mesh as it stands throws it.</summary>
    internal int shadowPass => passes.FindIndex(static p => p.isShadow) + 1;

    /// <summary>Kept for callers that set it: every shader here has one form.</summary>
    public int detailLimit { get; set; } = int.MaxValue;

    public bool HasProperty(int id) => defaults.Has(id);
    public bool HasProperty(string name) => HasProperty(PropertyName.Id(name));

    /// <summary>The keywords for which it has variants.</summary>
    internal readonly List<string> keywords = new();

    /// <summary>
    /// Keywords without a variant of their own: they set a value to 1 or 0. What is switched in the middle of a game then
    /// never waits for a compiler.
    /// </summary>
    internal readonly Dictionary<string, int> switches = new();

    /// <summary>The declared values as GLSL uniforms, and what all passes share.</summary>
    internal string uniforms { get; private set; } = "";

    /// <summary>Whether it declares names such as "_Stencil", with which materials change how it is drawn.</summary>
    internal bool drivesStates { get; private set; }

    internal void Declare(string type, string name, Vector4 value)
    {
        declared.Add(name);
        drivesStates |= PassStates.Drives(name);
        defaults.Set(PropertyName.Id(name), value);
        uniforms += "uniform " + type + " " + name + ";\n";
    }

    /// <summary>An array of its own block: plain values have no room for a large one.</summary>
    internal void DeclareVectors(string name, int length) =>
        uniforms += "layout(std140) uniform " + name + BlockEnd + " { vec4 " + name + "[" + length + "]; };\n";

    internal void Share(string code) => uniforms += code;

    internal const string BlockEnd = "_Block";

    /// <summary>Its vertex section reads the placements of many copies as they lie in memory, bit by bit.</summary>
    internal bool takesRawInstances;

    /// <param name="picture">"white", "black" or "bump", a flat surface for normal maps.</param>
    internal void DeclareTexture(string name, string picture)
    {
        declared.Add(name);
        defaults.Set(PropertyName.Id(name), picture switch { "black" => Picture.black, "bump" => Picture.flat, _ => (object)Picture.white });
        defaults.Set(PropertyName.Id(name + "_ST"), new Vector4(1, 1, 0, 0));
        uniforms += "uniform sampler2D " + name + ";\nuniform vec4 " + name + "_ST;\n";
    }

    internal void SetTag(string name, string value) => tags[name] = value;

    /// <summary>A tag such as "RenderType", or "".</summary>
    public string GetTag(string name) => tags.GetValueOrDefault(name, "");

    /// <summary>Gives all shaders values of the same name that they do not declare.</summary>
    public static GlobalValues global { get; private set; } = new();

    static readonly HashSet<string> globalKeywords = new();
    internal static int keywordVersion { get; private set; }

    public static void EnableKeyword(string keyword) { if (PlayScope.MayWrite && globalKeywords.Add(keyword)) keywordVersion++; }
    public static void DisableKeyword(string keyword) { if (PlayScope.MayWrite && globalKeywords.Remove(keyword)) keywordVersion++; }
    public static bool IsKeywordEnabled(string keyword) => globalKeywords.Contains(keyword);
}
