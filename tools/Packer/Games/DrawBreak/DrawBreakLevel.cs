/*
 * Turns the lines of one race into a table row, the shapes of its ground mesh and a prefab that
 * refers to that mesh. The constructor does the work: it reads the numbers of the first line, then
 * lays the track piece by piece with a cursor that moves along the way and up or down. Row, Ground
 * and Template only read what it left. The numbers are looked up by name there, so a missing one
 * throws only then.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Packer.Kit;

/// <summary>
/// One race. Its first line has the speeds, the strength of joints, the ink, and where wheels and seat stand; "track" what lies
/// on the way; each "rival" a stroke of the rival's frame, as places along the way and above the ground.
/// </summary>
public sealed class DrawBreakLevel
{
    const string Folder = "riveradazo/drawbreak/";
    const double Begin = -9, Middle = -1.3, Wide = 5.6, Deep = 5, AfterFinish = 16;

    readonly StringBuilder ground = new(), things = new();
    readonly Dictionary<string, double[]> numbers = new();
    readonly List<double[]> strokes = new();

    /// <summary>
    /// The cursor: z and y are where the next piece begins, flatFrom is where the level road that
    /// is not built yet starts. With "flat 20, gap 3" one block is built from -9 to 11, then z and
    /// flatFrom both stand at 14.
    /// </summary>
    double z = Begin, y, flatFrom = Begin;

    public DrawBreakLevel(string[] lines, int number)
    {
        Number = number;
        foreach (string part in lines[0].Split(", "))
        {
            string[] words = part.Split(' ');
            numbers[words[0]] = Values(words);
        }
        foreach (string line in lines.Skip(1))
        {
            string[] words = line.Split(' ', 2);
            if (words[0] == "rival") strokes.Add(Values(line.Split(' ')));
            else foreach (string part in words[1].Split(", ")) Lay(part.Split(' '));
        }
        double finish = z;
        // The road must run on behind the finish before EndFlat builds it; the finish itself keeps
        // the earlier z.
        z += AfterFinish;
        EndFlat();
        Add($"{{from: {Folder}finish.prefab, at: [0, {T(y)}, {T(finish)}]}}");
    }

    public int Number { get; }

    static double[] Values(string[] words) => [.. words.Skip(1).Select(word => double.Parse(word, CultureInfo.InvariantCulture))];
    static string T(double value) => Math.Round(value, 4).ToString(CultureInfo.InvariantCulture);
    static string T(params double[] values) => "[" + string.Join(", ", values.Select(T)) + "]";

    /// <summary>Level, top speeds, strength, ink.</summary>
    public string Row => string.Join(",", [Number, numbers["speed"][0], numbers["speed"][1], numbers["break"][0], numbers["ink"][0]]);

    public string Ground => ground.ToString();

    void Add(string thing) => things.Append("      - ").Append(thing).Append('\n');

    void Lay(string[] words)
    {
        double[] values = Values(words);
        switch (words[0])
        {
            // Only moves the cursor: flats and bumps in a row become one block, which the next
            // EndFlat builds.
            case "flat": z += values[0]; break;
            case "gap":
                EndFlat();
                flatFrom = z += values[0];
                break;
            case "step":
                // Comes before y changes, or the road up to here would be built at the new height.
                EndFlat();
                y += values[0];
                break;
            case "ramp":
                EndFlat();
                Ramp(values[0], values[1]);
                flatFrom = z;
                break;
            case "bumps":
                // A bar of 0.8 by 0.8 on its edge has a half diagonal of 0.57, so with its middle
                // 0.3 deep it stands out by about 0.27. The road goes on beneath.
                for (int i = 0; i < values[0]; i++, z += 3) Solid([Middle, y - 0.3, z + 1.5], [Wide - 0.3, 0.8, 0.8], "orange", -45);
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
        // A length of 4 and a rise of 3 give a block 5 long, turned by -36.9 degrees; minus,
        // because a positive turn about x lowers the far end.
        Block([Middle, y + rise / 2, z + length / 2], Math.Sqrt(length * length + rise * rise), -Math.Atan2(rise, length) * 180 / Math.PI);
        (z, y) = (z + length, y + rise);
    }

    /// <summary>A piece of road: grass on earth.</summary>
    /// <param name="top">The middle of its surface.</param>
    void Block(double[] top, double length, double turn)
    {
        var up = Rotation.Euler((float)turn, 0, 0) * Vector3.up;
        // Depth is measured at right angles to the surface, so that the top stays in place on a
        // ramp too.
        double[] below(double depth) => [top[0], top[1] - up.y * depth, top[2] - up.z * depth];
        Collider(below(Deep / 2), [Wide, Deep, length], turn);
        // Earth lies from 0.2 to 5 deep and grass from 0 to 0.3; the overlap leaves no slit
        // between them.
        Shape(below(Deep / 2 + 0.1), [Wide - 0.1, Deep - 0.2, length], turn, "brown-light");
        Shape(below(0.15), [Wide, 0.3, length], turn, "lime");
    }

    void Solid(double[] at, double[] size, string color, double turn)
    {
        Collider(at, size, turn);
        Shape(at, size, turn, color);
    }

    void Collider(double[] at, double[] size, double turn) =>
        Add($"{{name: Ground, tag: tag1, at: {T(at)}, turn: [{T(turn)}, 0, 0], components: [{{type: BoxCollider, size: {T(size)}, friction: 0.8}}]}}");

    void Shape(double[] at, double[] size, double turn, string color) =>
        ground.Append($"- {{shape: Cube, at: {T(at)}, size: {T(size)}, turn: [{T(turn)}, 0, 0], color: {color}}}\n");

    public string Template(string mesh)
    {
        (double apart, double radius, double seat) = (numbers["wheels"][0], numbers["wheels"][1], numbers["seat"][0]);
        var text = new StringBuilder("from: " + Folder + "race.prefab\nname: Level\nset:\n");
        foreach (string cart in new[] { "player", "rival" })
        {
            foreach ((string axle, int side) in new[] { ("back", -1), ("front", 1) })
            {
                text.Append($"  ${cart}/{axle}: {{at: {T(0, radius, apart * side)}}}\n");
                foreach (string wheel in new[] { "left", "right" }) text.Append($"  ${cart}/{axle}/{wheel}: {{scale: {T(1, radius * 2, radius * 2)}}}\n");
            }
            text.Append($"  ${cart}/chair: {{at: {T(0, seat, 0)}}}\n");
        }
        foreach (string side in new[] { "carl", "carr" })
        {
            text.Append($"  $rival/{side}:\n    children:\n");
            // Both sides of the rival get the same strokes. Six numbers are three points and give
            // two pieces; a single point gives none.
            foreach (double[] stroke in strokes)
                for (int i = 2; i < stroke.Length; i += 2) text.Append(Piece(stroke[i - 2], stroke[i - 1], stroke[i], stroke[i + 1]));
        }
        text.Append($"  $track:\n    components: [{{type: MeshRenderer, mesh: {mesh}, materials: [art/white.mat]}}]\n    children:\n").Append(things);
        return text.ToString();
    }

    /// <summary>
    /// The angle counts from upright towards the way: straight up is 0, level forwards 90. A piece
    /// that goes 3 along and 4 up is turned by 36.9 and is 5 long.
    /// </summary>
    static string Piece(double z, double y, double toZ, double toY) =>
        $"      - {{from: {Folder}rivalpiece.prefab, at: {T(0, y, z)}, turn: [{T(Math.Atan2(toZ - z, toY - y) * 180 / Math.PI)}, 0, 0], set: {{$root.DrawBreak.CarItem: {{length: {T(Math.Sqrt((toZ - z) * (toZ - z) + (toY - y) * (toY - y)))}}}}}}}\n";
}
