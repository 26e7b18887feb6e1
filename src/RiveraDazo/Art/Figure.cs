using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// A figure while it is being drawn: bones, and shapes that hang on them. It stands on y 0, looks along z and has its right
/// hand at +x. Colours are names of the kit or "#rrggbb"; two of them, "low high", make a run.
/// </summary>
/// <param name="detail">1 draws round parts as they are asked for; less with fewer corners.</param>
public sealed class Figure(double detail = 1)
{
    readonly List<(string name, string parent, Vector3 at)> bones = new();
    readonly List<string> swings = new();
    readonly StringBuilder shapes = new();

    /// <summary>Parent first; places are those of the whole figure.</summary>
    public IReadOnlyList<(string name, string parent, Vector3 at)> Bones => bones;

    public Vector3 Place(string bone) => bones.Find(b => b.name == bone).at;
    public bool Has(string bone) => bones.Exists(b => b.name == bone);

    /// <summary>The way to a bone from its root, as clips name it.</summary>
    public string Path(string bone)
    {
        string parent = bones.Find(b => b.name == bone).parent;
        return parent.Length == 0 ? bone : Path(parent) + "/" + bone;
    }

    public void Bone(string name, string parent, double x, double y, double z) => bones.Add((name, parent, new Vector3((float)x, (float)y, (float)z)));

    /// <summary>A bone that trails behind the motion, towards a point.</summary>
    public void Loose(string name, string parent, double[] at, double[] tip, double pace = 2.2, double bounce = 0.35)
    {
        Bone(name, parent, at[0], at[1], at[2]);
        swings.Add(name + ": " + Text([tip[0] - at[0], tip[1] - at[1], tip[2] - at[2]]) + ", pace: " + Text(pace) + ", bounce: " + Text(bounce));
    }

    public void Ball(string bone, double[] at, double[] size, string color, double[] turn = null, bool lined = true, int count = 14) =>
        Shape(ShapeKind.Sphere, bone, at, size, color, turn, lined, count);

    public void Shape(ShapeKind kind, string bone, double[] at, double[] size, string color, double[] turn = null, bool lined = true, int count = -1, double round = -1, double thick = -1)
    {
        shapes.Append("  - {shape: ").Append(kind).Append(", bone: ").Append(bone).Append(", at: ").Append(Text(at)).Append(", size: ").Append(Text(size));
        if (turn is not null) shapes.Append(", turn: ").Append(Text(turn));
        if (count > 0) shapes.Append(", count: ").Append(Corners(count));
        if (round >= 0) shapes.Append(", round: ").Append(Text(round));
        if (thick >= 0) shapes.Append(", thick: ").Append(Text(thick));
        Colors(color, lined);
    }

    /// <summary>A limb, horn or lock along points of x, y, z and radius. It bends where its bones meet.</summary>
    public void Limb(string bones, string color, double[][] path, double flat = 1, bool lined = true, int count = 9)
    {
        shapes.Append("  - {path: [").AppendJoin(", ", path.Select(Text)).Append("], bone: [").Append(bones.Replace(" ", ", ")).Append("], flat: ").Append(Text(flat)).Append(", count: ").Append(Corners(count));
        Colors(color, lined);
    }

    int Corners(int asked) => Math.Max(5, (int)(asked * detail));

    void Colors(string color, bool lined)
    {
        string[] parts = color.Split(' ');
        shapes.Append(", color: [").AppendJoin(", ", new[] { parts[0], parts[^1] }.Select(c => Hex(c, lined))).Append("]}\n");
    }

    /// <summary>The opacity of a figure's colour says how thick its line is.</summary>
    static string Hex(string color, bool lined)
    {
        Color32 c = Palette.all.TryGetValue(color, out Color known) ? known : Color.TryParse(color, out Color read) ? read : throw new FormatException("'" + color + "' is no colour");
        return "\"#" + c.r.ToString("x2") + c.g.ToString("x2") + c.b.ToString("x2") + (lined ? "ff" : "00") + "\"";
    }

    public string Mesh()
    {
        var text = new StringBuilder("bones:\n");
        foreach ((string name, _, Vector3 at) in bones) text.Append("  ").Append(name).Append(": ").Append(Text(at)).Append('\n');
        return text.Append("shapes:\n").Append(shapes).ToString();
    }

    /// <summary>The bones as objects of a template.</summary>
    public string Tree(string parent = "", string indent = "  ")
    {
        var text = new StringBuilder();
        foreach ((string name, _, Vector3 at) in bones.Where(b => b.parent == parent))
        {
            text.Append(indent).Append("- id: ").Append(name).Append('\n').Append(indent).Append("  name: ").Append(name).Append('\n');
            text.Append(indent).Append("  at: ").Append(Text(parent.Length == 0 ? at : at - Place(parent))).Append('\n');
            if (swings.Find(s => s.StartsWith(name + ":", StringComparison.Ordinal)) is { } swing)
                text.Append(indent).Append("  components: [{type: Swing, along").Append(swing.AsSpan(name.Length)).Append("}]\n");
            if (bones.Exists(b => b.parent == name)) text.Append(indent).Append("  children:\n").Append(Tree(name, indent + "    "));
        }
        return text.ToString();
    }

    public static string Text(double v) => Math.Round(v, 4).ToString(CultureInfo.InvariantCulture);
    public static string Text(double[] v) => "[" + string.Join(", ", v.Select(Text)) + "]";
    public static string Text(Vector3 v) => Text([v.x, v.y, v.z]);
}
