/*
 * Turns each course of the level map into a template, a mesh for each floor and an entry in the
 * level table, and adds one mesh of isles. Make drives it: BridgeCourse parses and checks the
 * lines, Soil draws a floor, and Course writes the template through Area, Stairs, Edges and Kerb.
 * These append to one shared text by way of Line, so the order of calls and the indent of a line
 * decide whose child an entry becomes. X and Z turn columns and rows into metres for meshes,
 * colliders and heroes alike, so what is seen and what is touched stay together.
 */
using System.Text;
using System.Text.Json;
using Engine;
using RiveraDazo.RovoviZuze.Game.Script;
using static System.FormattableString;

namespace Art;

/// <summary>The courses of "levels.map" as templates, and the level table. See <see cref="BridgeCourse"/> for how they are written.</summary>
sealed class BridgeLevels : Generator
{
    const string Folder = "riveradazo/rovovizuze/";

    /// <summary>Metres from place to place, and of a step. Places share their number when they lie closer.</summary>
    const float Wide = 1.25f, Deep = 1, StepUp = 0.25f, StepAhead = 0.5f;

    /// <summary>Heroes wait at 1.5 for the start, just above the ground and its entrance.</summary>
    const float Ground = 1.25f, Flat = 0.18f;

    /// <summary>What the camera sees to one side at a distance of 1, and what it shows beside the widest floor.</summary>
    const float Seen = 0.2387f, Beside = 0.65f;

    /// <summary>Of stairs and doors.</summary>
    const float Way = 2 * Wide;

    /// <summary>So far beside the stairs one still slides in.</summary>
    const float Funnel = 0.55f;

    /// <summary>Of the finish as its template has it, and what it shows beside the outer stairs.</summary>
    const float Finish = 9, Rim = 0.125f;

    /// <summary>Grass, sand, lilac, rose: each floor has its own.</summary>
    static readonly (string top, string tile, string side)[] soils = [("#a5dd7b", "#b4e78b", "#6fb04f"), ("#ffe2a0", "#ffebbb", "#e0a95a"), ("#cbb8f5", "#d8c8fa", "#9a80d6"), ("#ffc3c0", "#ffd2cf", "#e58b8f")];

    /// <summary>
    /// The template being written. Course empties it and returns it; Soil and Isles build their
    /// meshes in a local of the same name, which hides this one.
    /// </summary>
    readonly StringBuilder text = new();

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make()
    {
        // Filled while the files are drawn one by one, so it is complete only after the loop.
        var table = new List<object>();
        foreach ((int i, string[] lines) in LevelMaps(Folder).Index())
        {
            // Throws a FormatException for a faulty course, before any file of that course is
            // handed out.
            var course = new BridgeCourse(lines);
            string map = "map" + (i + 1);
            BridgeCourse.Floor start = course.floors[0];
            // The property names become the keys of the JSON. ToArray looks for the rivals at
            // once, so one without a digit on the first floor also stops the course here.
            table.Add(new
            {
                Id = i + 1,
                LevelName = "Level " + (i + 1),
                MapName = map,
                AILists = course.rivals.Index().Select(rival =>
                {
                    (int column, int row) = start.Find((char)('1' + rival.Index));
                    // The rival at index 0 stands on '1', the next on '2'. The first floor begins
                    // at 0, hence the last argument of Z.
                    return new
                    {
                        Name = rival.Item.name, PX = X(start, column), PZ = Z(start, row, 0), MinValue = rival.Item.least, MaxValue = rival.Item.most,
                        SpeedValue = rival.Item.speed, ColorType = rival.Item.color,
                    };
                }).ToArray(),
            });
            // Area names the same path in the floor's MeshRenderer; change both together.
            foreach ((int number, BridgeCourse.Floor floor) in course.floors.Index()) yield return File($"floors/{map}_{number + 1}.mesh", Soil(floor, number));
            yield return File($"game/prefab/{map}.prefab", Course(course, map));
        }
        yield return File("isles.mesh", Isles());
        // Has to come after the loop: earlier the table would lack the courses not yet read.
        yield return File("game/config/levelconfig.bytes", JsonSerializer.Serialize(table));
    }

    /// <summary>
    /// The middle of a column, with the middle of the floor at 0 before it is moved aside. With 7
    /// columns, column 0 lies at (0 - 3) * 1.25 = -3.75 and column 3 at 0; "right 2" adds 2.5 to
    /// both. A half column is allowed: column + 0.5 is the middle of a stairway two columns wide.
    /// </summary>
    static float X(BridgeCourse.Floor floor, float column) => (column + floor.aside - (floor.columns - 1) / 2f) * Wide;

    /// <param name="near">Where the floor begins.</param>
    static float Z(BridgeCourse.Floor floor, float row, float near) => near + (floor.rows.Length - 1 - row) * Deep + Deep / 2;

    /// <summary>The ground in its own space: the middle of the near edge is its origin.</summary>
    static string Soil(BridgeCourse.Floor floor, int number)
    {
        var text = new StringBuilder();
        (string top, string tile, string side) = soils[number % soils.Length];
        // Water is left out. A rectangle is placed by its middle: one that begins at column 2 and
        // is 3 wide has its middle at column 2 + (3 - 1) / 2 = 3.
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(floor.rows, c => c != '~'))
        {
            (float middle, float ahead) = (X(floor, x + (wide - 1) / 2f), Z(floor, y + (deep - 1) / 2f, 0));
            // The upper slab reaches from -0.4 to 0, so heroes walk at height 0 of the area. It is
            // 0.1 larger than its cells, so that neighbouring rectangles overlap and show no gap.
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide * Wide + 0.1f}, 0.4, {deep * Deep + 0.1f}], round: 0.05, at: [{middle}, -0.2, {ahead}], color: \"{top}\"}}\n"));
            // The lower part begins 0.1 inside the slab's underside and stands back 0.1 on each
            // side, which leaves the slab as a lip.
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide * Wide - 0.1f}, 0.9, {deep * Deep - 0.1f}], round: 0.1, at: [{middle}, -0.75, {ahead}], color: \"{side}\"}}\n"));
        }
        // A chequerboard: even rows colour columns 0, 2, 4, odd rows 1, 3, 5. The tiles rise 0.006
        // above the slab, or the two surfaces would flicker in the same plane.
        for (int row = 0; row < floor.rows.Length; row++)
            for (int column = row % 2; column < floor.columns; column += 2)
                if (floor.IsGround(column, row)) text.Append(Invariant($"- {{shape: Cube, size: [{Wide}, 0.02, {Deep}], at: [{X(floor, column)}, -0.004, {Z(floor, row, 0)}], color: \"{tile}\"}}\n"));
        // A block is seen up to a height of 1, while its collider in Area reaches up to 2.
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(floor.rows, c => c == '#'))
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide * Wide - 0.12f}, 1.1, {deep * Deep - 0.12f}], round: 0.14, at: [{X(floor, x + (wide - 1) / 2f)}, 0.45, {Z(floor, y + (deep - 1) / 2f, 0)}], color: \"#fff6e6\"}}\n"));
        return text.ToString();
    }

    /// <summary>Far below on both sides, from the start to beyond the longest course.</summary>
    static string Isles()
    {
        // The fixed seed gives the same isles at each run. One more or one fewer call of Between
        // changes all that is drawn after it; even the first four isles draw their numbers before
        // these are replaced.
        var random = new Random(7);
        var text = new StringBuilder();
        float Between(float from, float to) => from + (to - from) * random.NextSingle();
        // Even numbers go to the left, odd ones to the right, and z runs from -16 to 25 * 4.4 - 16
        // = 94.
        for (int i = 0; i < 26; i++)
        {
            (float x, float z, float size) = ((i % 2 * 2 - 1) * Between(8.5f, 14), i * 4.4f - 16, Between(3, 5.5f));
            // Before the start, where nothing else is.
            if (i < 4) (x, z, size) = ((i % 2 * 2 - 1) * (i < 2 ? 2.4f : 4.6f), i < 2 ? -8.6f : -4.2f, i < 2 ? 2.4f : 2.9f);
            text.Append(Invariant($"- {{shape: Sphere, size: [{size}, 0.7, {size * 0.8f}], at: [{x}, 0, {z}], color: \"#ffe3a3\"}}\n"));
            text.Append(Invariant($"- {{shape: Sphere, size: [{size * 0.7f}, 1.1, {size * 0.56f}], at: [{x}, 0.1, {z}], color: \"#8fd36a\"}}\n"));
            // Isles 2, 7, 12, 17 and 22 carry a rock in place of trees.
            if (i % 5 == 2)
            {
                text.Append(Invariant($"- {{shape: Rock, size: [{size * 0.4f}, 1.6, {size * 0.34f}], at: [{x}, 0.8, {z}], color: grey}}\n"));
                continue;
            }
            for (int tree = 0; tree < 2; tree++)
            {
                (float aside, float ahead, float high) = (Between(-0.8f, 0.8f), Between(-0.6f, 0.6f), Between(1.2f, 2));
                // The trunk stands on a height of 0.5: one 1.6 high has its middle at 1.3 and its
                // top at 2.1. The crown's middle at 2.3 hides that top.
                text.Append(Invariant($"- {{shape: Cylinder, size: [0.18, {high}, 0.18], at: [{x + aside}, {0.5f + high / 2}, {z + ahead}], color: brown}}\n"));
                text.Append(Invariant($"- {{shape: Sphere, size: [1.3, 1.2, 1.3], at: [{x + aside}, {0.7f + high}, {z + ahead}], color: \"{(tree == 0 ? "#4fb45c" : "#65c46a")}\"}}\n"));
            }
        }
        return text.ToString();
    }

    /// <summary>
    /// Takes a FormattableString so that numbers get a decimal point in any culture; a comma would
    /// split the lists in the template. Text that is joined beforehand has to be formatted with
    /// Invariant on its own, as the camera's middles are.
    /// </summary>
    void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');

    string Course(BridgeCourse course, string map)
    {
        text.Clear();
        BridgeCourse.Floor start = course.floors[0];
        (int column, int row) = start.Find('P');
        // So far away that the widest floor is in the picture.
        float far = (course.floors.Max(floor => floor.columns) * Wide / 2 + Beside) / Seen;
        // The camera's shares 0.857 and 0.515 form a direction of length 1, so it is as far from
        // the hero as computed. For 9 columns that is (5.625 + 0.65) / 0.2387, about 26.3, which
        // puts it 22.5 above him and 13.5 behind.
        Line($$"""
            name: {{map}}
            components: [{type: RiveraDazo.RovoviZuze.Game.Script.Tag.GameRootTag}, {type: GameApplicationManager}, {type: RiveraDazo.RovoviZuze.Game.Script.Tag.MapInitTag}]
            children:
              - {id: hero, from: {{Folder}}player.prefab, at: [{{X(start, column)}}, 1.5, {{Z(start, row, 0)}}], set: {$root.PlayerMoveComponent: {touch: $ui/stick.RiveraDazo.RovoviZuze.Game.Script.GameJoystickView} } }
              - {id: camera, from: {{Folder}}camera.prefab, at: [{{X(start, column)}}, {{1.5f + 0.857f * far}}, {{Z(start, row, 0) - 0.515f * far}}], set: {$root.CameraFollowPlayerComponent: {m_Player: $hero}, $root.CourseView: {middles: [{{string.Join(", ", course.floors.Select(floor => Invariant($"{X(floor, (floor.columns - 1) / 2f)}")))}}]} } }
              - {name: rivals, components: [{type: AIInitTag, AIObj: {{Folder}}rival.prefab}]}
              - {name: surface, components: [{type: NavigationSurface, layers: [L14], radius: 0.35, height: 1.4, step: 0.3}]}
              - {from: {{Folder}}env.prefab}
              - {id: ui, from: {{Folder}}interface.prefab, set: {$root.RiveraDazo.RovoviZuze.Game.Script.UIManager: {GameWinPanel: $finish/feast}, $stick.RiveraDazo.RovoviZuze.Game.Script.FirstTouch: {touched: [{to: $root.GameApplicationManager, call: GameStart}, {to: $blocks, call: SetActive, with: false}, {to: $ui/whose.TweenPlayer, call: Play}]}, $whose: {active: {{(map == "map1" ? "true" : "false")}}} } }
              # All heroes stand on them until the start.
              - id: blocks
                name: blocks
                children:
                  - {from: {{Folder}}block.prefab, at: [{{X(start, column)}}, {{Ground}}, {{Z(start, row, 0)}}]}
            """);
        // These lines go on with the children of blocks, so blocks has to stay the last entry of
        // the text above, and their indent has to match its first child.
        for (int i = 0; i < course.rivals.Count; i++)
        {
            (column, row) = start.Find((char)('1' + i));
            Line($"      - {{from: {Folder}block.prefab, at: [{X(start, column)}, {Ground}, {Z(start, row, 0)}]}}");
        }
        (float near, float up) = (0, Ground);
        // Each floor begins where the stairs before it end. After 14 rows and 12 steps, near goes
        // from 0 to 14 + 6 = 20 and up from 1.25 to 4.25. After the last round both give the top
        // of the last stairs, where the finish belongs.
        for (int i = 0; i < course.floors.Count; i++)
        {
            Area(course, i, map, near, up);
            BridgeCourse.Floor floor = course.floors[i];
            near += floor.rows.Length * Deep + floor.steps * StepAhead;
            up += floor.steps * StepUp;
        }
        // Both are middles of stairways, so half a stairway is added on each side. Stairs 7.5
        // apart need 7.5 + 2.5 + 0.25 = 10.25, a scale of about 1.14; a single stairway needs less
        // than the template has and keeps 1.
        BridgeCourse.Floor last = course.floors[^1];
        float left = X(last, last.stairs.Min() + 0.5f), right = X(last, last.stairs.Max() + 0.5f);
        Line($"  - {{id: finish, from: {Folder}finish.prefab, at: [{(left + right) / 2}, {up}, {near}], set: {{$ground: {{scale: [{MathF.Max(1, (right - left + Way + 2 * Rim) / Finish)}, 1, 1]}}}}}}");
        return text.ToString();
    }

    /// <summary>A floor with its bars, its edge, and the stairs that lead on.</summary>
    void Area(BridgeCourse course, int number, string map, float near, float up)
    {
        BridgeCourse.Floor floor = course.floors[number];
        float deep = floor.rows.Length * Deep, wide = floor.columns * Wide, middle = X(floor, (floor.columns - 1) / 2f);
        // Who has just come through a door must be out of it before his entrance closes it again.
        float begin = number == 0 ? 0 : 1.3f;
        // All that follows lies in the area's own space, which is why Z gets 0 from here on. The
        // numbers in the ids keep the references of one floor apart from those of the next.
        Line($$"""
              - name: area{{number + 1}}
                at: [0, {{up}}, {{near}}]
                children:
                  - name: floor
                    layer: L14
                    components: [{type: MeshRenderer, mesh: {{Folder}}floors/{{map}}_{{number + 1}}.mesh, materials: [art/white.mat]}]
                    children:
            """);
        // One high and 0.5 down, so the top of the collider is even with the visible ground at 0.
        foreach ((int x, int y, int cells, int rows) in MapCells.Cover(floor.rows, c => c != '~'))
            Line($"          - {{name: ground, layer: L14, at: [{X(floor, x + (cells - 1) / 2f)}, -0.5, {Z(floor, y + (rows - 1) / 2f, 0)}], components: [{{type: BoxCollider, size: [{cells * Wide}, 1, {rows * Deep}], friction: 1}}]}}");
        foreach ((int x, int y, int cells, int rows) in MapCells.Cover(floor.rows, c => c == '#'))
            Line($"          - {{name: block, layer: L14, at: [{X(floor, x + (cells - 1) / 2f)}, 1, {Z(floor, y + (rows - 1) / 2f, 0)}], components: [{{type: BoxCollider, size: [{cells * Wide - 0.1f}, 2, {rows * Deep - 0.1f}], friction: 0}}]}}");
        // Kerbs and banks are children of floor, so they have to be written before the manager
        // begins. An open floor gets neither.
        if (!floor.isOpen) Edges(course, number);
        // The entrance covers the floor from begin to its far edge: with 14 rows on a later floor,
        // from 1.3 to 14, its middle at 7.65 and its length 12.7.
        Line($$"""
                  - name: manager
                    components: [{type: MapEnterManager, MapLayerNumber: {{number + 1}}, BarBirthPointRoot: $places{{number}}, ParentTransform: $bars{{number}}, BarPrefab: {{Folder}}bar.prefab, HalfPaceObj: {{Folder}}step.prefab, HalfPaceCount: {{floor.steps}}, interval: 4}]
                    children:
                      - {name: entrance, at: [{{middle}}, {{Flat / 2}}, {{(begin + deep) / 2}}], components: [{type: BoxCollider, isTrigger: true, size: [{{wide}}, {{Flat}}, {{deep - begin}}]}, {type: RiveraDazo.RovoviZuze.Game.Script.Tag.MapEnterTag}]}
                      - {id: bars{{number}}, name: bars, at: [{{X(floor, 0)}}, 0, {{Deep / 2}}]}
                      - id: places{{number}}
                        name: places
                        at: [{{X(floor, 0)}}, 0, {{Deep / 2}}]
                        children:
            """);
        // Relative to the places node, which stands on the left cell of the nearest row. So the
        // last row has z 0, and the sum agrees with X and Z.
        for (int row = 0; row < floor.rows.Length; row++)
            for (int column = 0; column < floor.columns; column++)
                if (floor.rows[row][column] == '.')
                    Line($"              - {{name: place, at: [{column * Wide}, 0, {(floor.rows.Length - 1 - row) * Deep}], components: [{{type: RiveraDazo.RovoviZuze.Game.Script.Tag.BarBirthPointTag}}]}}");
        foreach (int column in floor.stairs) Stairs(floor, X(floor, column + 0.5f), deep);
    }

    void Stairs(BridgeCourse.Floor floor, float x, float far)
    {
        // For 12 steps: 6 ahead, 3 up, about 6.71 long. The lean is about 26.6 degrees for any
        // number of steps, as each rises half of what it advances.
        float ahead = floor.steps * StepAhead, up = floor.steps * StepUp, length = MathF.Sqrt(ahead * ahead + up * up), lean = MathF.Atan2(up, ahead);
        // The ramp that carries everybody, its top through the middle of all steps.
        (float below, float behind) = (MathF.Cos(lean) * 0.2f, MathF.Sin(lean) * 0.2f);
        // Negative, so that the far end rises. The ramp is 0.4 thick; its middle is moved by half
        // of that at right angles to the slope, about 0.18 down and 0.09 ahead, which leaves the
        // top face on the line of the steps.
        string place = Invariant($"{up / 2}, {ahead / 2}"), turn = Invariant($"{-lean * 180 / MathF.PI}");
        // Dots and minus signs are replaced because a dot in a reference leads on to a component.
        // Stairs of two floors can share x and far, which are local to the area; the length of the
        // text, which has grown since, keeps their ids apart.
        string id = Invariant($"{far}_{x}").Replace('.', 'd').Replace('-', 'm') + "_" + text.Length;
        // The destination lies 2 beyond the stairs and so past the first 1.3 that a following
        // floor's entrance leaves free.
        Line($$"""
                  - name: stairway
                    at: [{{x}}, 0, {{far}}]
                    components: [{type: RiveraDazo.RovoviZuze.Game.Script.Tag.StairwayTag, Root: $steps{{id}}, Ground: $frame{{id}}, DestinationPoint: $top{{id}}, StartPoint: $foot{{id}}}]
                    children:
                      - {name: ramp, layer: L14, at: [0, {{up / 2 - below}}, {{ahead / 2 + behind}}], turn: [{{turn}}, 0, 0], components: [{type: BoxCollider, size: [{{Way}}, 0.4, {{length}}], friction: 1}]}
                      - {id: steps{{id}}, name: steps}
                      - {id: foot{{id}}, name: foot, at: [0, 0, -0.4]}
                      - {id: top{{id}}, name: top, at: [0, {{up}}, {{ahead + 2}}]}
                      - id: staircase{{id}}
                        name: staircase
                        children:
                          - {id: frame{{id}}, name: frame, at: [0, {{up / 2}}, {{ahead / 2}}], turn: [{{turn}}, 0, 0], scale: [1, 1, {{length}}], components: [{type: MeshRenderer, mesh: {{Folder}}frame.mesh, materials: [art/white.mat]}]}
                      - {from: {{Folder}}sign.prefab}
                      - {name: guard, layer: L15, at: [0, {{up + 0.8f}}, {{ahead - 0.05f}}], components: [{type: BoxCollider, size: [{{Way}}, 1.6, 0.3]}, {type: StairGuard}, {type: MeshRenderer, mesh: {{Folder}}guard.mesh, materials: [art/white.mat]}]}
                      - {from: {{Folder}}door.prefab, at: [0, {{up}}, {{ahead}}], set: {$root.DoorEnterTag: {Staircase: $staircase{{id}} } } }
            """);
        // Turned by 22 degrees, a funnel 0.593 long covers 0.55 across, the value of Funnel. Its
        // inner end meets the edge of the stairs at 1.25, and its outer end points back towards
        // the floor.
        foreach (int side in new[] { -1, 1 })
        {
            // Whoever runs up a little beside the stairs slides in.
            Line($"          - {{name: funnel, at: [{side * (Way / 2 + 0.294f)}, 0.6, -0.125], turn: [0, {side * 22}, 0], components: [{{type: BoxCollider, size: [0.593, 1.2, 0.1], friction: 0}}]}}");
            // 0.2 thick and moved out by 0.1, so its inner face is even with the edge of the ramp.
            Line($"          - {{name: rail, at: [{side * (Way / 2 + 0.1f)}, {up / 2 + 0.6f}, {ahead / 2 + 0.3f}], turn: [{turn}, 0, 0], components: [{{type: BoxCollider, size: [0.2, 1.8, {length}], friction: 0}}]}}");
        }
    }

    /// <summary>A kerb along the water, with gaps for the stairs.</summary>
    void Edges(BridgeCourse course, int number)
    {
        BridgeCourse.Floor floor = course.floors[number];
        int rows = floor.rows.Length;
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < floor.columns; column++)
            {
                // Cells beyond the map count as water too, so the outer border gets its kerb by
                // the same tests.
                if (!floor.IsGround(column, row)) continue;
                bool leads = row == 0 && floor.rows[0][column] == 'S';
                // Stairs at column 3 of a floor that is not moved arrive at columns 1 and 2 of one
                // with "right 2". On the first floor nobody arrives, and its near edge is closed
                // all along.
                bool comes = row == rows - 1 && course.Arrivals(number).Contains(column);
                if (!leads && !floor.IsGround(column, row - 1)) Kerb(floor, column, row, 0, 1);
                if (!comes && !floor.IsGround(column, row + 1)) Kerb(floor, column, row, 0, -1);
                if (!floor.IsGround(column - 1, row)) Kerb(floor, column, row, -1, 0);
                if (!floor.IsGround(column + 1, row)) Kerb(floor, column, row, 1, 0);
            }
        // Even with the near ends of the funnels, or one would be caught behind them on the way along the far kerb.
        int from = -1;
        // Begins and ends one column outside the floor. So stairs at the very side, or with a
        // single column between them, still leave a bank of 1.25 - 2 * 0.55 = 0.15 and not a
        // negative width.
        foreach (int column in floor.stairs.Append(floor.columns + 1))
        {
            (float left, float right) = (X(floor, from - 0.5f) + Funnel, X(floor, column - 0.5f) - Funnel);
            Line($"          - {{name: bank, at: [{(left + right) / 2}, 0.6, {rows * Deep - 0.132f}], components: [{{type: BoxCollider, size: [{right - left}, 1.2, 0.3], friction: 0}}]}}");
            from = column + 2;
        }
    }

    /// <summary>
    /// One of x and z is 0, the other -1 or 1 and points to the water. A kerb towards the near or
    /// far side runs along the cell's width; one towards the left or right is turned by 90 degrees
    /// and takes its depth.
    /// </summary>
    void Kerb(BridgeCourse.Floor floor, int column, int row, int x, int z) =>
        Line($"          - {{from: {Folder}kerb.prefab, at: [{X(floor, column) + x * (Wide / 2 + 0.02f)}, 0, {Z(floor, row, 0) + z * (Deep / 2 + 0.02f)}], turn: [0, {(x == 0 ? 0 : 90)}, 0], scale: [{(x == 0 ? Wide : Deep)}, 1, 1]}}");
}
