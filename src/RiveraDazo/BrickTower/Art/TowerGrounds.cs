/*
 * Turns the level map into a floor mesh and a prefab of fences, obstacles and starts for each
 * level, then into one table and one prefab that gathers the grounds. Make walks the levels in the
 * order of the map, which gives them their numbers. Read parses each into a Level that Ground and
 * Floor both use, so colliders and pictures share their places. The table and the names fill up
 * during the walk, so their two files have to come last.
 */
using System.Globalization;
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The grounds of "levels.map" and the level table. A level begins with "greed 3 health 20 land meadow": how many bricks a rival wastes
/// between two that he keeps, what he bears, and how it looks. Then come "start x z", the player's first; "hedge x z length turn";
/// "rock x z size"; "hoard x z bricks". All in metres, seen from above, z is up.
/// </summary>
sealed class TowerGrounds : Generator
{
    const string Folder = "riveradazo/bricktower/";

    /// <summary>A level finds its ground by the number of its characters, and by its own number's rest.</summary>
    const int Groups = 5, Variants = 5;

    /// <summary>Up to this level everybody starts nearer to the middle than the ground says.</summary>
    const int LastNearLevel = 8;

    /// <summary>From the farthest start to the fence.</summary>
    const float Beyond = 2.1f;
    /// <summary>
    /// Boxes in the ring, so each stands for 10 degrees.
    /// </summary>
    const int Fences = 36;

    /// <summary>Grass, its pattern, the earth below, hedges and rocks.</summary>
    static readonly Dictionary<string, string[]> lands = new()
    {
        ["meadow"] = ["#a9e07c", "#b7e98c", "#c98f55", "#4fae58", "#d9d4c8"],
        ["beach"] = ["#ffe3a6", "#ffecbd", "#dba25c", "#49b39a", "#e9b98a"],
        ["lilac"] = ["#cdbdf6", "#d9ccfa", "#9479cf", "#7f62d6", "#f0e9ff"],
        ["snow"] = ["#eaf4fb", "#f6fbff", "#9db9cf", "#5c93bd", "#bcd3e3"],
        ["rose"] = ["#ffc9c4", "#ffd6d1", "#dd8489", "#e0607c", "#fff1ec"],
    };

    sealed class Level
    {
        public int greed, health;
        public string land;
        public readonly List<(float x, float z)> starts = [];
        public readonly List<(string kind, float[] numbers)> things = [];
        /// <summary>
        /// Distance of the farthest start from the middle. It needs at least one start, since Max
        /// throws on an empty list. A farthest start at 3 4 gives 5, and so a fence at 7.1.
        /// </summary>
        public float reach => starts.Max(s => MathF.Sqrt(s.x * s.x + s.z * s.z));
        public float fence => reach + Beyond;
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make()
    {
        var table = new StringBuilder("LevelNum,CharacterCount,EnemyBrickGetInterval,EnemyMaxHealth\r\n");
        var names = new string[Groups, Variants];
        // The number is the place in the map plus one, so a level put in between renumbers those
        // after it, which changes their variants, their file names and the seeds of their floors.
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            Level level = Read(rows);
            int number = i + 1, count = level.starts.Count;
            table.Append(Invariant($"{number},{count},{level.greed},{level.health}\r\n"));
            // Two to six characters fit the five groups; any other count is outside the array and
            // throws. Level 7 with three characters lands in group 1, variant 2.
            string name = names[count - 2, number % Variants];
            // One place can hold one ground only. Levels 3 and 8 with four characters each would
            // both want group 2, variant 3, and the second would push out the first unnoticed.
            if (name is not null) throw new FormatException(Invariant($"level {number} has the ground of {name}: both have {count} characters, and their numbers end alike"));
            names[count - 2, number % Variants] = name = "ground" + number;
            yield return File("grounds/" + name + ".mesh", Floor(level, number));
            yield return File("grounds/" + name + ".prefab", Ground(level, number, name));
        }
        yield return File("data/levelinfomations.csv", table.ToString());
        yield return File("grounds/all.prefab", All(names));
    }

    static Level Read(string[] rows)
    {
        // The values are taken by position, words 1, 3 and 5, and the names between them are not
        // checked. Words are parted by single spaces, so a doubled space shifts them.
        string[] head = rows[0].Split(' ');
        var level = new Level { greed = int.Parse(head[1]), health = int.Parse(head[3]), land = head[5] };
        if (!lands.ContainsKey(level.land)) throw new FormatException("'" + level.land + "' is no land; there are: " + string.Join(", ", lands.Keys));
        foreach (string row in rows[1..])
        {
            string[] words = row.Split(' ');
            // The invariant culture reads 1.5 alike on any machine. How many numbers a row has is
            // not checked here; a hedge with three of them fails later, when Ground asks for the
            // fourth.
            float[] numbers = [.. words[1..].Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
            if (words[0] == "start") level.starts.Add((numbers[0], numbers[1]));
            else if (words[0] is "hedge" or "rock" or "hoard") level.things.Add((words[0], numbers));
            else throw new FormatException("'" + words[0] + "' is no thing of a ground; there are: start, hedge, rock, hoard");
        }
        return level;
    }

    static string All(string[,] names)
    {
        var text = new StringBuilder("name: Grounds\nchildren:\n");
        for (int group = 0; group < Groups; group++)
        {
            // The first group is For2, because names holds the grounds for two characters at index
            // 0. Within a group the child's index is the level's number modulo 5, so level 5 comes
            // first.
            text.Append(Invariant($"  - name: For{group + 2}\n    children:\n"));
            // A place that no level uses keeps the others at their numbers.
            for (int variant = 0; variant < Variants; variant++)
                text.Append(names[group, variant] is { } name ? $"      - {{from: {Folder}grounds/{name}.prefab, active: false}}\n" : "      - {name: none, active: false}\n");
        }
        return text.ToString();
    }

    static string Ground(Level level, int number, string name)
    {
        var text = new StringBuilder();
        // Taking a FormattableString leaves the formatting to Invariant. A culture with decimal
        // commas would otherwise break the number lists in the text.
        void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');
        Line($"name: {name}");
        Line($"children:");
        Line($"  - name: floor");
        Line($"    components: [{{type: MeshRenderer, mesh: {Folder}grounds/{name}.mesh, materials: [art/white.mat]}}]");
        Line($"    children:");
        for (int i = 0; i < Fences; i++)
        {
            // A box is as wide as its share of the circle plus 0.3, so that neighbours overlap and
            // leave no gap. With the fence at 7.1 that is 1.24 + 0.3 = 1.54. Its centre lies half
            // its depth farther out, which puts the inner face on the fence line.
            float angle = i * 360f / Fences, wide = 2 * MathF.PI * level.fence / Fences + 0.3f;
            Line($"      - {{name: fence, layer: L13, at: [{MathF.Sin(angle * MathF.PI / 180) * (level.fence + 0.5f)}, 0.5, {MathF.Cos(angle * MathF.PI / 180) * (level.fence + 0.5f)}], turn: [0, {angle}, 0], components: [{{type: BoxCollider, size: [{wide}, 2, 1], friction: 0}}]}}");
        }
        // The numbers follow the map's row: x, z, then length and turn of a hedge, size of a rock
        // or bricks of a hoard. The indentation makes these things children of the floor, like the
        // fences, while the starts below are children of the ground itself.
        foreach ((string kind, float[] n) in level.things)
        {
            // Place, length and turn are those that Floor draws the hedge with; change both
            // together, or the player bumps into something he cannot see.
            if (kind == "hedge") Line($"      - {{name: hedge, layer: L13, at: [{n[0]}, 0.5, {n[1]}], turn: [0, {n[3]}, 0], components: [{{type: BoxCollider, size: [{n[2]}, 1.6, 0.8], friction: 0}}, {{type: BrickTower.Thicket}}]}}");
            else if (kind == "rock") Line($"      - {{name: rock, layer: L13, at: [{n[0]}, 0.5, {n[1]}], components: [{{type: CapsuleCollider, radius: {n[2] * 0.45f}, height: 3, friction: 0}}, {{type: BoxCollider, enabled: false, size: [{n[2] * 0.8f}, 1.6, {n[2] * 0.8f}]}}, {{type: BrickTower.Thicket}}]}}");
            else Line($"      - {{name: hoard, at: [{n[0]}, 0, {n[1]}], components: [{{type: BrickTower.BrickHoard, count: {n[2]}}}]}}");
        }
        // Early starts are written farther out by this share. With four characters it is 0.75, so
        // a start at 6 is written as 8, and 8 times 0.75 is 6 again. The fence still follows the
        // undivided 6. Make has already failed for fewer than two starts, so the share is not
        // zero, and the cast keeps the division from being a whole-number one.
        float share = number <= LastNearLevel ? (level.starts.Count - 1) / (float)level.starts.Count : 1;
        foreach ((float x, float z) in level.starts) Line($"  - {{name: start, at: [{x / share}, 0, {z / share}]}}");
        return text.ToString();
    }

    /// <summary>An island, its top a little below the bricks.</summary>
    static string Floor(Level level, int number)
    {
        const float top = -0.06f;
        var text = new StringBuilder();
        // Seeded with the level's number, so a level gets the same floor on each run. The draws
        // are taken in turn, so one more in an early loop changes what comes after it.
        var random = new Random(number);
        string[] colors = lands[level.land];
        void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');
        // The diameter of the island, which ends 0.3 beyond the fence.
        float wide = 2 * level.fence + 0.6f;
        // The centre is half the height below top, so the surface lies at top exactly. The earth's
        // upper face is at top - 0.4, inside this slab, which closes the seam.
        Line($"- {{shape: RoundedCylinder, size: [{wide}, 0.5, {wide}], round: 0.15, count: 48, at: [0, {top - 0.25f}, 0], color: \"{colors[0]}\"}}");
        Line($"- {{shape: RoundedCylinder, size: [{wide - 0.5f}, 1.6, {wide - 0.5f}], round: 0.4, count: 48, at: [0, {top - 1.2f}, 0], color: \"{colors[2]}\"}}");
        // One patch for each 9 square metres of the surrounding square: a width of 14.8 gives 24.
        for (int i = 0; i < (int)(wide * wide / 9); i++)
        {
            // The square root spreads the patches evenly over the area; without it they would
            // crowd in the middle. The largest is 2.6 wide, so from fence - 1 it just reaches the
            // island's edge.
            float away = MathF.Sqrt(random.NextSingle()) * (level.fence - 1), angle = random.NextSingle() * MathF.Tau, size = 0.8f + random.NextSingle() * 1.8f;
            Line($"- {{shape: Cylinder, size: [{size}, 0.02, {size * 0.8f}], count: 14, at: [{MathF.Sin(angle) * away}, {top}, {MathF.Cos(angle) * away}], color: \"{colors[1]}\"}}");
        }
        // One bush for about 0.72 metres of fence: at 7.1 the circle is 44.6 long and gets 61. The
        // sizes alternate between small and large ones, with a little chance added.
        int bushes = (int)(level.fence * MathF.Tau / 0.72f);
        for (int i = 0; i < bushes; i++)
        {
            float angle = i * MathF.Tau / bushes, size = 0.62f + 0.2f * (i % 2) + random.NextSingle() * 0.12f;
            Line($"- {{shape: Sphere, size: [{size * 1.2f}, {size}, {size}], at: [{MathF.Sin(angle) * (level.fence + 0.22f)}, 0.1, {MathF.Cos(angle) * (level.fence + 0.22f)}], turn: [0, {angle * 180 / MathF.PI}, 0], color: \"{colors[3]}\"}}");
        }
        // Islets in the sea around it.
        for (int i = 0; i < 13; i++)
        {
            // Each islet strays by at most half of its thirteenth of the circle, so they keep
            // their order. Even the widest, at the nearest distance, stays about a metre outside
            // the fence and clear of the island.
            float angle = (i + random.NextSingle() * 0.5f) * MathF.Tau / 13, away = level.fence + 3.2f + random.NextSingle() * 4, size = 1.6f + random.NextSingle() * 1.7f;
            (float x, float z) = (MathF.Sin(angle) * away, MathF.Cos(angle) * away);
            Line($"- {{shape: Sphere, size: [{size * 1.3f}, 0.5, {size}], at: [{x}, -1.6, {z}], color: \"#ffe9b8\"}}");
            Line($"- {{shape: Sphere, size: [{size * 0.9f}, 0.8, {size * 0.7f}], at: [{x}, -1.55, {z}], color: \"{colors[1]}\"}}");
            // Islets 2, 5, 8 and 11 carry a rock, the other nine a trunk with a crown.
            if (i % 3 == 2) Line($"- {{shape: Rock, size: [{size * 0.4f}, {size * 0.5f}, {size * 0.4f}], at: [{x}, -1.1, {z}], color: \"{colors[4]}\"}}");
            else
            {
                Line($"- {{shape: Cylinder, size: [0.16, 1, 0.16], at: [{x}, -0.8, {z}], color: brown}}");
                Line($"- {{shape: Sphere, size: [{size * 0.45f}, {size * 0.42f}, {size * 0.45f}], at: [{x}, -0.2, {z}], color: \"{colors[3]}\"}}");
            }
        }
        foreach ((string kind, float[] n) in level.things)
        {
            if (kind == "rock")
            {
                Line($"- {{shape: Rock, size: [{n[2]}, {n[2] * 0.9f}, {n[2]}], at: [{n[0]}, {n[2] * 0.3f}, {n[1]}], color: \"{colors[4]}\"}}");
                Line($"- {{shape: Rock, size: [{n[2] * 0.5f}, {n[2] * 0.4f}, {n[2] * 0.5f}], at: [{n[0] + n[2] * 0.4f}, {n[2] * 0.1f}, {n[1] - n[2] * 0.35f}], turn: [0, 70, 0], color: \"{colors[4]}\"}}");
            }
            else if (kind == "hoard") Line($"- {{shape: Cylinder, size: [1.7, 0.03, 1.7], count: 24, at: [{n[0]}, {top + 0.01f}, {n[1]}], color: \"#fff3c4\"}}");
            else
            {
                (float sin, float cos) = MathF.SinCos(n[3] * MathF.PI / 180);
                // The solid core of the hedge. The spheres below only roughen its top.
                Line($"- {{shape: RoundedBox, size: [{n[2]}, 0.9, 0.8], round: 0.3, at: [{n[0]}, 0.35, {n[1]}], turn: [0, {n[3]}, 0], color: \"{colors[3]}\"}}");
                // Walks along the turned hedge, whose direction is (cos, -sin) on the ground. A
                // length of 3 gives spheres at -1.15, -0.55, 0.05 and 0.65; the next, 1.25, is
                // past the limit of 1.2.
                for (float along = -n[2] / 2 + 0.35f; along <= n[2] / 2 - 0.3f; along += 0.6f)
                    Line($"- {{shape: Sphere, size: [0.8, 0.7, 0.86], at: [{n[0] + cos * along}, {0.66f + random.NextSingle() * 0.12f}, {n[1] - sin * along}], color: \"{colors[3]}\"}}");
            }
        }
        return text.ToString();
    }
}
