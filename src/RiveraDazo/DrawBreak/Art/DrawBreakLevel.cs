/*
 * Turns one race's lines of the map into a table row, a list of coloured shapes for the road's
 * mesh, and a prefab template. The constructor does the whole walk: Lay moves a cursor, z along
 * the way and y in height, and puts shapes into ground and scene objects into things. Flat road is
 * only remembered at first, and EndFlat lays it as one block when something interrupts it. Row,
 * Ground and Template then just read what was gathered.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// One race. Its first line has the speeds, the strength of joints, the ink, and where wheels and seat stand; "track" what lies
/// on the way; each "rival" a stroke of the rival's frame, as places along the way and above the ground.
/// </summary>
public sealed class DrawBreakLevel
{
    const string Folder = "riveradazo/drawbreak/";
    /// <summary>
    /// Middle is halfway between the lanes at 0 and -2.6; with Wide 5.6 the road reaches from -4.1
    /// to 1.5 across.
    /// </summary>
    const double Begin = -9, Middle = -1.3, Wide = 5.6, Lane = -2.6, Deep = 4, AfterFinish = 24;

    const double RulerWide = 800, PixelsPerMetre = 960 / 4.6, GuideBelow = 721, CameraUp = 2.2;

    /// <summary>
    /// Height in metres to pixels on the guide: 2.2 gives 721, and a metre less gives about 512.
    /// </summary>
    static double GuideAt(double y) => (y - CameraUp) * PixelsPerMetre + GuideBelow;

    readonly StringBuilder ground = new(), things = new();
    readonly Dictionary<string, double[]> numbers = new();
    readonly List<double[]> strokes = new();

    /// <summary>What lies on the way, and where.</summary>
    readonly List<(string name, double z)> signs = new();

    /// <summary>
    /// From flatFrom to z runs flat road at height y that is not laid yet, so EndFlat has to run
    /// before y changes or z jumps over a gap.
    /// </summary>
    double z = Begin, y, flatFrom = Begin;

    readonly DrawBreakLook look;

    public DrawBreakLevel(string[] lines, int number)
    {
        Number = number;
        look = DrawBreakLook.Of(number);
        foreach (string part in lines[0].Split(", "))
        {
            string[] words = part.Split(' ');
            // A word given twice keeps its last values. Only "balloon" may be missing; Row and
            // Template look up the others without a check and throw.
            numbers[words[0]] = Values(words);
        }
        foreach (string line in lines.Skip(1))
        {
            string[] words = line.Split(' ', 2);
            if (words[0] == "rival") strokes.Add(Values(line.Split(' ')));
            else foreach (string part in words[1].Split(", ")) Lay(part.Split(' '));
        }
        // Kept before the run-out is added, so that the finish stands 24 metres before the road's
        // end.
        double finish = z;
        signs.Add(("flag", z));
        z += AfterFinish;
        EndFlat();
        Add($"{{from: {Folder}finish.prefab, at: [0, {T(y)}, {T(finish)}]}}");
        foreach (string thing in look.Around(Begin, z, number)) Add(thing);
    }

    public int Number { get; }

    /// <summary>Of the rival's frame: places along the way and heights in turn.</summary>
    public IReadOnlyList<double[]> Strokes => strokes;

    static double[] Values(string[] words) => [.. words.Skip(1).Select(word => double.Parse(word, CultureInfo.InvariantCulture))];
    /// <summary>
    /// Four decimals and a point in every culture. A single number comes here and gets no brackets;
    /// several go to the overload below and become a list.
    /// </summary>
    internal static string T(double value) => Math.Round(value, 4).ToString(CultureInfo.InvariantCulture);
    internal static string T(params double[] values) => "[" + string.Join(", ", values.Select(T)) + "]";

    /// <summary>Level, top speeds, strength, ink.</summary>
    public string Row => string.Join(",", [Number, numbers["speed"][0], numbers["speed"][1], numbers["break"][0], numbers["ink"][0]]);

    public string Ground => ground.ToString();

    void Add(string thing) => things.Append("      - ").Append(thing).Append('\n');

    void Lay(string[] words)
    {
        double[] values = Values(words);
        // A jump is one thing.
        if (words[0] == "gap" && signs.Count > 0 && signs[^1].name == "ramp") signs.RemoveAt(signs.Count - 1);
        // The sign marks where the thing begins, as z has not moved yet. Flat road and steps down
        // get none.
        if (words[0] != "flat" && !(words[0] == "step" && values[0] < 0)) signs.Add((words[0], z));
        switch (words[0])
        {
            case "flat": z += values[0]; break;
            case "gap":
                EndFlat();
                Add($"{{from: {Folder}water.prefab, at: {T(Middle, y, z + values[0] / 2)}, scale: {T(1, 1, values[0])}}}");
                // Walls of earth close the hole at both sides; their tops stay 0.75 below the
                // road. No Ground collider is added here, so the road's own ones end at the gap.
                foreach (int side in new[] { -1, 1 }) Shape([Middle + side * (Wide / 2 - 0.15), y - 0.75 - Deep / 2, z + values[0] / 2], [0.3, Deep, values[0]], 0, look.Earth);
                flatFrom = z += values[0];
                break;
            case "step":
                // Asked before EndFlat, which sets flatFrom to z. A step down right behind a ramp
                // or gap has no flat road above it, and so no edge.
                bool hasEdge = values[0] > 0 || z > flatFrom;
                EndFlat();
                y += values[0];
                // The upper road's edge is painted, or from above both would look like one that is torn.
                if (hasEdge) Shape([Middle, Math.Max(y, y - values[0]) + 0.03, z + Math.Sign(values[0]) * 0.13], [Wide - 0.48, 0.06, 0.3], 0, look.Kerb);
                break;
            case "ramp":
                EndFlat();
                Ramp(values[0], values[1]);
                // Ramp has moved z and laid its own road; without this the next EndFlat would lay
                // a flat block through it.
                flatFrom = z;
                break;
            case "ball":
            case "wall":
            case "crates":
            case "coconuts":
                // One for each lane, so both carts meet the same thing. The cursor stays, and the
                // road goes on below.
                foreach (double lane in new[] { 0, Lane }) Add($"{{from: {Folder}{words[0]}.prefab, at: {T(lane, y, z)}}}");
                break;
            case "beam":
                Add($"{{from: {Folder}beam.prefab, at: {T(Middle, y + values[0], z)}}}");
                break;
            case "bumps":
                // A bar turned by 45 degrees, its centre 0.3 below the road, so that an edge about
                // 0.27 high sticks out. Each takes 3 metres of z, which EndFlat later lays as flat
                // road.
                for (int i = 0; i < values[0]; i++, z += 3) Solid([Middle, y - 0.3, z + 1.5], [Wide - 0.7, 0.8, 0.8], look.Kerb, -45);
                break;
            default: throw new FormatException("Nothing of a race is called '" + words[0] + "'");
        }
    }

    void EndFlat()
    {
        if (z > flatFrom) Block([Middle, y, (flatFrom + z) / 2], z - flatFrom, 0);
        flatFrom = z;
    }

    void Ramp(double length, double rise)
    {
        // The slope's length comes from Pythagoras, and the turn is negative because a positive
        // one tips the front down: length 4 and rise 3 give 5 metres at -36.87 degrees.
        Block([Middle, y + rise / 2, z + length / 2], Math.Sqrt(length * length + rise * rise), -Math.Atan2(rise, length) * 180 / Math.PI);
        // Its sides go straight down.
        ground.Append($"- {{shape: Wedge, round: 0, at: {T(Middle, y + rise / 2 - 0.2, z + length / 2)}, size: {T(Wide - 0.1, rise, length)}, color: \"{look.Earth}\"}}\n");
        Shape([Middle, y - 0.2 - Deep / 2, z + length / 2], [Wide - 0.1, Deep, length], 0, look.Earth);
        (z, y) = (z + length, y + rise);
    }

    /// <summary>A piece of road: grass on earth, a lane for each cart, and kerbs.</summary>
    /// <param name="top">The middle of its surface.</param>
    void Block(double[] top, double length, double turn)
    {
        Rotation tilt = Rotation.Euler((float)turn, 0, 0);
        Vector3 up = tilt * Vector3.up, ahead = tilt * Vector3.forward;
        // Goes from the surface down and along in the block's own tilted directions; x needs no
        // turning, as the tilt is around that axis.
        double[] at(double x, double below, double along = 0) => [x, top[1] - up.y * below + ahead.y * along, top[2] - up.z * below + ahead.z * along];
        Collider(at(Middle, Deep / 2), [Wide, Deep, length], turn);
        // No two faces lie in one plane, or they flicker into each other.
        if (turn == 0) Shape(at(Middle, Deep / 2 + 0.16), [Wide - 0.1, Deep - 0.32, length], turn, look.Earth);
        Shape(at(Middle, 0.16), [Wide, 0.32, length], turn, look.Grass);
        foreach (double lane in new[] { 0, Lane }) Shape(at(lane, 0.03), [1.8, 0.1, length + 0.02], turn, look.Road);
        // As many kerbs as come nearest to 1.2 metres each, stretched to fill the block: 6 metres
        // give 5, with centres from -2.4 to 2.4. A very short block still gets one.
        int kerbs = Math.Max(1, (int)Math.Round(length / 1.2));
        for (int i = 0; i < kerbs; i++)
            foreach (int side in new[] { -1, 1 })
                Shape(at(Middle + side * (Wide / 2 - 0.11), 0.02, length * ((i + 0.5) / kerbs - 0.5)), [0.26, 0.12, length / kerbs], turn, i % 2 == 0 ? "white" : look.Kerb);
    }

    void Solid(double[] at, double[] size, string color, double turn)
    {
        Collider(at, size, turn);
        Shape(at, size, turn, color);
    }

    /// <summary>
    /// Goes to the scene's objects, not to the mesh: what is driven on and what is seen are
    /// separate, and Solid adds both.
    /// </summary>
    void Collider(double[] at, double[] size, double turn) =>
        Add($"{{name: Ground, tag: tag1, at: {T(at)}, turn: [{T(turn)}, 0, 0], components: [{{type: BoxCollider, size: {T(size)}, friction: 0.8}}]}}");

    void Shape(double[] at, double[] size, double turn, string color) =>
        ground.Append($"- {{shape: Cube, at: {T(at)}, size: {T(size)}, turn: [{T(turn)}, 0, 0], color: \"{color}\"}}\n");

    public string Template(string mesh)
    {
        (double[] wheels, double[] seat) = (numbers["wheels"], numbers["seat"]);
        var text = new StringBuilder("from: " + Folder + "race.prefab\nname: Level\nset:\n");
        foreach (string cart in new[] { "player", "rival" })
        {
            foreach ((int i, string axle) in new[] { "back", "front" }.Index())
            {
                // The wheels' numbers are place and radius, first of the back axle, then of the
                // front. An axle as high as its radius lets the wheels touch height 0.
                double radius = wheels[i * 2 + 1];
                text.Append($"  ${cart}/{axle}: {{at: {T(0, radius, wheels[i * 2])}}}\n");
                foreach (string wheel in new[] { "left", "right" }) text.Append($"  ${cart}/{axle}/{wheel}: {{scale: {T(1, radius * 2, radius * 2)}}}\n");
            }
            text.Append($"  ${cart}/chair: {{at: {T(0, seat[1], seat[0])}}}\n");
            // Nothing for all carts may follow in this loop, as it ends here for a race without a
            // balloon.
            if (!numbers.TryGetValue("balloon", out double[] balloon)) continue;
            string owner = cart == "rival" ? ", set: {$root.DrawBreak.Axis: {carType: Enemy}}" : "";
            text.Append($"  ${cart}/other: {{at: {T(0.35, balloon[1], balloon[0])}, children: [{{from: {Folder}balloon.prefab{owner}}}]}}\n");
        }
        foreach (string side in new[] { "carl", "carr" })
        {
            text.Append($"  $rival/{side}:\n    children:\n");
            foreach (double[] stroke in strokes)
                for (int i = 2; i < stroke.Length; i += 2) text.Append(Piece(stroke[i - 2], stroke[i - 1], stroke[i], stroke[i + 1]));
        }
        // The guide's places are measured in pixels from below the wheels.
        text.Append($"  $screen/carp: {{at: {T(0, GuideAt(seat[1]))}}}\n");
        double low = GuideAt(wheels[3]), high = GuideAt(seat[1]);
        text.Append($"  $screen/lineguid: {{at: {T(0, (low + high) / 2)}, size: {T((wheels[2] - wheels[0]) * PixelsPerMetre, high - low)}}}\n");
        text.Append("  $screen/ruler:\n    children:\n");
        // The flag is the last sign, so its place is the ruler's full length: 0 lands at -400,
        // half the way at 0 and the finish at 400. Each name must also be a sprite's name in
        // DrawBreakSprites.
        foreach ((string name, double at) in signs)
            text.Append($"      - {{name: {name}, layer: UI, at: {T((at / signs[^1].z - 0.5) * RulerWide, 0)}, size: [92, 92], components: [{{type: Image, sprite: {Folder}sprites.png${name}, raycastTarget: false}}]}}\n");
        // Has to stay last but for the lessons, which continue the same list of children.
        text.Append($"  $track:\n    components: [{{type: MeshRenderer, mesh: {mesh}, materials: [art/white.mat]}}]\n    children:\n").Append(things);
        foreach ((string danger, string lesson) in new[] { ("coconuts", "rooflesson"), ("ball", "mastlesson") })
            if (signs.Exists(sign => sign.name == danger)) text.Append($"      - {{from: {Folder}{lesson}.prefab, at: {T(-0.5, seat[1], seat[0])}}}\n");
        return text.ToString();
    }

    /// <summary>
    /// The piece's length points up before it turns, so the angle is measured from upright: 3 along
    /// and 4 up give 36.87 degrees and a length of 5.
    /// </summary>
    static string Piece(double z, double y, double toZ, double toY) =>
        $"      - {{from: {Folder}rivalpiece.prefab, at: {T(0, y, z)}, turn: [{T(Math.Atan2(toZ - z, toY - y) * 180 / Math.PI)}, 0, 0], set: {{$root.DrawBreak.CarItem: {{length: {T(Math.Sqrt((toZ - z) * (toZ - z) + (toY - y) * (toY - y)))}}}}}}}\n";
}
