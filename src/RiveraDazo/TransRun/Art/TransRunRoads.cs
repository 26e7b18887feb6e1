/*
 * Writes the road pieces as text: for each piece a prefab and a mesh, and two more meshes for the
 * crowd at the end. A piece method adds shapes to one shared builder and child objects to another,
 * then hands over to Piece, which wraps both in files and empties them. So pieces must be made
 * strictly one after another. Shapes are only drawn; what racers stand on or run into comes from
 * the colliders that Solids, RampSolid and Plain add, and the two must be kept in step by hand.
 * Within a piece, z runs ahead from its start and y is height over that start.
 */
using System.Text;
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The pieces of road: a strip for four racers between two banks, high above the sea. Each begins at its own place and says
/// where the next one begins.
/// </summary>
sealed class TransRunRoads : Generator
{
    internal const string Folder = "riveradazo/transrun/";

    /// <summary>Metres from the middle to the edge of the road, and of the banks.</summary>
    const float Road = 3.2f, Bank = 5.6f;

    /// <summary>How far land reaches down, and how solid it is.</summary>
    const float Deep = 16, Solid = 12;

    /// <summary>
    /// Middles of the lanes, inner pair first. They lie 1.5 apart, so the lines that Lines draws at
    /// -1.5, 0 and 1.5 fall between them.
    /// </summary>
    static readonly float[] Lanes = [-0.75f, 0.75f, -2.25f, 2.25f];

    /// <summary>Of the mesh: what takes its colour from the level's land, and what has its own.</summary>
    const string Grass = "part: 0", Earth = "part: 1", Way = "part: 2", Water = "part: 3";

    /// <summary>
    /// The piece in the making: mesh holds its shapes, parts its child objects, indented by two
    /// spaces to fit the children list that Piece opens.
    /// </summary>
    readonly StringBuilder mesh = new(), parts = new();

    /// <summary>
    /// The builders are shared, so the order matters: a spread is run to its end, and its piece
    /// written and cleared, before the next method is called. Collecting the sequences first and
    /// reading them later would mix the shapes of several pieces. The crowds come last, when End
    /// has left the builder empty.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() =>
    [
        .. Plain("road_start", 12, 16, Start), .. Plain("road_normal0", 12, 0, Quarry), .. Plain("road_normal1", 12, 0, Farm),
        .. Plain("road_normal2", 12, 0, Wood), .. Plain("road_normal3", 12, 0, Town),
        .. Pool(), .. Cliff(), .. Containers(), .. Wall(), .. Plank(), .. Stairs(), .. Slope(), .. End(), Crowd(0), Crowd(1),
    ];

    // ---- shapes

    static string Own(string color) => "color: \"" + color + "\", part: 4";

    /// <summary>
    /// The position is the middle of the shape. Invariant keeps the decimal point in each number; a
    /// culture with decimal commas would break the lists. Text in more has to begin with a comma,
    /// as it follows the colour directly.
    /// </summary>
    void Shape(string shape, float x, float y, float z, float wide, float high, float deep, string color, string more = "") =>
        mesh.Append(Invariant($"- {{shape: {shape}, at: [{x}, {y}, {z}], size: [{wide}, {high}, {deep}], {color}{more}}}\n"));

    /// <summary>
    /// Takes the height of the upper side instead of the middle, so layers can be stacked by their
    /// tops: top 0 and high 0.3 give a middle at -0.15.
    /// </summary>
    void Box(float x, float top, float z, float wide, float high, float deep, string color) => Shape("Cube", x, top - high / 2, z, wide, high, deep, color);

    /// <summary>
    /// Level ground from one z to another, with its upper side at top. With the usual height of 12
    /// and top 0, the body reaches from -12 to 0.
    /// </summary>
    void Solids(float top, float from, float to, float high = Solid) => Solids(0, top - high / 2, (from + to) / 2, high, to - from, 0);

    /// <summary>
    /// The collider is 6.8 wide, 0.2 more than the road on either side. Friction is 0 here as in
    /// the collider that Plain writes, so ground feels alike across pieces.
    /// </summary>
    void Solids(float x, float y, float z, float high, float deep, float turn) =>
        parts.Append(Invariant($"  - {{name: ground, at: [{x}, {y}, {z}], turn: [{turn}, 0, 0], components: [{{type: BoxCollider, size: [{2 * Road + 0.4f}, {high}, {deep}], friction: 0}}]}}\n"));

    /// <summary>
    /// Places another prefab as a child, turned about the upright axis and scaled evenly. It goes
    /// to parts and not into the mesh.
    /// </summary>
    void Put(string template, float x, float y, float z, float turn = 0, float size = 1) =>
        parts.Append(Invariant($"  - {{from: {template}, at: [{x}, {y}, {z}], turn: [0, {turn}, 0], scale: [{size}, {size}, {size}]}}\n"));

    /// <summary>Banks, road, kerbs and the lines between lanes.</summary>
    void Strip(float from, float to, float top = 0, bool hasRoad = true)
    {
        // Each bank fills 3.2 to 5.6 from the middle: the middle of that is 4.4 and the width 2.4.
        // The earth below is 0.2 narrower and shifted inwards by 0.1, so it stays flush with the
        // road's edge while the grass hangs over on the outside.
        float middle = (from + to) / 2, length = to - from;
        foreach (int s in new[] { -1, 1 })
        {
            float x = s * (Road + Bank) / 2;
            Box(x, top, middle, Bank - Road, 0.5f, length, Grass);
            Box(x - s * 0.1f, top - 0.5f, middle, Bank - Road - 0.2f, Deep, length, Earth);
        }
        // Without a road there is a gap between the banks, which the caller fills with its own
        // floor, water or steps.
        if (!hasRoad) return;
        Box(0, top - 0.3f, middle, 2 * Road, Deep, length, Earth);
        Box(0, top, middle, 2 * Road, 0.3f, length, Way);
        Lines(from, to, top);
    }

    /// <summary>
    /// Kerbs and dashes in steps of 2 metres, the last one cut to what is left.
    /// </summary>
    void Lines(float from, float to, float top)
    {
        // The small margin keeps a rounding error from adding a last sliver of almost no length.
        for (float z = from; z < to - 0.01f; z += 2)
        {
            float deep = MathF.Min(2, to - z);
            // The colour follows z, not a count of steps, so a strip that starts at -16 and one
            // that starts at 0 both begin with white.
            foreach (int s in new[] { -1, 1 }) Box(s * Road, top + 0.09f, z + deep / 2, 0.24f, 0.2f, deep, Own((int)MathF.Round(z / 2) % 2 == 0 ? "#ffffff" : "#ff5a5f"));
            // A dash lies from 0.5 to 1.5 within its step and would stick out of a shorter one. In
            // a strip from 0 to 3, the second step is 1 long and gets kerbs only.
            if (deep < 1.5f) continue;
            foreach (float x in new[] { -1.5f, 0, 1.5f }) Box(x, top + 0.02f, z + 1, 0.07f, 0.04f, 1, Own("#ffffff"));
        }
    }

    /// <summary>A slab from one height to another.</summary>
    void Ramp(float fromZ, float fromY, float toZ, float toY, string color, float wide = 2 * Road)
    {
        (float z, float y, float length, float turn) = Tilted(fromZ, fromY, toZ, toY, 0.6f);
        // The 0.6 written here as height must equal the thickness given to Tilted, or the upper
        // side misses the two points.
        mesh.Append(Invariant($"- {{shape: Cube, at: [0, {y}, {z}], size: [{wide}, 0.6, {length}], turn: [{turn}, 0, 0], {color}}}\n"));
    }

    /// <summary>
    /// The collider for a slope. It is thicker than what Ramp draws, but the same points give the
    /// same upper side, because Tilted measures the thickness downwards from there.
    /// </summary>
    void RampSolid(float fromZ, float fromY, float toZ, float toY)
    {
        (float z, float y, float length, float turn) = Tilted(fromZ, fromY, toZ, toY, 3);
        Solids(0, y, z, 3, length, turn);
    }

    /// <summary>Of a slab whose upper side leads from one point to another.</summary>
    static (float z, float y, float length, float turn) Tilted(float fromZ, float fromY, float toZ, float toY, float thick)
    {
        // The middle of the upper side is moved by half the thickness, square to the slope, into
        // the slab. Climbing from z 1, y 0 to z 11, y 4 with thickness 3 gives a length of 10.77,
        // a middle at z 6.56, y 0.61, and a turn of -21.8 degrees; a positive turn dips the front.
        // The two points must differ, as the length is a divisor.
        float ahead = toZ - fromZ, up = toY - fromY, length = MathF.Sqrt(ahead * ahead + up * up);
        return ((fromZ + toZ) / 2 + up / length * thick / 2, (fromY + toY) / 2 - ahead / length * thick / 2, length, -MathF.Atan2(up, ahead) * 180 / MathF.PI);
    }

    // ---- files

    /// <param name="trigger">Where it counts, where that is not told by the place alone.</param>
    IEnumerable<GeneratedFile> Piece(string name, string type, float length, float up = 0, float top = 0, string solid = null, (float from, float to, float low, float high)? trigger = null, bool block = false)
    {
        // As an iterator, this reads the builders only when its result is enumerated, not when it
        // is called. A trigger takes the place of solid; with neither, the piece itself has no
        // collider and relies on its parts.
        string collider = solid ?? "";
        if (trigger is { } t)
            collider = Invariant($"\n  - {{type: BoxCollider, isTrigger: true, size: [{2 * Road + 0.6f}, {t.high - t.low}, {t.to - t.from}], center: [0, {(t.low + t.high) / 2}, {(t.from + t.to) / 2}]}}");
        // The order of the materials is what the part numbers in the mesh refer to: grass 0, earth
        // 1, way 2, water 3, and white 4 for shapes with a colour of their own. The empty last
        // line ends the text with a line break, so that more children can be appended.
        string text = Invariant($$"""
            name: {{name}}
            layer: {{(trigger is null ? "Default" : "L12")}}
            components:
              - {type: TransRun.RoadItem, mRoadType: {{type}}, mNextPointTrans: $next.Transform, mTopY: {{top}}{{(block ? ", mBlockTrans: $block.Transform" : "")}}}{{collider}}
            children:
              - {id: next, name: next, at: [0, {{up}}, {{length}}]}
              - {name: look, components: [{type: MeshRenderer, mesh: {{Folder}}art/road/{{name}}.mesh, materials: [{{Folder}}art/grass.mat, {{Folder}}art/earth.mat, {{Folder}}art/way.mat, {{Folder}}art/water.mat, art/white.mat]}]}

            """);
        // Measured back from the end: 8 for the plain pieces of length 12.
        if (block) text += Invariant($"  - {{id: block, name: block, at: [0, 0, {length - 4}]}}\n");
        text += parts;
        yield return File("art/prefab/road/" + name + ".prefab", text);
        // The name makes up this path and also the reference inside the prefab, so both change
        // together.
        yield return File("art/road/" + name + ".mesh", mesh.ToString());
        // Reached only when the caller asks for more after the second file. A caller that took
        // just two items would leave these shapes to the next piece.
        mesh.Clear();
        parts.Clear();
    }

    /// <summary>
    /// Names are relative to Folder, which is put in front here.
    /// </summary>
    internal static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>A part with a kind of its own.</summary>
    void Part(string name, string type, float from, float to, float y = 0, float top = 0) =>
        parts.Append(Invariant($$"""
              - name: {{name}}
                at: [0, {{y}}, {{from}}]
                components: [{type: TransRun.RoadItem, mRoadType: {{type}}, mNextPointTrans: ${{name}}end.Transform, mTopY: {{top}}}]
                children: [{id: {{name}}end, name: end, at: [0, 0, {{to - from}}]}]

            """));

    // ---- plain pieces

    /// <param name="behind">How far it reaches back, to be seen only.</param>
    IEnumerable<GeneratedFile> Plain(string name, float length, float behind, Action dress)
    {
        // Only the drawing reaches back behind the start. For road_start it covers -16 to 12,
        // while the collider below covers 0 to 12.
        Strip(-behind, length);
        dress();
        // The ground is a collider on the piece itself, with its upper side at 0. A piece that
        // reaches back gets no block.
        return Piece(name, "Normal", length, solid: Invariant($"\n  - {{type: BoxCollider, size: [{2 * Road + 0.4f}, {Solid}, {length}], center: [0, {-Solid / 2}, {length / 2}], friction: 0}}"), block: behind == 0);
    }

    void Start()
    {
        // A chequered line before the noses, and lamps. An arch would hide the racers when the camera passes below it.
        for (int i = 0; i < 16; i++)
            for (int row = 0; row < 2; row++) Box(-3 + i * 0.4f, 0.03f, 3.3f + row * 0.4f, 0.4f, 0.05f, 0.4f, Own((i + row) % 2 == 0 ? "#ffffff" : "#33264d"));
        // On each side a dark post with three unlit glasses, at heights 2.35, 1.57 and 0.79.
        foreach (int s in new[] { -1, 1 })
        {
            Shape("RoundedBox", s * 4, 1.5f, 8.6f, 0.9f, 2.6f, 0.5f, Own("#33264d"), ", round: 0.2");
            foreach ((int i, string color) in new[] { "#7d3450", "#7d6a3c", "#2f6650" }.Index()) Shape("Sphere", s * 4, 2.35f - i * 0.78f, 8.3f, 0.62f, 0.62f, 0.4f, Own(color));
            Put("art/tree.prefab", s * 4.6f, 0, -1, 30, 1.1f);
            Put("art/flag.prefab", s * 3.9f, 0, 10.6f, 90);
            Put("art/bush.prefab", s * 4.8f, 0, 5.5f);
        }
        // The heights must match the first and the third glass: 2.35 and 2.35 - 2 * 0.78 = 0.79. A
        // lit lamp stands 0.06 nearer to the racers than the glass it belongs to.
        Lamp("red", 2.35f);
        Lamp("green", 0.79f);
        // The references $red and $green are the ids that Lamp wrote from its colour, so renaming
        // one means renaming both.
        parts.Append("  - {name: lamps, components: [{type: TransRun.StartLamps, red: $red, green: $green}]}\n");
    }

    /// <summary>One that is lit, on both sides.</summary>
    void Lamp(string color, float y)
    {
        parts.Append($"  - id: {color}\n    name: {color}\n    children:\n");
        foreach (int s in new[] { -1, 1 }) parts.Append(Invariant($"      - {{name: lamp, at: [{s * 4}, {y}, 8.24], scale: [0.72, 0.72, 0.5], components: [{{type: MeshRenderer, mesh: art/shapes/sphere.mesh, materials: [art/{color}.mat]}}]}}\n"));
    }

    /// <summary>
    /// Runs from Plain, after the strip. Rocks are shapes without colliders, so they have to stay
    /// on the banks, beyond 3.2 from the middle; the same goes for the fence and hay of Farm.
    /// </summary>
    void Quarry()
    {
        foreach (int s in new[] { -1, 1 })
        {
            Shape("Rock", s * 4.5f, 0.5f, 2.5f, 1.5f, 1.6f, 1.6f, Own("#b8aeb8"));
            Shape("Rock", s * 4.9f, 0.3f, 4.2f, 0.9f, 0.8f, 0.9f, Own("#a49aa8"));
            Shape("Rock", s * 4.3f, 0.35f, 9, 1, 1, 1.1f, Own("#c4bac2"));
        }
        Put("art/bush.prefab", 4.7f, 0, 6.5f);
    }

    void Farm()
    {
        foreach (int s in new[] { -1, 1 })
        {
            // Posts at 1, 3 and on to 11; the rail below spans 0.2 to 11.8, so fences of joined
            // pieces nearly meet.
            for (int i = 0; i < 6; i++) Shape("RoundedBox", s * 3.8f, 0.35f, 1 + i * 2, 0.14f, 0.9f, 0.14f, Own("#c98a4b"), ", round: 0.04");
            Shape("RoundedBox", s * 3.8f, 0.5f, 6, 0.08f, 0.14f, 11.6f, Own("#dda163"), ", round: 0.03");
        }
        // Rolls of hay.
        Shape("RoundedCylinder", 4.8f, 0.5f, 3, 1.1f, 1, 1.1f, Own("#f5cf5d"), ", turn: [0, 0, 90], round: 0.1");
        Shape("RoundedCylinder", -4.8f, 0.5f, 8.5f, 1.1f, 1, 1.1f, Own("#f5cf5d"), ", turn: [0, 0, 90], round: 0.1");
        Put("art/crate.prefab", -4.7f, 0, 3.5f, 20, 0.8f);
    }

    void Wood()
    {
        // The turn comes from z, 75 degrees for the first tree and 175 for the second, so trees
        // look different but come out the same in each run.
        foreach ((float x, float z, float size) in new[] { (-4.5f, 1.5f, 1.1f), (4.6f, 3.5f, 0.9f), (-4.7f, 6.5f, 0.9f), (4.5f, 9, 1.15f) }) Put("art/tree.prefab", x, 0, z, z * 50, size);
        Put("art/bush.prefab", -4.4f, 0, 9.8f);
    }

    void Town()
    {
        Put("art/house.prefab", -4.75f, 0, 3, 90, 0.6f);
        Put("art/house.prefab", 4.75f, 0, 8, -90, 0.6f);
        Put("art/tree.prefab", 4.6f, 0, 2.5f, 0, 0.8f);
        Put("art/bush.prefab", -4.6f, 0, 8.5f);
    }

    // ---- special pieces

    IEnumerable<GeneratedFile> Pool()
    {
        // The ramp rises 1.3 over 5 metres, so at 23.6 it is at -0.62, just inside the thin sheet
        // of water with its top at -0.6. That is why the water ends there; a change to depth,
        // shore or surface moves this point.
        const float length = 26, depth = 1.3f, shore = 21, surface = -0.6f, wet = 23.6f;
        Strip(0, length, hasRoad: false);
        Box(0, -depth, length / 2, 2 * Road, Deep, length, Earth);
        Ramp(shore, -depth, length, 0, Own("#ffe2a0"));
        Box(0, surface, wet / 2, 2 * Road, 0.04f, wet, Water);
        // Seen where a cliff comes before.
        Box(0, 0.02f, 0.1f, 2 * Road, 1.5f, 0.2f, Own("#ffe2a0"));
        foreach (int s in new[] { -1, 1 })
        {
            Box(s * Road, 0.09f, length / 2, 0.24f, 0.6f, length, Own("#ffe2a0"));
            // Buoys, and a beach umbrella.
            for (int i = 0; i < 4; i++) Shape("Sphere", s * 3, surface, 3 + i * 5, 0.3f, 0.3f, 0.3f, Own(i % 2 == 0 ? "#ff5a5f" : "#ffffff"));
            Shape("RoundedCylinder", s * 4.5f, 1, 22, 0.1f, 2, 0.1f, Own("#ffffff"));
            Shape("Cone", s * 4.5f, 2.1f, 22, 1.9f, 0.7f, 1.9f, Own(s > 0 ? "#ff9a2e" : "#ff6fa5"));
        }
        // The floor lies under the whole length, and the shore's slope rests on top of it.
        Solids(-depth, 0, length, 6);
        RampSolid(shore, -depth, length, 0);
        // For rays only: it tells how high one is above the water.
        parts.Append(Invariant($"  - {{name: surface, layer: Water, at: [0, {surface - 0.05f}, {wet / 2}], components: [{{type: BoxCollider, size: [{2 * Road}, 0.1, {wet}]}}]}}\n"));
        // The shore begins before the ground rises, or nobody who is slow in water would get up.
        Part("shore", "PoolSteep", shore - 1.5f, length);
        // The piece's own volume ends at 18.5, a metre before the shore part begins at 19.5.
        return Piece("road_pool", "Pool", length, trigger: (0.9f, shore - 2.5f, -2, 1.2f));
    }

    IEnumerable<GeneratedFile> Cliff()
    {
        const float length = 18, depth = 5;
        Strip(0, length, -depth, hasRoad: false);
        // A stream between stones, where nobody would drive.
        Box(0, -depth, length / 2, 2 * Road, Deep, length, Own("#e3b27c"));
        Box(0, 0.03f - depth, length / 2, 2 * Road, 0.04f, 5, Water);
        // Scattered by remainders instead of chance, so each run gives the same stream. The
        // factors 0 to 12 and 0 to 28 keep x within -3 to 3 and z within 1.5 to 16.34; for i = 1
        // they are 11 and 24, which gives x 2.5 and z 14.22.
        for (int i = 0; i < 14; i++) Shape("Rock", -3 + i * 37 % 13 * 0.5f, 0.05f - depth, 1.5f + i * 53 % 29 * 0.53f, 0.5f + i % 3 * 0.2f, 0.3f + i % 2 * 0.15f, 0.5f, Own(i % 2 == 0 ? "#c98a6a" : "#b87a5e"));
        foreach (int s in new[] { -1, 1 })
        {
            Shape("Rock", s * 4.4f, 0.8f - depth, 5, 2, 3.4f, 2.2f, Own("#c98a6a"));
            Shape("Rock", s * 4.6f, 0.4f - depth, 12, 1.6f, 2, 1.8f, Own("#b87a5e"));
            // A negative z puts the sign before this piece begins, so it is seen ahead of the
            // drop.
            Sign(s * 3.9f, -0.8f, "plane");
        }
        Solids(-depth, 0, length, 6);
        // The volume reaches from a metre below the floor to 9 above the road, so it takes in
        // those who fall as well as those who fly. The next piece starts at height 0 again, 5
        // above this floor.
        return Piece("road_cliif", "Cliif", length, trigger: (0.8f, length - 0.4f, -depth - 1, 9));
    }

    /// <summary>A post at the edge of the piece before, with what one had better become.</summary>
    void Sign(float x, float z, string ride)
    {
        Shape("RoundedCylinder", x, 0.8f, z, 0.12f, 1.7f, 0.12f, Own("#ffffff"));
        Shape("RoundedBox", x, 1.9f, z, 1.3f, 1.3f, 0.1f, Own("#ffd23f"), ", round: 0.05");
        parts.Append(Invariant($"  - {{name: sign, at: [{x}, 1.9, {z - 0.08f}], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png${ride}, drawing: Sliced, size: [1.15, 1.15]}}]}}\n"));
    }

    IEnumerable<GeneratedFile> Containers()
    {
        // The stack must fill these numbers: two floors of 1.6 make 3.2, and two rows of 4 reach
        // from 3 to 11. The collider further down is built from the same constants.
        const float length = 14, high = 3.2f, from = 3, to = 11;
        string[] colors = ["#ff7a59", "#3aa7e8", "#ffc23d", "#47c07a", "#9a7bea", "#ff6fa5"];
        Strip(0, length);
        for (int row = 0; row < 2; row++)
            for (int floor = 0; floor < 2; floor++)
                foreach ((int i, float x) in new[] { -2.4f, 0, 2.4f }.Index())
                {
                    float y = 0.8f + floor * 1.6f, z = from + 2 + row * 4;
                    // Neighbours differ by 2 across, 3 upwards and 1 along, so among six colours
                    // no two that touch are alike.
                    string color = colors[(i * 2 + floor * 3 + row) % colors.Length];
                    Shape("RoundedBox", x, y, z, 2.3f, 1.56f, 3.9f, Own(color), ", round: 0.06");
                    // Ribs are 0.06 longer than the container and lie inside it otherwise, so just
                    // their ends show, as stripes on the front and back.
                    for (int rib = 0; rib < 4; rib++) Box(x - 0.84f + rib * 0.56f, y + 0.62f, z, 0.12f, 1.24f, 3.96f, Own("#ffffff"));
                }
        Solids(0, 0, length);
        Solids(high, from, to, high);
        foreach (int s in new[] { -1, 1 }) Sign(s * 3.9f, 1.2f, "plane");
        return Piece("road_container", "Container", length, top: high, trigger: (1.6f, to + 0.6f, -0.4f, 9));
    }

    IEnumerable<GeneratedFile> Wall()
    {
        const float length = 6, face = 3, high = 4;
        Strip(0, face);
        // The upper road starts right at the face, and its deep earth forms the body of the wall.
        Strip(face, length, high);
        // Holds, in the colours of a climbing hall.
        string[] colors = ["#ff5a5f", "#ffd23f", "#3aa7e8", "#47c07a", "#ff9a2e"];
        // Ten rows of four: i % 4 picks the lane and i / 4, a whole number, the row. Rows lean
        // left and right in turn. For i = 5 the hold is at x 0.75 + 0.28 = 1.03 and height 0.4 +
        // 0.36 = 0.76.
        for (int i = 0; i < 40; i++)
            Shape("Sphere", Lanes[i % 4] + (i / 4 % 2 == 0 ? -0.28f : 0.28f), 0.4f + i / 4 * 0.36f, face - 0.04f, 0.28f, 0.2f, 0.2f, Own(colors[(i * 3 + i / 4) % 5]), ", count: 8");
        // Covers the earth from 0 to 3.7; the 0.3 above it is the edge of the road slab.
        Box(0, high - 0.3f, face - 0.03f, 2 * Road, high - 0.3f, 0.08f, Own("#e9dccb"));
        Solids(0, 0, face);
        Solids(high, face, length);
        // Above the wall's own volume, and before it, this is a road like others.
        Part("top", "Normal", 0, length, top: high);
        // The volume is a thin one, from 2.3 to 3 and up to 4.5, half a metre over the edge. The
        // next piece begins 4 higher.
        return Piece("road_rockclimb", "RockClimb", length, up: high, top: high, trigger: (face - 0.7f, face, -0.4f, high + 0.5f));
    }

    IEnumerable<GeneratedFile> Plank()
    {
        const float length = 20;
        Strip(0, length, -5);
        // Lies 0.4 above the sunken strip and so hides its road and kerbs.
        Box(0, -4.6f, length / 2, 2 * Road, 0.1f, length, Water);
        foreach (float x in Lanes)
        {
            for (int i = 0; i < 10; i++) Shape("RoundedBox", x, -0.07f, 1 + i * 2, 0.62f, 0.14f, 1.94f, Own(i % 2 == 0 ? "#e0a262" : "#d39250"), ", round: 0.04");
            // From -5.1 to -0.1, so posts end inside the ground below and the planks above, with
            // no gap to see.
            for (int i = 0; i < 4; i++) Shape("RoundedCylinder", x, -2.6f, 2.5f + i * 5, 0.18f, 5, 0.18f, Own("#a9703c"));
        }
        // One slab over the full width at the height of the planks. The gaps between lanes are
        // drawn but not open to physics.
        Solids(0, 0, length, 4);
        foreach (int s in new[] { -1, 1 }) Put("art/tree.prefab", s * 4.6f, -5, 7 + s * 3, 0, 1.2f);
        return Piece("road_singleplank", "SinglePlank", length, trigger: (0.9f, length - 0.9f, -0.4f, 2.4f));
    }

    IEnumerable<GeneratedFile> Stairs()
    {
        const float length = 14, from = 1, to = 11, high = 4;
        Strip(0, from);
        Strip(from, to, 0, hasRoad: false);
        Strip(to, length, high);
        const int steps = 20;
        for (int i = 0; i < steps; i++)
        {
            // Each step is 0.5 deep and 0.2 higher than the one before, and the last one reaches
            // exactly 4. Adding 1 to the height of the box puts the underside of each at -1.
            float deep = (to - from) / steps, top = high * (i + 1) / steps;
            Box(0, top, from + (i + 0.5f) * deep, 2 * Road, top + 1, deep, Own(i % 2 == 0 ? "#f7ead2" : "#e6d2b0"));
            foreach (int s in new[] { -1, 1 }) Box(s * (Road + 0.12f), top + 0.25f, from + (i + 0.5f) * deep, 0.28f, top + 1, deep, Own("#ff9a2e"));
        }
        Solids(0, 0, from);
        // Racers move on a smooth slope, not on steps. It meets the back edge of each step, so the
        // front edges stand up to 0.2 above it.
        RampSolid(from, 0, to, high);
        // Starts 0.05 early to overlap the slope and leave no seam at the joint.
        Solids(high, to - 0.05f, length);
        // The height goes in as y here, so the part itself is raised to 4 and its mTopY stays 0.
        Part("landing", "ElevatorTop", to, length, high);
        return Piece("road_elevator", "Elevator", length, up: high, top: high, trigger: (from + 0.6f, to - 0.6f, -0.4f, high + 4));
    }

    IEnumerable<GeneratedFile> Slope()
    {
        const float length = 26, edge = 1.5f, drop = 2.5f, foot = 22, down = 8;
        Strip(0, edge);
        Strip(edge, length, -down);
        Ramp(edge, -drop, foot, -down, Way);
        foreach (int s in new[] { -1, 1 })
        {
            Sign(s * 3.9f, 0.6f, "wing");
            // Arrows down the hill.
            for (int i = 0; i < 4; i++)
            {
                // Height on the ramp's upper side at this z, by straight interpolation: z 5 gives
                // -2.5 - 3.5 / 20.5 * 5.5 = -3.44.
                float z = 5 + i * 4.2f, y = -drop - (z - edge) / (foot - edge) * (down - drop);
                // Two bars turned against each other make one arrow. The 15 is the slope's angle,
                // atan(5.5 / 20.5), written by hand; it has to follow if edge, foot, drop or down
                // change.
                Shape("Cube", s * 0.5f, y + 0.05f, z, 0.3f, 0.06f, 1.4f, Own("#ffffff"), Invariant($", turn: [15, {-s * 45}, 0]"));
            }
        }
        foreach (int s in new[] { -1, 1 }) Put("art/tree.prefab", s * 4.6f, -down, 12 + s * 3, 0, 1.3f);
        Solids(0, 0, edge);
        RampSolid(edge, -drop, foot, -down);
        // Begins 4 before the foot, where the slope is still about a metre higher, so the overlap
        // is buried and the joint closed.
        Solids(-down, foot - 4, length);
        return Piece("road_slope", "Slope", length, up: -down, trigger: (edge, foot, -down - 1, 6));
    }

    IEnumerable<GeneratedFile> End()
    {
        const float length = 44, wall = 36;
        Strip(0, length);
        for (int i = 0; i < 16; i++)
            for (int row = 0; row < 4; row++) Box(-3 + i * 0.4f, 0.03f, 0.2f + row * 0.4f, 0.4f, 0.05f, 0.4f, Own((i + row) % 2 == 0 ? "#ffffff" : "#33264d"));
        foreach (int s in new[] { -1, 1 })
        {
            // Towers in the pattern of the line, with balloons.
            for (int i = 0; i < 7; i++) Box(s * 3.75f, 0.6f + i * 0.6f, 0.8f, 0.7f, 0.6f, 0.7f, Own(i % 2 == 0 ? "#ffffff" : "#33264d"));
            foreach ((int i, string color) in new[] { "#ff5a5f", "#ffd23f", "#3aa7e8" }.Index())
            {
                Shape("Sphere", s * (3.5f + i * 0.4f), 5.3f + i % 2 * 0.7f, 0.8f, 0.8f, 1, 0.8f, Own(color));
                Shape("Cylinder", s * (3.6f + i * 0.2f), 4.6f + i % 2 * 0.3f, 0.8f, 0.03f, 1 + i % 2 * 0.6f, 0.03f, Own("#ffffff"));
            }
        }
        // Soft blocks stop everybody who is still in a hurry.
        for (int i = 0; i < 5; i++)
            for (int floor = 0; floor < 2; floor++) Shape("RoundedBox", -2.6f + i * 1.3f, 0.65f + floor * 1.25f, wall + 0.6f, 1.28f, 1.24f, 1.2f, Own((i + floor) % 2 == 0 ? "#ff6fa5" : "#ffffff"), ", round: 0.25");
        Solids(0, 0, length);
        // The blocks are drawn about 2.5 high, but the collider goes up to 8, so those who arrive
        // in the air are stopped too.
        Solids(8, wall, wall + 1, 8);
        // Those who watch; each row jumps in its own time.
        for (int row = 0; row < 2; row++)
            parts.Append(Invariant($"  - {{name: crowd, components: [{{type: MeshRenderer, mesh: {Folder}art/road/crowd{row}.mesh, materials: [art/white.mat, art/white.mat, art/white.mat, art/white.mat, art/white.mat]}}, {{type: TweenPlayer, to: [0, 0.28, 0], seconds: {0.24f + row * 0.05f}, ease: QuadOut, loops: -1, backAndForth: true}}]}}\n"));
        // With neither solid nor trigger, the ground comes from the colliders above and the layer
        // stays Default.
        return Piece("road_end", "End", length);
    }

    /// <summary>
    /// A mesh without a prefab: End refers to it by this path and row number. It must run while the
    /// mesh builder is empty, and it clears it again.
    /// </summary>
    GeneratedFile Crowd(int row)
    {
        string[] coats = ["#ff5a5f", "#3aa7e8", "#ffd23f", "#9a7bea", "#47c07a", "#ff9a2e"], hair = ["#5b3a2a", "#e8b04a", "#33264d", "#c8643c"];
        foreach (int s in new[] { -1, 1 })
            for (int i = row; i < 14; i += 2)
            {
                // Row 0 takes the even places and row 1 the odd ones, further out and 0.3 higher,
                // so those behind look through the gaps.
                float x = s * (4.2f + row * 0.7f), z = 2.5f + i * 1.3f, y = row * 0.3f;
                // Adding 1 to s gives 0 or 2, which keeps the index from going negative and gives
                // the two sides different coats.
                string coat = Own(coats[(i * 5 + s + 1) % 6]), skin = Own(i % 3 == 0 ? "#c98a5c" : "#ffd9b0");
                Shape("Capsule", x, y + 0.45f, z, 0.5f, 1, 0.5f, coat, ", count: 10");
                Shape("Sphere", x, y + 1.12f, z, 0.46f, 0.46f, 0.46f, skin, ", count: 12");
                Shape("Sphere", x + s * 0.05f, y + 1.2f, z, 0.48f, 0.4f, 0.5f, Own(hair[(i * 3 + s + 1) % 4]), ", count: 12");
                foreach (int side in new[] { -1, 1 })
                {
                    // Subtracting s puts the eyes on the side towards the road; the hair above is
                    // moved the other way.
                    Shape("Sphere", x - s * 0.21f, y + 1.12f, z + side * 0.09f, 0.06f, 0.1f, 0.08f, Own("#33264d"), ", count: 8");
                    Shape("Capsule", x, y + 1.1f, z + side * 0.32f, 0.13f, 0.62f, 0.13f, coat, Invariant($", turn: [{side * 24}, 0, 0], count: 8"));
                    // The hand sits where the tilted arm ends: half its length at 24 degrees leads
                    // 0.13 outwards and 0.28 up, to about 0.45 and 1.38. Change the arm's turn or
                    // length and this has to move with it.
                    Shape("Sphere", x, y + 1.42f, z + side * 0.45f, 0.17f, 0.17f, 0.17f, skin, ", count: 8");
                }
            }
        GeneratedFile made = File("art/road/crowd" + row + ".mesh", mesh.ToString());
        mesh.Clear();
        return made;
    }
}
