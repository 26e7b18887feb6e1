/*
 * Turns the map into one prefab for each level, and a root prefab that lists them for
 * LevelController. Make passes a level's lines to Read, which finds the pins and heights of its
 * bands, and then to Level, which writes them as rings. Read must go through the lines in order,
 * since Flat stacks a band on those read before it.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// The levels, from "levels.map": a line for each ring, the lowest first, with the two pins that hold it. Pins have a letter from left
/// to right and a number from top to bottom. A ring that lies askew says how high each end is, like "a4:3 g4:0".
/// </summary>
sealed class FlexyRingLevels : Generator
{
    internal const string Folder = "riveradazo/flexyring/";

    /// <summary>From pin to pin, and from one band to the next above.</summary>
    internal const float Apart = 0.32f, Layer = 0.03f;

    /// <summary>
    /// Level steps through these by threes. Three and ten share no factor, so ten rings in a row
    /// get ten colours.
    /// </summary>
    static readonly string[] colors = ["orange", "sky", "pink", "lime", "yellow", "violet", "red", "teal", "white", "green"];

    /// <summary>
    /// Heights count layers, not metres: Level multiplies them by Layer. The y of a pin is the z of
    /// the world.
    /// </summary>
    sealed record Band(Vector2 Head, Vector2 Tail, float HeadHigh, float TailHigh);

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        foreach ((int i, string[] lines) in levels.Index()) yield return File("levels/level" + (i + 1), Level(i + 1, Read(lines)));
        yield return File("prefab/levelcomponents/alllevelroot", $$"""
            from: {{Folder}}root.prefab
            set: {$levels.FlexyRing.LevelController: {TotleLevelNum: {{levels.Length}}, levelPrefabs: [{{string.Join(", ", levels.Select((_, i) => Folder + "levels/level" + (i + 1) + ".prefab"))}}]} }

            """);
    }

    static GeneratedFile File(string name, string text) => new(Folder + name + ".prefab", text);

    static List<Band> Read(string[] lines)
    {
        var bands = new List<Band>();
        foreach (string line in lines.Where(line => !line.StartsWith('#')))
        {
            // "a4:3 g4:0" gives four parts and "a4 g4" two, so the tail is the part at half the
            // length either way.
            string[] ends = line.Split(' ', ':');
            Vector2 head = Pin(ends[0]), tail = Pin(ends[ends.Length / 2]);
            bands.Add(ends.Length > 2
                ? new Band(head, tail, int.Parse(ends[1], CultureInfo.InvariantCulture), int.Parse(ends[3], CultureInfo.InvariantCulture))
                : Flat(bands, head, tail));
        }
        return bands;
    }

    /// <summary>
    /// The pin d6 is the origin, and a4 lies at (-0.96, 0.64).
    /// </summary>
    static Vector2 Pin(string name) => new((name[0] - 'd') * Apart, (6 - int.Parse(name[1..], CultureInfo.InvariantCulture)) * Apart);

    /// <summary>As low as the bands below it allow.</summary>
    static Band Flat(List<Band> below, Vector2 head, Vector2 tail)
    {
        // Tries 25 points along the new band against the nearest point of each lower one. The
        // limit of 0.28 is less than Apart, so parallel bands on neighbouring pins stay level.
        // Crossing a band with ends at 3 and 0 gives 4, one above its higher end.
        const int Steps = 24;
        float high = 0;
        foreach (Band other in below)
            for (int i = 0; i <= Steps; i++)
            {
                Vector2 point = Vector2.Lerp(head, tail, i / (float)Steps), way = other.Tail - other.Head;
                float share = Math.Clamp(Vector2.Dot(point - other.Head, way) / Vector2.Dot(way, way), 0, 1);
                if (Vector2.Distance(point, other.Head + way * share) < 0.28f) high = Math.Max(high, Math.Max(other.HeadHigh, other.TailHigh) + 1);
            }
        return new Band(head, tail, high, high);
    }

    static string Level(int number, List<Band> bands)
    {
        var text = new StringBuilder($$"""
            from: {{Folder}}level.prefab
            name: level{{number}}
            set:
              $rings:
                children:

            """);
        foreach ((int i, Band band) in bands.Index())
        {
            const float PinRadius = 0.035f;
            Vector2 middle = (band.Head + band.Tail) / 2, way = band.Head - band.Tail;
            float rise = (band.HeadHigh - band.TailHigh) * Layer, length = MathF.Sqrt(way.x * way.x + way.y * way.y + rise * rise);
            // The band reaches around both pins, hence two radii. Half of the slack goes to each
            // end, hence 50 and not 100. From a4 to g4, lying flat, the length is 1.92, which
            // leaves 0.164575 and gives about 4 percent.
            float percent = (FlexyRingBand.MaxLength - length - 2 * PinRadius) / FlexyRingBand.Travel * 50;
            if (percent < 0) throw new FormatException(Folder + "levels.map: ring " + (i + 1) + " of level " + number + " is too long");
            // Turns the ring's x axis towards the head, which the rest of the game relies on to
            // tell the ends apart.
            float turn = MathF.Atan2(-way.y, way.x) * 180 / MathF.PI, tilt = MathF.Asin(rise / length) * 180 / MathF.PI;
            text.Append(CultureInfo.InvariantCulture, $$"""
                      - name: Ring{{i + 1}}
                        at: [{{middle.x}}, {{(band.HeadHigh + band.TailHigh) / 2 * Layer}}, {{middle.y}}]
                        turn: [0, {{turn}}, {{tilt}}]
                        children: [{name: Band, layer: L13, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}band.mesh, materials: [art/{{colors[(i * 3 + number * 2) % colors.Length]}}.mat, {{Folder}}shadow.mat, {{Folder}}rim.mat], morphs: [{{percent}}, {{percent}}, 0]}, {type: MeshCollider}]}]

                """);
        }
        return text.ToString();
    }
}
