/*
 * Turns one shader text into a Shader, or throws at the first line it cannot read. Read walks the
 * lines once: a section word closes the section before it, lines inside a section are gathered as
 * GLSL, and the others go to Take, which fills the shader until there is a pass and hands them to
 * TakeState from then on. The shader, the current pass, the gathered code and the line number are
 * shared by these steps, so each text gets a reader of its own.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// Reads the text of a shader: lines of a word and its values, and after <c>vertex</c>, <c>fragment</c> or <c>shared</c> GLSL
/// up to the next such word. docs/engine/drawing.md shows one.
/// </summary>
sealed class ShaderText
{
    static readonly Dictionary<string, int> factors = new() { ["zero"] = 0, ["one"] = 1, ["alpha"] = 5, ["1-alpha"] = 10, ["target"] = 2, ["source"] = 3 };
    static readonly Dictionary<string, int> tests = new()
    {
        ["never"] = 1, ["less"] = 2, ["equal"] = 3, ["lessequal"] = 4, ["greater"] = 5, ["notequal"] = 6, ["greaterequal"] = 7, ["always"] = 8,
    };
    static readonly Dictionary<string, int> sides = new() { ["none"] = 0, ["front"] = 1, ["back"] = 2 };
    static readonly Dictionary<string, int> operations = new() { ["keep"] = 0, ["zero"] = 1, ["replace"] = 2 };

    /// <summary>16 KB, which every device has room for.</summary>
    internal const int MostVectors = 1024;

    readonly string path;
    readonly Shader shader = new();
    readonly StringBuilder code = new();
    /// <summary>
    /// Null until the first pass opens; Take tells by it whether a line describes the shader or a
    /// pass.
    /// </summary>
    ShaderPass pass;
    int line;

    ShaderText(string path) => this.path = path;

    /// <exception cref="FormatException">Names file and line.</exception>
    public static Shader Read(string path, string text) => new ShaderText(path).Read(text);

    Shader Read(string text)
    {
        string section = null;
        foreach (string raw in text.ReplaceLineEndings("\n").Split('\n'))
        {
            line++;
            // Only the end is trimmed, so an indented section word does not count; inside a
            // section it stays GLSL.
            string word = raw.TrimEnd();
            if (word is "vertex" or "fragment" or "pass" or "shared")
            {
                // Must come before the pass may be replaced below, as the gathered code belongs to
                // the old one.
                Close(section);
                section = word == "pass" ? null : word;
                // A vertex or fragment before any pass opens one itself, so a shader with a single
                // pass needs no line 'pass'. Later ones fill the same pass until 'pass' opens
                // another.
                if (word == "pass" || (pass is null && word != "shared")) shader.passes.Add(pass = new ShaderPass());
                // Errors of the compiler then name the line of this file.
                if (section is not null) code.Append("#line ").Append(line + 1).Append('\n');
            }
            else if (section is not null) code.Append(raw).Append('\n');
            else if (word.Length > 0 && word[0] != '#') Take(word.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        }
        // No section word follows the last section, so it is stored here.
        Close(section);
        if (shader.name == "") throw Wrong("it has no line 'shader NAME'");
        if (shader.passes.Count == 0) throw Wrong("it has no pass; write 'fragment' and then its program");
        return shader;
    }

    /// <summary>
    /// With null, as before the first section, nothing is stored. A second vertex or fragment in
    /// one pass replaces the first, while shared sections add up.
    /// </summary>
    void Close(string section)
    {
        if (section == "vertex") pass.vertex = code.ToString();
        else if (section == "fragment") pass.fragment = code.ToString();
        else if (section == "shared") shader.Share(code.ToString());
        code.Clear();
    }

    void Take(string[] words)
    {
        if (words.Length < 2) throw Wrong("'" + words[0] + "' needs a value");
        // Lines for the shader must therefore stand before the first pass: a 'float' after it ends
        // in TakeState's error.
        if (pass is not null) { TakeState(words); return; }
        string rest = string.Join(' ', words, 1, words.Length - 1);
        switch (words[0])
        {
            case "shader": shader.name = rest; break;
            case "queue": shader.renderQueue = (int)Number(words[1]); break;
            case "tag": shader.SetTag(words[1], words.Length > 2 ? string.Join(' ', words, 2, words.Length - 2) : ""); break;
            case "keywords": shader.keywords.AddRange(words.AsSpan(1)); break;
            case "color":
                Color color = Color.white;
                if (words.Length > 2 && !Color.TryParse(words[2], out color)) throw Wrong("'" + words[2] + "' is not a colour; write it like #ffcc00 or orange");
                shader.Declare("vec4", words[1], color);
                break;
            case "float": shader.Declare("float", words[1], new Vector4(words.Length > 2 ? Number(words[2]) : 0, 0, 0, 0)); break;
            case "switch":
                if (words.Length < 3) throw Wrong("a switch has a keyword and a value; write it like switch GRAY_ON _EnableGray");
                shader.Declare("float", words[2], default);
                shader.switches[words[1]] = PropertyName.Id(words[2]);
                break;
            case "vector":
                Vector4 vector = default;
                // Missing numbers stay 0 and those after the fourth are ignored: 'vector _A 1 2'
                // gives (1, 2, 0, 0).
                for (int i = 2; i < words.Length && i < 6; i++) vector[i - 2] = Number(words[i]);
                shader.Declare("vec4", words[1], vector);
                break;
            case "vectors":
                if (words.Length < 3) throw Wrong("an array has a name and a length; write it like vectors _InstanceData 512");
                // Checked before the cast below, which drops fractions: 512.5 becomes 512.
                if (Number(words[2]) is < 1 or > MostVectors) throw Wrong("an array has 1 to " + MostVectors + " vectors, not " + words[2]);
                shader.DeclareVectors(words[1], (int)Number(words[2]));
                break;
            case "instances": shader.takesRawInstances = words[1] == "raw"; break;
            case "texture": shader.DeclareTexture(words[1], words.Length > 2 ? words[2] : "white"); break;
            default: throw Wrong("'" + words[0] + "' is unknown here; there are shader, queue, tag, keywords, switch, color, float, vector, vectors, texture, instances, pass, vertex, fragment");
        }
    }

    void TakeState(string[] words)
    {
        // A reference, so that each assignment lands in the pass itself. States without a line
        // keep what PassStates.Opaque gave them.
        ref PassStates s = ref pass.states;
        switch (words[0])
        {
            case "name": pass.name = words[1]; break;
            case "fixed": pass.isFixed = words[1] == "on"; break;
            case "shadow": pass.isShadow = words[1] == "on"; break;
            case "blend":
                s.sourceBlend = One(factors, words[1]);
                // One factor alone leaves the target at 0, the same as 'zero'; 'blend alpha
                // 1-alpha' gives 5 and 10.
                s.targetBlend = words.Length > 2 ? One(factors, words[2]) : 0;
                break;
            case "depthwrite": s.depthWrite = words[1] == "on"; break;
            case "depthtest": s.depthTest = One(tests, words[1]); break;
            case "depthoffset": s.depthOffset = Number(words[1]); break;
            case "cull": s.cull = One(sides, words[1]); break;
            case "colors": s.colorMask = words[1] == "on" ? 15 : 0; break;
            case "stencil":
                s.stencil = (int)Number(words[1]);
                // 'stencil 1 equal' sets 1 and 3 and leaves the operation as it was.
                if (words.Length > 2) s.stencilTest = One(tests, words[2]);
                if (words.Length > 3) s.stencilOperation = One(operations, words[3]);
                break;
            default: throw Wrong("'" + words[0] + "' is no state; there are name, fixed, shadow, blend, depthwrite, depthtest, depthoffset, cull, colors, stencil");
        }
    }

    int One(Dictionary<string, int> known, string word) =>
        known.TryGetValue(word, out int value) ? value : throw Wrong("'" + word + "' is unknown; there are " + string.Join(", ", known.Keys));

    /// <summary>
    /// The invariant culture reads 2.5 alike on every machine, whatever its decimal sign.
    /// </summary>
    float Number(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float v) ? v : throw Wrong("'" + word + "' is not a number; write it like 2.5");

    FormatException Wrong(string what) => new(path + ":" + line + ": " + what);
}
