/*
 * Turns drawn maps into text files: a mesh for each part of a road and a prefab for each level.
 * Make builds a Level, which splits the rows at the walls, lets Prove refuse a broken map, and
 * then yields what Road and Template write. Road draws what is seen; Template and its helpers
 * place colliders, roles, walls and clouds. Both take positions from the same Level, which keeps
 * meshes and colliders together. Random numbers are seeded by cell or level number, so the same
 * map gives the same text.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The roads, from "levels.map", the far end on top: "." road, "P" start, "1" to "9" so many swords, "*" sixteen, "h" and "r" three hammers
/// and three rulers, "e" a hunter with empty hands, "E" one with a sword, "G" the goal, "B" the boss. A row with "=" is a wall,
/// and ends a part. The last one of a road to a boss is his gate.
/// </summary>
sealed class WeaponStormLevels : Generator
{
    const string Folder = "riveradazo/weaponstorm/", Space = "WeaponStormEnter.";

    /// <summary>Metres of a cell.</summary>
    const float Cell = 1.5f;

    /// <summary>Metres of broken stones along the edge. They carry him, too: who steps on them still can turn back.</summary>
    const float Rim = 0.45f;

    /// <summary>Where the clouds are.</summary>
    const float Deep = -8;

    /// <summary>Of plates and of the stones that break off them, for six levels each.</summary>
    static readonly (string plate, string other, string stone)[] looks =
        [("#f6e3bf", "#efd5a6", "#d9b27c"), ("#dff3e4", "#c6e7d5", "#93c4af"), ("#ebe3fb", "#d8ccf5", "#b3a1dd"), ("#ffe0d6", "#f9cabd", "#e0a193")];

    public override IEnumerable<GeneratedFile> Make()
    {
        // Prove runs before the first yield of a level, so a broken map throws before any of its
        // files come out. The mesh name, level and part both from 1, must match the one that Part
        // writes. Looks change every six levels: i = 6 takes the second, and i = 24 the first
        // again.
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            var level = new Level(rows);
            level.Prove(i + 1);
            int number = 0;
            foreach ((int from, int to) in level.parts) yield return File($"roads/{i + 1}_{++number}.mesh", Road(level, from, to, looks[i / 6 % looks.Length]));
            yield return File($"prefab/prefab/level/level{i + 1}.prefab", Template(level, i + 1));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Rows count from the top, so in a part near is the larger number and far the smaller, and
    /// both belong to it.
    /// </summary>
    sealed class Level
    {
        public readonly string[] rows;
        public readonly bool hasBoss;
        public readonly int wide;

        /// <summary>The nearest and the farthest row of each part, counted from the top.</summary>
        public readonly List<(int near, int far)> parts = [];

        /// <summary>
        /// The last drawn row ends up there three times, with all its signs. A "P" in it would
        /// count as three starts, and Prove would refuse the level.
        /// </summary>
        public Level(string[] drawn)
        {
            // More road behind the start: one may step back, and it fills the picture.
            rows = [.. drawn, drawn[^1], drawn[^1]];
            hasBoss = rows.Any(r => r.Contains('B'));
            wide = rows.Max(r => r.Length);
            int near = rows.Length - 1;
            // Walls from the start towards the far end; a wall is the last row of the part it
            // closes. With 10 rows and walls in rows 6 and 2, the parts are (9, 6), (5, 2) and (1,
            // 0); with a boss they are (9, 6) and (5, 0).
            int[] walls = [.. Enumerable.Range(0, rows.Length).Where(IsWall).Reverse()];
            // The boss's gate parts nothing: he belongs to the part before it.
            foreach (int wall in hasBoss ? walls.SkipLast(1) : walls)
            {
                parts.Add((near, wall));
                near = wall - 1;
            }
            parts.Add((near, 0));
        }

        public bool IsWall(int y) => rows[y].Contains('=');
        /// <summary>
        /// Outside the map, or past the end of a short row, this gives a space, which means no
        /// road. So rows may differ in length, and neighbours can be asked for without a check.
        /// </summary>
        public char At(int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < rows[y].Length ? rows[y][x] : ' ';
        public bool IsRoad(int x, int y) => At(x, y) != ' ';
        /// <summary>
        /// Centres the road on 0: with 5 columns, column 0 lies at -3, column 2 at 0 and column 4
        /// at 3. It takes fractions, for the middles of rectangles and for bunches.
        /// </summary>
        public float X(float x) => (x - (wide - 1) / 2f) * Cell;
        /// <summary>
        /// Turns the direction round: the bottom row lies at 0, and z grows towards the far end.
        /// </summary>
        public float Z(float y) => (rows.Length - 1 - y) * Cell;
        /// <summary>
        /// Formats with a decimal point whatever the culture, so callers may put the result into a
        /// plain interpolated string.
        /// </summary>
        public string Place(float x, float y) => Invariant($"[{X(x)}, 0, {Z(y)}]");
        public IEnumerable<(int x, int y)> All(int near, int far, string signs) => from y in Enumerable.Range(far, near - far + 1) from x in Enumerable.Range(0, wide) where signs.Contains(At(x, y)) select (x, y);

        public void Prove(int number)
        {
            string all = string.Concat(rows);
            if (all.Count(c => c == 'P') != 1 || all.Count(c => c is 'G' or 'B') != 1) throw new FormatException($"level {number} needs one start, and one goal or boss");
            foreach ((int near, int far) in parts.SkipLast(1))
                if (!All(near, far, "eE").Any()) throw new FormatException($"level {number} has a part without a hunter: its wall would never sink");
            // The gate parts nothing, so two parts with a boss take at least two rows of wall.
            if (hasBoss && (parts.Count < 2 || All(parts[^1].near, parts[^1].far, "eE").Any())) throw new FormatException($"level {number} needs a last part with the boss alone");
        }
    }

    /// <summary>Plates on dark ground, broken stones where the road ends, and rock below.</summary>
    static string Road(Level level, int near, int far, (string plate, string other, string stone) look)
    {
        // The slice begins at far, so a row y found in it is row far + y of the level.
        string[] rows = level.rows[far..(near + 1)];
        var text = new StringBuilder();
        void Box(string shape, float x, float y, float z, float wide, float high, float deep, string color, string more = "") =>
            text.Append(Invariant($"- {{shape: {shape}, size: [{wide}, {high}, {deep}], at: [{x}, {y}, {z}], color: \"{color}\"{more}}}\n"));
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c != ' '))
        {
            float middle = level.X(x + (wide - 1) / 2f), along = level.Z(far + y + (deep - 1) / 2f);
            // The ground's top, at -0.04, lies inside the plates, which reach from -0.08 to 0, so
            // it shows in the gaps of 0.07 between them. The rock's top, at -0.4, reaches into the
            // ground in the same way.
            Box("Cube", middle, -0.29f, along, wide * Cell, 0.5f, deep * Cell, "#b98f63");
            Box("RoundedBox", middle, -1.3f, along, wide * Cell * 0.86f, 1.8f, deep * Cell * 0.94f, "#8a6f9e", ", round: 0.4");
        }
        // A new sign must be added here, too: any sign but a space already gets ground and a
        // collider, but only these get a plate and stones.
        foreach ((int x, int y) in level.All(near, far, ".PeEGBhr=*123456789"))
        {
            float at = level.X(x), z = level.Z(y);
            Box("Cube", at, -0.04f, z, Cell - 0.07f, 0.08f, Cell - 0.07f, (x + y) % 2 == 0 ? look.plate : look.other);
            // With a seed for each cell, a change elsewhere on the map leaves its stones alone,
            // unless it opens or closes one of its sides.
            var random = new Random(x * 100 + y);
            // Three stones for each open side, at -0.5, 0 and 0.5 along it. IsRoad asks the whole
            // level, so no stones lie where two parts meet. dy is negated because rows count down
            // while z grows up.
            foreach ((int dx, int dy) in new[] { (-1, 0), (1, 0), (0, -1), (0, 1) })
                if (!level.IsRoad(x + dx, y + dy))
                    for (int i = -1; i <= 1; i++) Stone(random, at, z, dx, -dy, i * Cell / 3);
            // A corner gets a stone only if the road is missing on both sides that meet there.
            foreach ((int dx, int dy) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                if (!level.IsRoad(x + dx, y) && !level.IsRoad(x, y + dy)) Stone(random, at + dx * Cell / 2, z - dy * Cell / 2, 0, 0, 0);
        }
        return text.ToString();

        // It lies a little lower than the plates, askew, and juts out as far as it likes.
        void Stone(Random random, float x, float z, int dx, int dz, float along)
        {
            float Some(float from, float to) => from + (to - from) * random.NextSingle();
            // Some are gone already: nobody takes such an edge for a fence.
            if (random.Next(3) == 0) return;
            // The inner edge always lies 0.69 from the middle of the cell, just under the plate,
            // which ends at 0.715. A jut of 0.5 puts the stone's middle at 0.94 and its outer edge
            // at 1.19. A corner stone has no direction and stays where it is put.
            float jut = Some(0.4f, 0.66f), away = dx == 0 && dz == 0 ? 0 : Cell / 2 + jut / 2 - 0.06f, side = Cell / 3 - Some(0.03f, 0.12f);
            Box("Cube", x + dx * away + dz * along, Some(-0.24f, -0.17f), z + dz * away + dx * along, dx != 0 ? jut : side, 0.3f, dz != 0 ? jut : side, random.Next(2) == 0 ? look.plate : look.stone,
                Invariant($", turn: [{Some(4, 20) * dz}, {Some(-24, 24)}, {Some(4, 20) * -dx}]"));
        }
    }

    static string Template(Level level, int number)
    {
        (int x, int y) start = level.All(level.rows.Length - 1, 0, "P").First();
        // With two dollar signs only double braces insert a value; single ones go into the text as
        // they are.
        var text = new StringBuilder($$"""
            name: Level{{number}}
            active: false
            components: [{type: NavigationSurface, layers: [Water], radius: 0.35, height: 1.5, buildOnStart: true}]
            children:
              - name: RoadRoot
                children:
                  - {name: Spawn, children: [{name: PlayerBirthPos, at: {{level.Place(start.x, start.y)}}}]}

            """);
        // The parts must follow at once: their indentation makes them children of RoadRoot, which
        // the text above leaves open.
        foreach ((int i, (int near, int far)) in level.parts.Index()) Part(text, level, number, i + 1, near, far);
        text.Append("  - name: WallRoot\n    children:\n");
        // From near to far, like the parts, so the first wall closes the first part. A boss's gate
        // is written as well, as the last.
        for (int y = level.rows.Length - 1; y >= 0; y--)
            if (level.IsWall(y)) Wall(text, level, y);
        foreach ((int x, int y) in level.All(level.rows.Length - 1, 0, "G")) text.Append($"  - {{from: {Folder}goal.prefab, at: {level.Place(x, y)}}}\n");
        Clouds(text, level, number);
        return text.ToString();
    }

    static void Part(StringBuilder text, Level level, int number, int part, int near, int far)
    {
        // The layer must stay the one that the NavigationSurface in Template names.
        text.Append($"      - name: Part{part}\n        children:\n          - name: road\n            layer: Water\n            components:\n");
        text.Append($"              - {{type: MeshRenderer, mesh: {Folder}roads/{number}_{part}.mesh, materials: [art/white.mat]}}\n");
        // The top lies at 0, level with the plates. Rim widens the box on all four sides, so boxes
        // that touch overlap by 0.9.
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(level.rows[far..(near + 1)], c => c != ' '))
            text.Append(Invariant($"              - {{type: BoxCollider, size: [{wide * Cell + 2 * Rim}, 0.6, {deep * Cell + 2 * Rim}], center: [{level.X(x + (wide - 1) / 2f)}, -0.3, {level.Z(far + y + (deep - 1) / 2f)}]}}\n"));
        text.Append("          - name: things\n            children:\n");
        // Hunters with a sword go into posList as mere places; those without are children of their
        // own, because each must set IsHodeWeapon to false.
        Holder(text, "enemy", "Enemy", level.All(near, far, "E").Select(at => level.Place(at.x, at.y)),
            level.All(near, far, "e").Select(at => $"{{from: {Folder}enemy.prefab, at: {level.Place(at.x, at.y)}, set: {{$root.{Space}HoldWeaponProxy: {{IsHodeWeapon: false}}}}}}"));
        // A digit gives one ring of that many swords. "*" gives two rings, 6 at 0.3 cells and 10
        // at 0.46, which makes sixteen.
        Holder(text, "sword", "Weapon", level.All(near, far, "*123456789").SelectMany(at => level.At(at.x, at.y) is var sign and not '*' ? Bunch(level, at, sign - '0') : [.. Bunch(level, at, 6), .. Bunch(level, at, 10, 0.46f)]),
            level.All(near, far, "hr").SelectMany(at => Bunch(level, at, 3).Select(place => $"{{from: {Folder}{(level.At(at.x, at.y) == 'h' ? "hammer" : "ruler")}.prefab, at: {place}}}")));
        if (level.hasBoss && part == level.parts.Count) Holder(text, "Boss", "Boss", level.All(near, far, "B").Select(at => level.Place(at.x, at.y)), []);
    }

    static void Holder(StringBuilder text, string name, string role, IEnumerable<string> places, IEnumerable<string> children)
    {
        text.Append($"              - name: {name}\n                components: [{{type: {Space}RoleProxy, RoleType: {role}, posList: [{string.Join(", ", places)}]}}]\n");
        // Without children the key is left out, so that it never stands there empty.
        if (children.Any()) text.Append("                children:\n");
        foreach (string child in children) text.Append("                  - ").Append(child).Append('\n');
    }

    /// <summary>One in the middle, more around it.</summary>
    /// <param name="radius">In cells.</param>
    static IEnumerable<string> Bunch(Level level, (int x, int y) at, int count, float radius = 0.3f) => Enumerable.Range(0, count).Select(i =>
    {
        // Only a single one stands in the middle. Several form a ring around an empty middle: 4
        // stand at 0, 90, 180 and 270 degrees, 0.45 metres away by default.
        float angle = MathF.Tau * i / count, away = count == 1 ? 0 : radius;
        return level.Place(at.x + MathF.Sin(angle) * away, at.y + MathF.Cos(angle) * away);
    });

    static void Wall(StringBuilder text, Level level, int y)
    {
        // The wall runs from the first "=" to the last, whatever stands between. For columns 2 to
        // 5 the middle is 3.5, the collider 6 metres wide, and the stakes stand at -2.25, -0.75,
        // 0.75 and 2.25 from it.
        int from = level.rows[y].IndexOf('='), to = level.rows[y].LastIndexOf('=');
        float middle = (from + to) / 2f;
        text.Append(Invariant($"      - name: wall\n        at: {level.Place(middle, y)}\n        components: [{{type: {Space}WallProxy}}, {{type: BoxCollider, size: [{(to - from + 1) * Cell}, 1.6, 0.5], center: [0, 0.8, 0]}}]\n        children:\n"));
        for (int x = from; x <= to; x++) text.Append(Invariant($"          - {{name: stakes, at: [{(x - middle) * Cell}, 0, 0], components: [{{type: MeshRenderer, mesh: {Folder}stakes.mesh, materials: [art/white.mat]}}]}}\n"));
    }

    /// <summary>A sea of clouds on both sides and below, never twice the same.</summary>
    static void Clouds(StringBuilder text, Level level, int number)
    {
        var random = new Random(number);
        text.Append("  - name: clouds\n    children:\n");
        // Rows of four clouds, at x -13, -4.4, 4.2 and 12.8 before the random shift, from 12
        // metres behind the bottom row to almost 30 past the top one.
        for (float z = -12; z < level.Z(0) + 30; z += 5)
            for (float x = -13; x <= 13; x += 8.6f)
                text.Append(Invariant($"      - {{name: cloud, at: [{x + random.Next(-20, 20) / 10f}, {Deep + random.Next(-10, 12) / 10f}, {z + random.Next(-15, 15) / 10f}], turn: [0, {random.Next(360)}, 0], components: [{{type: MeshRenderer, mesh: {Folder}cloud.mesh, materials: [art/white.mat]}}]}}\n"));
    }
}
