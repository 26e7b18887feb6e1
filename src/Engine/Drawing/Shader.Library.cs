using System.IO;
using System.Reflection;
using System.Text;

namespace Engine;

public sealed partial class Shader
{
    const string Folder = "shaders/";

    static readonly Dictionary<string, Shader> byName = new();

    /// <summary>GLSL that stands before every shader's own.</summary>
    internal static string prelude { get; private set; }

    /// <summary>The clean lit shader, which also stands in for those that are missing or do not compile.</summary>
    public static Shader lit { get; private set; }

    /// <summary>By exact name; null when there is none.</summary>
    public static Shader Find(string name) => byName.TryGetValue(name, out Shader shader) && !shader.destroyed ? shader : null;

    /// <summary>Makes a loaded shader known by its name. A later one of the same name wins.</summary>
    internal static void Register(Shader shader) => byName[shader.name] = shader;

    /// <summary>Compiles all known shaders now, so that none does in the middle of a game.</summary>
    public static void WarmUp()
    {
        foreach (Shader shader in byName.Values)
            if (!shader.destroyed) Drawing.device?.Compile(shader);
    }

    internal static void Start()
    {
        byName.Clear();
        Assembly assembly = typeof(Shader).Assembly;
        foreach (string file in assembly.GetManifestResourceNames())
        {
            if (!file.StartsWith(Folder, StringComparison.Ordinal)) continue;
            using var reader = new StreamReader(assembly.GetManifestResourceStream(file), Encoding.UTF8);
            string text = reader.ReadToEnd();
            if (file.EndsWith(".shader", StringComparison.Ordinal)) Register(ShaderText.Read(file, text));
            else prelude = text;
        }
        lit = Find("Lit");
        global = new GlobalValues();
        globalKeywords.Clear();
        PlayScope.Setting("global shader values", CopyOfGlobals, v => global.values.CopyFrom(v));
        PlayScope.Setting("global shader keywords", () => new List<string>(globalKeywords), UseKeywords);
    }

    static ValueSet CopyOfGlobals()
    {
        var copy = new ValueSet();
        copy.CopyFrom(global.values);
        return copy;
    }

    static void UseKeywords(List<string> keywords)
    {
        if (!PlayScope.MayWrite) return;
        globalKeywords.Clear();
        globalKeywords.UnionWith(keywords);
        keywordVersion++;
    }
}
