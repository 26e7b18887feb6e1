using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// A level as "levels.map" tells it, a thing a line, in metres: x from the middle, y from the ground. A "!" behind a name means
/// that this is to be cut, and adds the cut to <see cref="cuts"/>.
/// </summary>
/// <remarks>
/// "villain X Y", "girl X Y" (their feet), "box X Y WIDE HIGH TURN", "ball X Y RADIUS", "peg X Y", "ledge X Y WIDE TURN" (its top),
/// "bridge X Y WIDE" (a slab on two pegs), "hang X Y WIDE HIGH NECK" (a block below two pegs; without HIGH a ball), "pillar X HIGH
/// SIDE" (its top slides to the side, 1 right, -1 left), "trap WHO X Y" (somebody on a slab above spikes), "spikes X Y", "bomb X Y",
/// "fan X Y SIDE", "belt X Y SIDE", "spring X Y TURN", "lift FROM TO Y", "fort X Y SIDE", "cut X Y X Y", "wait SECONDS".
/// </remarks>
public sealed class LaserLevel
{
    const string Folder = "riveradazo/laserbeam3d/";

    /// <summary>The layer of what kills by falling on somebody.</summary>
    const string Hard = "L13";
    const float Peg = 0.12f, Slab = 0.38f, Trapdoor = 0.28f;

    readonly StringBuilder people = new(), props = new(), stones = new();
    readonly (string wall, string edge, string surface) look;
    int count;

    /// <summary>What wins it: strokes from one point to another, and seconds to wait before each.</summary>
    public readonly List<(float wait, float x1, float y1, float x2, float y2)> cuts = new();
    float wait;

    public string People => people.ToString();
    public string Props => props.ToString();
    public string Stones => stones.ToString();

    public LaserLevel(IEnumerable<string> lines, (string wall, string edge, string surface) look = default)
    {
        this.look = look;
        foreach (string line in lines.Where(line => line[0] != '#'))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Names stand in front; all else are numbers.
            float[] v = [.. words.Skip(1).Where(w => !char.IsLetter(w[0])).Select(w => float.Parse(w, CultureInfo.InvariantCulture))];
            float Number(int at, float otherwise = 0) => at < v.Length ? v[at] : otherwise;
            Add(words[0].TrimEnd('!'), words[0].EndsWith('!'), words.Length > 1 ? words[1] : "", Number);
        }
    }

    void Add(string name, bool isCut, string who, Func<int, float, float> number)
    {
        float x = number(0, 0), y = number(1, 0), third = number(2, 0), fourth = number(3, 0), fifth = number(4, 0);
        switch (name)
        {
            case "villain" or "girl": Person(name, x, y); break;
            case "box": Box(x, y, third, fourth, fifth); break;
            case "ball": Stone(x, y, 0, Round(0, 0, third)); break;
            case "peg": Bolt(x, y); break;
            case "ledge": Thing(props, "ledge" + Text($"{third * 100:0}"), x, y, Text($", turn: [0, 0, {fourth}]")); break;
            case "bridge": Bridge(x, y, third, Slab, 0.35f, isCut); break;
            case "hang": Hang(x, y, third, fourth, fifth, isCut); break;
            case "pillar":
                Box(x, y / 2, 0.8f, y, 0);
                if (isCut) Cut(x - 0.55f * third, y * 0.5f + 0.65f, x + 0.55f * third, y * 0.5f - 0.45f);
                break;
            case "trap":
                Thing(props, "spikes", x, 0);
                // The pegs stand far out, or the halves would lean on each other. It hurts nobody: what is below does.
                Bridge(x, y, 2, Trapdoor, 0.1f, isCut, layer: "Default");
                Person(who, x, y + Peg + Trapdoor);
                break;
            case "spikes" or "bomb": Thing(props, name, x, y); break;
            case "spring": Thing(props, name, x, y, Text($", turn: [0, 0, {third}]")); break;
            case "fan": Thing(props, name, x, y, third > 0 ? "" : ", turn: [0, 180, 0], set: {$root.LaserBeam3D.LaserBeam3DFan: {IsRight: false}}"); break;
            case "belt": Thing(props, name, x, y, third > 0 ? "" : ", set: {$carrier.LaserBeam3D.LaserBeam3DCSD: {isLeft: true}}"); break;
            case "fort": Thing(props, name, x, y, third > 0 ? "" : ", turn: [0, 180, 0]"); break;
            case "lift": Thing(props, name, x, third, Text($", set: {{$to: {{at: [{y - x}, 0, 0]}}}}")); break;
            case "wait": wait = x; break;
            case "cut": Cut(x, y, third, fourth); break;
            default: throw new FormatException("levels.map: there is no '" + name + "'");
        }
    }

    void Cut(float x1, float y1, float x2, float y2)
    {
        cuts.Add((wait, x1, y1, x2, y2));
        wait = 0;
    }

    void Person(string name, float x, float y) => Thing(people, name, x, y);
    void Bolt(float x, float y) => Thing(props, "peg", x, y);

    /// <param name="end">Of the slab beyond each peg.</param>
    void Bridge(float x, float y, float wide, float thick, float end, bool isCut, string layer = Hard)
    {
        foreach (int side in new[] { -1, 1 }) Bolt(x + side * (wide / 2 - end), y);
        float middle = y + Peg + thick / 2;
        Box(x, middle, wide, thick, 0, layer);
        if (isCut) Cut(x, middle + 0.5f, x, middle - 0.5f);
    }

    /// <summary>The bar above the pegs, the neck between them and the block below are one stone.</summary>
    void Hang(float x, float y, float wide, float high, float neck, bool isCut)
    {
        const float Half = 0.11f, Bar = 0.75f, Thick = 0.32f;
        foreach (int side in new[] { -1, 1 }) Bolt(x + side * 0.45f, y);
        float under = Peg, top = under - neck;
        (float, float)[] below = [(-wide / 2, top), (-wide / 2, top - high), (wide / 2, top - high), (wide / 2, top)];
        if (high == 0)
        {
            // A ball, open where the neck begins.
            float r = wide / 2, open = MathF.Asin(Half / r);
            below = [.. Enumerable.Range(0, 15).Select(i => MathF.PI / 2 + open + (MathF.Tau - 2 * open) * i / 14).Select(a => (r * MathF.Cos(a), top - r + r * MathF.Sin(a)))];
        }
        Stone(x, y, 0, [(-Bar, under + Thick), (-Bar, under), (-Half, under), (-Half, top), .. below, (Half, top), (Half, under), (Bar, under), (Bar, under + Thick)]);
        if (isCut) Cut(x - 0.4f, y + under - neck * 0.6f, x + 0.4f, y + under - neck * 0.6f);
    }

    static (float, float)[] Round(float x, float y, float radius) =>
        [.. Enumerable.Range(0, 16).Select(i => i * MathF.Tau / 16).Select(a => (x + radius * MathF.Cos(a), y + radius * MathF.Sin(a)))];

    /// <summary>With corners a little broken, each in its own way.</summary>
    void Box(float x, float y, float wide, float high, float degrees, string layer = Hard)
    {
        float a = wide / 2, b = high / 2, c = MathF.Min(0.07f, MathF.Min(a, b) / 3), d = c * 0.6f;
        Stone(x, y, degrees, [(-a + c, b), (-a, b - d), (-a, -b + d), (-a + d, -b), (a - c, -b), (a, -b + c), (a, b - c), (a - d, b)], layer);
    }

    void Stone(float x, float y, float degrees, (float x, float y)[] corners, string layer = Hard)
    {
        float twice = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            (float x, float y) p = corners[i], q = corners[(i + 1) % corners.Length];
            twice += p.x * q.y - q.x * p.y;
        }
        string points = string.Join(", ", corners.Select(p => Text($"[{p.x:0.####}, {p.y:0.####}]")));
        Thing(stones, "stone", x, y, Text($", turn: [0, 0, {degrees}], set: {{$root.Body2D: {{mass: {MathF.Abs(twice) * 2:0.###}}}, $wall: {{layer: {layer}}}, $wall.PolygonCollider2D: {{paths: [{{points: [{points}]}}]}}, $wall.MeshRenderer: {{materials: [{Folder}{look.wall}.mat]}}, $face.LaserBeam3D.StoneFace: {{edge: \"{look.edge}\", surface: \"{look.surface}\"}}}}"));
    }

    void Thing(StringBuilder into, string template, float x, float y, string more = "") =>
        into.Append(Text($"      - {{id: t{++count}, from: {Folder}{template}.prefab, at: [{x:0.####}, {y:0.####}, 0]{more}}}\n"));

    static string Text(FormattableString text) => FormattableString.Invariant(text);
}
