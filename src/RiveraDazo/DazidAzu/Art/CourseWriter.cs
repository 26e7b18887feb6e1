/*
 * Turns words such as "road12" or "wall" into two texts: shapes for the eye, and objects with
 * colliders, triggers and prefabs for the game. Add picks the method for a word, and each piece
 * moves the shared mark "way" on, while z is always its negative. Plain ground is not written at
 * once: it stays open from "from" to "way" until Edge lays it, at a gap, at a change of height or
 * in Finish. So Add comes first, for piece after piece, then Finish once, and only then are Mesh
 * and Things read.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// Builds one lane, piece after piece, from the words of "levels.map". It goes towards −z; each piece begins where the one
/// before ended. Sizes are those of the slider, 0 to 1: a runner is 0.2 + 9.8 times as many metres tall.
/// </summary>
sealed class CourseWriter(int look)
{
    const string Folder = "riveradazo/dazidazu/", Space = "DazidAzu.";

    /// <summary>The start's height in the world: who falls has lost at -60, just above the sea, and nobody likes to wait for it.</summary>
    public const int StartHeight = -38;

    /// <summary>Metres across, and of ground behind the start.</summary>
    const float Wide = 7, Behind = 12;

    /// <summary>Of what only the strong can pass.</summary>
    const float High = 11;

    /// <summary>Road, its stripes, its rim.</summary>
    static readonly string[][] looks =
    [
        ["#ffe3ad", "#ffd58d", "#ff8f5c"], ["#d9f2c4", "#c4e8a8", "#4fb477"], ["#ffd9e4", "#ffc6d7", "#ec6a9c"], ["#dfe6ff", "#ccd7ff", "#6f83e8"],
    ];

    /// <summary>
    /// What is seen goes to the first and what is touched to the second, so whoever moves or
    /// resizes a piece usually has to change both.
    /// </summary>
    readonly StringBuilder mesh = new(), things = new();
    /// <summary>
    /// Seeded with the look, so that the same words with the same look give the same flowers. One
    /// more draw anywhere shifts all the flowers after it.
    /// </summary>
    readonly Random random = new(look);

    /// <summary>How far it has come, how high, and where the present ground began.</summary>
    float way, height, from = -Behind;

    /// <summary>
    /// Whole only after Finish; before that the last stretch of ground is missing here and in
    /// Things.
    /// </summary>
    public string Mesh => mesh.ToString();
    public string Things => things.ToString();

    /// <summary>
    /// The looks repeat after the last: with four of them, look 5 takes the colours of look 1. A
    /// negative look would give a negative index and throw.
    /// </summary>
    string[] hues => looks[look % looks.Length];

    public void Add(string word)
    {
        // Only digits at the end are cut off: "road12" gives "road" and 12, while "?fan" keeps its
        // mark.
        string name = word.TrimEnd("0123456789".ToCharArray());
        // No number means 0, so "road" alone adds nothing. Pieces with a fixed length ignore the
        // number: "wall5" is the same as "wall".
        int length = name.Length < word.Length ? int.Parse(word[name.Length..]) : 0;
        switch (name)
        {
            case "road": Road(length); break;
            case "wall": Wall(); break;
            case "gap": Fork(); break;
            case "bars": Bars(); break;
            case "spikes": Spikes(length); break;
            case "pool": Pool(length); break;
            case "bridge": Bridge(length); break;
            case "fan": Fan(); break;
            case "stairs": Stairs(); break;
            case "pad": Pad(); break;
            case "door": Door(); break;
            case "bus": Bus(); break;
            case "plank": Plank(); break;
            case "seesaw": Seesaw(); break;
            case "?fan": Guide("tag16"); break;
            case "?pool": Guide("tag17"); break;
            case "?fork": Guide("tag18"); break;
            case "?stairs": Guide("tag19"); break;
            default: throw new FormatException("'" + word + "' is no piece of a course");
        }
    }

    /// <summary>
    /// A decimal comma would break one number into two, so fractions must pass through here or
    /// through Invariant. Put straight into a Thing text, they would follow the machine's culture.
    /// </summary>
    static string At(float x, float y, float z) => Invariant($"[{x}, {y}, {z}]");
    /// <summary>
    /// Only the first line gets the dash. A text of several lines must bring four blanks for each
    /// further key, so that it stands level with the first.
    /// </summary>
    void Thing(string text) => things.Append("  - ").Append(text).Append('\n');

    /// <summary>
    /// The position is the shape's middle, so what stands on the road is raised by half its height.
    /// Further keys in "more" must begin with a comma.
    /// </summary>
    void Shape(string shape, float x, float y, float z, float wide, float high, float deep, string color, string more = "") =>
        mesh.Append(Invariant($"- {{shape: {shape}, size: [{wide}, {high}, {deep}], at: [{x}, {y}, {z}], color: \"{color}\"{more}}}\n"));

    void Box(float x, float y, float z, float wide, float high, float deep, string color, float round = 0.1f) => Shape("RoundedBox", x, y, z, wide, high, deep, color, Invariant($", round: {round}"));

    static string Solid(float wide, float high, float deep, string more = "") => $"{{type: BoxCollider, size: {At(wide, high, deep)}{more}}}";

    /// <summary>What is trodden on from the last edge up to here becomes one solid thing: seams would catch small feet.</summary>
    void Edge()
    {
        // After "road10" at the start, the ground goes from -12 to 10: 22 m long, its middle at z
        // = 1. Two gaps in a row leave a length of 0, and nothing is written. "from" stays as it
        // is, so the caller has to move it.
        float length = way - from;
        if (length <= 0) return;
        // Six metres thick and centred 3 below, so its top is exactly at "height", where feet
        // stand.
        Thing($"{{name: ground, layer: Terrain, at: {At(0, height - 3, -(from + way) / 2)}, components: [{Solid(Wide, 6, length)}]}}");
        Box(0, height - 0.7f, -(from + way) / 2, Wide, 1.38f, length, hues[0]);
        foreach (int side in new[] { -1, 1 }) Box(side * (Wide / 2 - 0.1f), height - 0.62f, -(from + way) / 2, 0.5f, 1.5f, length, hues[2], 0.2f);
        // Stripes tell how fast one is.
        for (float z = MathF.Ceiling(from / 5) * 5 + 1; z < way - 1; z += 5) Shape("Cube", 0, height - 0.02f, -z, Wide - 0.7f, 0.06f, 1.6f, hues[1]);
        // One flower every 3 to 8 m, on a random side.
        for (float z = from + 2; z < way - 1; z += 3 + 5 * random.NextSingle()) Flower(random.Next(2) * 2 - 1, z);
        // At the sides: the view goes down with whoever falls off its end, and one in the middle would hide him.
        for (float z = from + 4; z < way; z += 30)
            foreach (int side in new[] { -1, 1 }) Shape("Cylinder", side * 2.6f, height - 14, -z, 1.4f, 26, 1.4f, "#c9b8a8");
    }

    /// <summary>At the roadside, where it shows how small the small are.</summary>
    void Flower(int side, float z)
    {
        // Between 2.75 and 3.1 m from the middle: still on the road, just inside the rim, which
        // begins at 3.15.
        float x = side * (2.75f + 0.35f * random.NextSingle()), tall = 0.35f + 0.4f * random.NextSingle();
        if (random.Next(3) == 0)
        {
            Shape("Cylinder", x, height + tall * 0.3f, -z, 0.14f, tall * 0.6f, 0.14f, "#fff6e8");
            Shape("Sphere", x, height + tall * 0.65f, -z, 0.5f, 0.34f, 0.5f, "#f0524f");
            return;
        }
        Shape("Cylinder", x, height + tall / 2, -z, 0.05f, tall, 0.05f, "#4fa352");
        Shape("Sphere", x, height + tall, -z, 0.3f, 0.14f, 0.3f, new[] { "#ffffff", "#ff8fc0", "#ffcf4a", "#a98bf5" }[random.Next(4)]);
        Shape("Sphere", x, height + tall + 0.06f, -z, 0.12f, 0.1f, 0.12f, "#ffb01f");
    }

    /// <summary>
    /// Edge must come before the step, or the old ground would reach across the hole. Afterwards
    /// "way" is the far side, so callers reckon back from it to find the middle or the near side.
    /// </summary>
    void Gap(float length)
    {
        Edge();
        way += length;
        from = way;
    }

    /// <summary>
    /// Only the mark moves; the ground below follows with the next Edge. That is why pieces can put
    /// things on ground that is not written yet.
    /// </summary>
    void Road(float length) => way += length;

    /// <summary>Its lower rows are missing: the strong break it, the tiny slip below.</summary>
    void Fork() => Bricks(1);

    void Wall() => Bricks(0);

    void Bricks(float above)
    {
        // Six rows of 0.9 make 5.4 m. With "above" at 1 the lowest bricks begin a metre over the
        // road, and that metre stays free.
        const float Tall = 0.9f;
        way += 4;
        var bricks = new StringBuilder();
        // Even rows have five whole bricks; odd ones have four between two halves, so that the
        // joints do not lie above each other.
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < 5 + row % 2; i++)
            {
                bool isHalf = row % 2 == 1 && (i is 0 or 5);
                // Whole bricks are 1.38 apart: in even rows at -2.76 to 2.76, in odd ones at -2.07
                // to 2.07, with the halves at 3.1 on either side.
                float x = row % 2 == 0 ? (i - 2) * 1.38f : i == 0 ? -3.1f : i == 5 ? 3.1f : (i - 2.5f) * 1.38f;
                bricks.Append($"      - {{from: {Folder}props/brick{(row + i) % 3}.prefab, at: {At(x, above + (row + 0.5f) * Tall, 0)}{(isHalf ? ", scale: [0.5, 1, 1]" : "")}}}\n");
            }
        // The runner comes from +z, so the centre at 0.7 moves the trigger towards him: it starts
        // 2.5 m before the bricks and ends 1.1 m behind them.
        Thing($"name: wall\n    tag: tag6\n    at: {At(0, height, -way)}\n    components: [{Solid(Wide, 8, 3.6f, ", isTrigger: true, center: [0, 4, 0.7]")}, {{type: {Space}Bricks}}]\n    children:\n{bricks.ToString().TrimEnd()}");
        // They stand aside, where nobody runs.
        if (above > 0)
            foreach (int side in new[] { -1, 1 }) Box(side * 3.15f, height + above / 2, -way, 0.7f, above, 0.9f, "#8f9bb3");
        way += 3;
    }

    /// <summary>Iron bars, a big step apart.</summary>
    void Bars()
    {
        // The way through: each side is closed by (7 - 1.2) / 2 = 2.9 m, which leaves 1.2 m open
        // in the middle.
        const float Apart = 1.2f;
        way += 3;
        Thing($"{{name: tight, at: {At(0, height, -way)}, components: [{Solid(Wide, 6, 2, ", isTrigger: true, center: [0, 3, 0.9]")}, {{type: {Space}TightPlace}}]}}");
        foreach (int side in new[] { -1, 1 })
        {
            float wide = (Wide - Apart) / 2;
            // One solid block for each side, whatever the bars look like. At 11 m it is higher
            // than the tallest runner, who has 10.
            Thing($"{{name: bars, at: {At(side * (Apart + wide) / 2, height + High / 2, -way)}, components: [{Solid(wide, High, 0.5f)}]}}");
            for (float x = Apart / 2 + 0.12f; x < Wide / 2 + 0.1f; x += 0.93f) Shape("Cylinder", side * x, height + High / 2, -way, 0.22f, High, 0.22f, x < 1 ? "#ffc53d" : "#5d6b86");
        }
        // Crossbeams are only drawn. They have no collider, so the one over the opening stops
        // nobody.
        foreach (float y in new[] { 2.6f, 6.6f, High }) Box(0, height + y, -way, Wide + 0.4f, 0.34f, 0.4f, "#44516b", 0.12f);
        way += 2;
    }

    void Spikes(float length)
    {
        // The ground runs on beneath, since there is no Gap here. The trigger covers the full
        // width, also the middle, where no cones stand.
        Thing($"{{name: spikes, tag: tag3, at: {At(0, height, -(way + length / 2))}, components: [{Solid(Wide, 3, length, ", isTrigger: true, center: [0, 1.4, 0]")}]}}");
        Box(0, height + 0.02f, -(way + length / 2), Wide - 0.8f, 0.08f, length, "#7d6a86", 0.03f);
        // Rows are 0.9 apart; the cones stand at 0.7, 1.6 and 2.5 m on both sides.
        for (float z = way + 0.4f; z < way + length - 0.2f; z += 0.9f)
            for (int i = -3; i <= 3; i++)
                if (i != 0) Shape("Cone", i * 0.9f - Math.Sign(i) * 0.2f, height + 0.34f, -z, 0.4f, 0.66f, 0.4f, "#f4f1ff", ", count: 6");
        way += length;
    }

    void Pool(float length)
    {
        const float Deep = 2.6f;
        Gap(length);
        // Gap has already moved "way": a pool of 8 after "road10" ends at 18, and its middle is at
        // z = -14.
        float middle = -(way - length / 2);
        // A metre longer than the pool, so it reaches half a metre under the road at both ends and
        // leaves no slit.
        Thing($"{{name: bottom, layer: Terrain, at: {At(0, height - Deep - 0.5f, middle)}, components: [{Solid(Wide, 1, length + 1)}]}}");
        Box(0, height - Deep - 0.5f, middle, Wide, 1, length + 0.6f, "#8fd8e8");
        foreach (int side in new[] { -1, 1 }) Box(side * (Wide / 2 - 0.1f), height - 1.45f, middle, 0.5f, 3.1f, length + 0.4f, hues[2], 0.2f);
        foreach (float end in new[] { way - length, way }) Box(0, height + 0.01f, -end, Wide - 0.5f, 0.12f, 0.3f, "#ffffff", 0.05f);
        // The water's box goes from the bottom, 2.6 below the road, to 0.35 above it.
        Thing($"{{from: {Folder}props/water.prefab, at: {At(0, height, middle)}, set: {{$root.BoxCollider: {{size: {At(Wide, Deep + 0.35f, length)}, center: {At(0, (0.35f - Deep) / 2, 0)}}}, $surface: {{scale: {At((Wide - 0.5f) / 10, 1, length / 10)}}}}}}}");
    }

    void Bridge(float length)
    {
        // Before Gap, while "way" is still the near edge.
        Sign(way - 1.2f);
        Gap(length);
        // "way" only grows, so a later bridge of at least a metre gets ids of its own. Equal ids
        // would mix up the planks and the sounds.
        string id = "planks" + (int)way;
        var planks = new StringBuilder();
        // Places are relative to the bridge's middle: for a length of 6 they go from 2.5 to -2.5,
        // the nearest first. The ten blanks put each one under the children of "planks".
        for (float z = 0.5f; z < length; z++) planks.Append($"          - {{from: {Folder}props/plank.prefab, at: {At(0, 0.09f, length / 2 - z)}}}\n");
        // A raw string with a single $ cannot double its braces, so each literal one is put in as
        // a string.
        Thing($"""
            name: bridge
                layer: L13
                at: {At(0, height - 0.2f, -(way - length / 2))}
                components: [{Solid(5, 0.4f, length + 0.02f)}, {"{"}type: {Space}BridgePlanks, planks: ${id}, creak: $creak{(int)way}.SoundSource{"}"}]
                children:
                  - {"{"}name: load, tag: tag11, components: [{Solid(5, 4, length, ", isTrigger: true, center: [0, 2.2, 0]")}]{"}"}
                  - {"{"}id: creak{(int)way}, name: creak, components: [{"{"}type: SoundSource, clip: {Folder}sounds/creak.wav, playOnStart: false{"}"}]{"}"}
                  - id: {id}
                    name: planks
                    children:
            {planks.ToString().TrimEnd()}
            """);
    }

    /// <summary>Nobody heavy! It stands where neither a giant hides it nor it hides him who races a rival.</summary>
    void Sign(float way)
    {
        // The parameter hides the field of the same name: everything here is reckoned from the
        // place handed in.
        const float X = 3.35f;
        float y = height + 5;
        Shape("Cylinder", X, height + 2.2f, -way, 0.24f, 4.4f, 0.24f, "#ffffff");
        Shape("Cylinder", X, y, -way, 2.6f, 0.2f, 2.6f, "#ee3f3f", ", turn: [90, 0, 0]");
        // Each further layer lies a little nearer to the runner, at +z, or the one behind would
        // cover it.
        Shape("Cylinder", X, y, -way + 0.04f, 2, 0.2f, 2, "#ffffff", ", turn: [90, 0, 0]");
        Box(X, y - 0.2f, -way + 0.12f, 1.1f, 0.75f, 0.12f, "#2b3550", 0.05f);
        Shape("Cylinder", X, y + 0.32f, -way + 0.12f, 0.5f, 0.12f, 0.5f, "#2b3550", ", turn: [90, 0, 0]");
        Shape("Cube", X, y, -way + 0.2f, 0.24f, 2.2f, 0.1f, "#ee3f3f", ", turn: [0, 0, 45]");
    }

    void Fan()
    {
        const float Ledge = 2.6f;
        way += 6;
        // Before Raise, because the fan stands on the lower road. The arrow comes after it, and
        // 1.3 below the new height is the middle of the ledge's face.
        Thing($"{{from: {Folder}props/fan.prefab, at: {At(0, height, -(way - 2))}}}");
        Raise(Ledge);
        Shape("Arrow", 0, height - 1.3f, -way + 0.05f, 1.2f, 1.7f, 0.1f, "#ffffff");
    }

    void Raise(float by)
    {
        // The old ground has to be laid while "height" is still the old one. Then the new ground
        // begins at the same place, only higher.
        Edge();
        from = way;
        height += by;
        // A high ledge gets a face, which reaches a bit below the lower road. Low steps get none;
        // Stairs draws their edges itself.
        if (by > 1) Box(0, height - by / 2 - 0.2f, -way - 0.14f, Wide, by + 0.3f, 0.3f, hues[1]);
    }

    void Stairs()
    {
        const int Steps = 4;
        // Four steps lift the rest of the course by 1.2 m. One step is already higher than the
        // smallest runner, who has 0.2 m.
        const float Step = 0.3f, Deep = 0.9f;
        way += 2;
        Thing($"{{name: stairs, tag: tag15, at: {At(0, height, -way)}, components: [{Solid(Wide, 6, 2.4f, ", isTrigger: true, center: [0, 3, 0]")}]}}");
        for (int i = 0; i < Steps; i++)
        {
            // Closes the step before, so each one is a solid thing of its own, too short for
            // stripes, flowers or pillars.
            Raise(Step);
            Box(0, height - 0.14f, -way - 0.1f, Wide - 0.6f, 0.32f, 0.24f, "#ffffff", 0.05f);
            way += Deep;
        }
        way += 1;
    }

    void Pad()
    {
        // The trigger covers metres 1 to 4 of the five, a little less than the plate that is seen.
        Thing($"{{name: pad, tag: tag5, at: {At(0, height, -(way + 2.5f))}, components: [{Solid(Wide, 4, 3, ", isTrigger: true, center: [0, 2, 0]")}]}}");
        Box(0, height + 0.03f, -(way + 2.5f), Wide - 1.2f, 0.1f, 4.4f, "#2f3f8f", 0.04f);
        for (int i = 0; i < 3; i++)
            foreach (int side in new[] { -1, 1 }) Shape("Cube", side * 0.95f, height + 0.09f, -(way + 1.2f + i * 1.2f), 2.1f, 0.04f, 0.42f, i % 2 == 0 ? "#ffe14a" : "#ffb52e", Invariant($", turn: [0, {side * 28}, 0]"));
        way += 5;
    }

    /// <summary>A heavy curtain, which holds everybody up, and the small the most.</summary>
    void Door()
    {
        // The opening. A runner above about 0.61 on the slider is taller than 6.2 m.
        const float Open = 4.6f, Tall = 6.2f;
        way += 2.5f;
        Thing($"{{name: door, tag: tag9, at: {At(0, height, -way)}, components: [{Solid(Open, Tall, 1.6f, Invariant($", isTrigger: true, center: [0, {Tall / 2}, 0]"))}]}}");
        // Fills the space from the opening's top to 11 m, so that nobody gets through above it.
        Thing($"{{name: beam, at: {At(0, height + (Tall + High) / 2, -way)}, components: [{Solid(Wide, High - Tall, 0.8f)}]}}");
        Box(0, height + Tall + 0.5f, -way, Wide + 0.3f, 1, 1, "#8a5a3c", 0.2f);
        foreach (int side in new[] { -1, 1 })
        {
            // (7 - 4.6) / 2 = 1.2 m on each side, with its middle 2.9 m from the centre.
            float post = (Wide - Open) / 2;
            Thing($"{{name: post, at: {At(side * (Open + post) / 2, height + High / 2, -way)}, components: [{Solid(post, High, 0.8f)}]}}");
            Box(side * (Open + post) / 2, height + Tall / 2, -way, post, Tall, 1, "#a8714c", 0.2f);
        }
        // Nine strips, half a metre apart from -2 to 2, hang from the top of the opening.
        for (int i = 0; i < 9; i++) Thing($"{{from: {Folder}props/strip{i % 2}.prefab, at: {At((i - 4) * 0.5f, height + Tall, -way)}}}");
        way += 2.5f;
    }

    /// <summary>A bus on balloons above a hole. Who is tall enough to reach it gets it down, and walks over its roof.</summary>
    void Bus()
    {
        const float Hole = 6.4f, Ledge = 1.7f;
        Road(5);
        // The tiny look over the road so low that they see no hole: both its edges are red.
        foreach (float edge in new[] { -0.6f, Hole + 0.1f }) Box(0, height - 0.3f, -(way + edge), Wide - 0.7f, 0.7f, edge < 0 ? 1.3f : 0.4f, "#ee3f3f");
        // The red edges had to be drawn before this, while "way" was the near side of the hole.
        Gap(Hole);
        float middle = -(way - Hole / 2);
        foreach (int side in new[] { -1, 1 })
        {
            // Ledges along both sides, with their tops 2.7 m below the road. Between them 3.6 m
            // stay open.
            Thing($"{{name: ledge, at: {At(side * (Wide / 2 - Ledge / 2), height - 3.7f, middle)}, components: [{Solid(Ledge, 2, Hole)}]}}");
            Box(side * (Wide / 2 - Ledge / 2), height - 3.7f, middle, Ledge, 2, Hole + 0.2f, "#b98f6c", 0.2f);
        }
        Thing($"{{from: {Folder}props/bus.prefab, at: {At(0, height + 3, middle)}}}");
        way += 1;
    }

    /// <summary>A drawbridge that stands upright. It takes strength to push it over.</summary>
    void Plank()
    {
        const float Hole = 7;
        Road(5);
        Gap(Hole);
        // Set at the near edge, unlike the seesaw, which is set at the middle of its hole.
        Thing($"{{from: {Folder}props/drawbridge.prefab, at: {At(0, height, -(way - Hole))}}}");
    }

    void Seesaw()
    {
        const float Hole = 9;
        Gap(Hole);
        Thing($"{{from: {Folder}props/seesaw.prefab, at: {At(0, height, -(way - Hole / 2))}}}");
    }

    /// <summary>It explains what comes next.</summary>
    void Guide(string tag) => Thing($"{{name: guide, tag: {tag}, at: {At(0, height, -way - 1.5f)}, components: [{Solid(Wide, 12, 2, ", isTrigger: true, center: [0, 5, 0]")}]}}");

    /// <summary>The chest, and room to cheer.</summary>
    public void Finish()
    {
        // The trigger lies from 3.5 to 6.5 m ahead, around the painted line.
        Thing($"{{name: goal, tag: tag2, at: {At(0, height, -(way + 5))}, components: [{Solid(Wide, 12, 3, ", isTrigger: true, center: [0, 6, 0]")}]}}");
        // Two rows of seven: i / 7 is a whole division, so tile 9 is in column 2 of the second
        // row, at x = -0.9 and 4.5 m ahead.
        for (int i = 0; i < 14; i++) Shape("Cube", (i % 7 - 3) * 0.9f, height + 0.02f, -(way + 3.6f + i / 7 * 0.9f), 0.9f, 0.05f, 0.9f, (i + i / 7) % 2 == 0 ? "#ffffff" : "#2b3550");
        Thing($"{{from: {Folder}props/chest.prefab, at: {At(0, height, -(way + 19))}}}");
        way += 28;
        // No piece follows that would lay the last ground, so it is done here.
        Edge();
    }
}
