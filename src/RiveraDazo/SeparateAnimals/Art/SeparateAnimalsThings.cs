/*
 * Writes prefab templates and level files as text. Make is the way in: it runs through the tables
 * Animals and Arcs, lets Template and Obstacle write one prefab each, and then turns each level
 * from LevelMaps into JSON through Level. Text puts Folder before each name. Floats are formatted
 * with the invariant culture, because a decimal comma would split the numbers in the bracketed
 * lists.
 */
using System.Globalization;
using Engine;

namespace Art;

/// <summary>
/// The templates of animals, farmers and obstacles, and the level files. "levels.map" tells those in short: a template, where it
/// lies, and for an obstacle its turn in degrees and its scale.
/// </summary>
sealed class SeparateAnimalsThings : Generator
{
    const string Folder = "riveradazo/separateanimals/", Sprites = Folder + "sprites.png$", Namespace = "SeparateAnimals.";

    /// <summary>Of hedges, in metres.</summary>
    public const float Thickness = 0.36f, ArcRadius = 1.2f;

    /// <summary>Pixels of a bow's picture.</summary>
    public const int ArcSize = 400;

    /// <summary>
    /// Kind is the subfolder of the prefab and also picks ring, faces, layer and component in
    /// Template. An empty Kind gives a bare figure without body or collider.
    /// </summary>
    public sealed record Animal(string Name, string Kind, string Fur, string Belly);
    public sealed record Bow(string Name, float Degrees);

    /// <summary>
    /// The lower-case name is also the sprite name, so a new entry needs sprites for the head,
    /// "-foot" and "-body": "Bear" uses bear, bear-foot and bear-body.
    /// </summary>
    public static readonly Animal[] Animals =
    [
        new("Bear", "attack", "brown", "brown-light"), new("Cat", "attack", "purple", "white"), new("Lion", "attack", "yellow", "cream"),
        new("Snake", "attack", "green", "lime-light"), new("Tiger", "attack", "orange", "cream"), new("Wolf", "attack", "slate", "grey"),
        new("Monkey", "defense", "brown", "orange-light"), new("Mouse", "defense", "grey", "white"), new("Penguin", "defense", "blue", "white"),
        new("Pig", "defense", "pink", "pink-light"), new("Rhinoceros", "defense", "teal", "grey"), new("Sheep", "defense", "grey", "white"),
        new("Farmer", "", "blue", "sky"),
    ];

    /// <summary>
    /// Name serves as sprite and file name alike; Degrees is how far the bow reaches round its
    /// circle.
    /// </summary>
    public static readonly Bow[] Arcs = [new("arc1", 90), new("arc2", 150), new("arc3", 230)];

    public override IEnumerable<GeneratedFile> Make()
    {
        // Bear goes to art/prefabs/attack/bear.prefab, while Farmer, having no Kind, lies directly
        // in art/prefabs.
        foreach (Animal animal in Animals)
            yield return Text("art/prefabs/" + (animal.Kind == "" ? "" : animal.Kind + "/") + animal.Name.ToLowerInvariant() + ".prefab", Template(animal));

        // The box is 2 + 0.36 * 0.8 = 2.288 long and 0.36 high.
        yield return Obstacle("line", 360, 90, Invariant($"BoxCollider2D, size: [{2 + Thickness * 0.8f}, {Thickness}]"));
        foreach (Bow arc in Arcs) yield return Obstacle(arc.Name, ArcSize, ArcSize, "PolygonCollider2D, paths: [{points: [" + Around(arc.Degrees) + "]}]");
        yield return Obstacle("circle", 200, 200, "CircleCollider2D, radius: 0.71");
        yield return Obstacle("triangles", 220, 200, "PolygonCollider2D, paths: [{points: [[0, 0.7], [0.8, -0.7], [-0.8, -0.7]]}]");

        MapLevels maps = LevelMaps(Folder);
        // Files count from 1 while the array counts from 0, so maps[0] becomes lv1json.json.
        for (int i = 0; i < maps.Length; i++) yield return Text("prefab/levelcomponents/lv" + (i + 1) + "json.json", Level(maps[i]));
    }

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Template(Animal animal)
    {
        string name = animal.Name.ToLowerInvariant();
        // One sliced sprite as a single line of flow syntax; "more" lands inside its closing
        // brace, which is how the head takes its children.
        string Part(string part, string sprite, float x, float y, float width, float height, int order, string more = "") =>
            Invariant($"{{name: {part}, at: [{x}, {y}, 0], components: [{{type: SpriteRenderer, sprite: {Sprites}{sprite}, drawing: Sliced, size: [{width}, {height}], sortingOrder: {order}}}]{more}}}");

        (string ring, string face, string win, string loss, string glad) = animal.Kind switch
        {
            "attack" => ("hunter-ring", "hungry", "fooled", "full", "Loss"),
            "defense" => ("prey-ring", "worried", "glad", "worried", "Win"),
            _ => ("farmer-ring", "calm", "glad", "worried", "Win"),
        };
        // "glad" completes a property name: hunters get hopsAtLoss, as the player's loss is their
        // meal, and the others hopsAtWin.
        string faces = $$"""{type: {{Namespace}}AnimalFace, usual: {{Sprites}}{{face}}, atWin: {{Sprites}}{{win}}, atLoss: {{Sprites}}{{loss}}, hopsAt{{glad}}: true}""";
        string look = Invariant($$"""
            {name: face, at: [0, -0.04, 0], components: [{type: SpriteRenderer, sprite: {{Sprites}}{{face}}, drawing: Sliced, size: [0.78, 0.585], sortingOrder: 5}, {{faces}}]}
            """);
        // Braces open a hole in this kind of string, so literal ones are put in through holes of
        // their own.
        string parts = $"""
            components: [{"{"}type: SortingGroup{"}"}, {"{"}type: ClipPlayer, clips: [{Folder}idle.anim, {Folder}walk.anim]{"}"}, {"{"}type: BoneFigure{"}"}, {"{"}type: {Namespace}DepthOrder{"}"}]
            children:
              - {Part("ring", ring, 0, 0.02f, 0.92f, 0.46f, 0)}
              - {Part("left", name + "-foot", -0.15f, 0.03f, 0.25f, 0.17f, 1)}
              - {Part("right", name + "-foot", 0.15f, 0.03f, 0.25f, 0.17f, 1)}
              - {Part("body", name + "-body", 0, 0.24f, 0.66f, 0.52f, 2)}
              - {Part("head", name, 0, 0.54f, 0.98f, 0.98f, 3, ", children: [" + look.Trim() + "]")}
            """;
        // The farmer's parts sit at the root; animals carry theirs under a Spine child, which
        // BaseAnimal looks up by that name.
        if (animal.Kind == "") return "name: Farmer\n" + parts + "\n";

        (string layer, string type) = animal.Kind == "attack" ? ("L12", "AttackAnimal") : ("L13", "DefenseAnimal");
        // The parts span several lines, and only the first takes its indent from the hole. The
        // others get four spaces added, or they would fall out of Spine; line ends are made
        // uniform first so that the replacement meets "\n" alone.
        return $$"""
            name: {{animal.Name}}
            layer: {{layer}}
            components:
              - {type: CircleCollider2D, radius: 0.46, friction: 0.1}
              - {type: Body2D, mass: 4, drag: 6, gravityScale: 0, freeze: RotationZ}
              - {type: {{Namespace}}{{type}}}
            children:
              - name: Spine
                at: [0, -0.45, 0]
                scale: [1.2, 1.2, 1]
                {{parts.ReplaceLineEndings("\n").Replace("\n", "\n    ")}}

            """;
    }

    /// <summary>
    /// Width and height are pixels of the picture and are divided by Metre for the size in the
    /// scene; the collider text comes ready-made and is not scaled with them.
    /// </summary>
    static GeneratedFile Obstacle(string name, int width, int height, string collider) => Text("art/prefabs/obstacle/obstacle_" + name + ".prefab", Invariant($$"""
        name: Obstacle
        layer: L14
        components:
          - {type: SpriteRenderer, sprite: {{Sprites}}{{name}}, drawing: Sliced, size: [{{width / SeparateAnimalsSprites.Metre}}, {{height / SeparateAnimalsSprites.Metre}}], sortingOrder: 60}
          - {type: {{collider}}, friction: 0.1}

        """));

    /// <summary>The edge of a bow that stands open below.</summary>
    static string Around(float degrees)
    {
        // Twelve steps give 13 points a side, so 26 in all. Zero degrees points up, as x is the
        // sine and y the cosine, which leaves the gap at the bottom.
        const int Steps = 12;
        var points = new List<string>();
        void Add(float share, float radius)
        {
            (float sin, float cos) = MathF.SinCos((share - 0.5f) * (degrees + 12) * MathF.PI / 180);
            points.Add(Invariant($"[{sin * radius:0.###}, {cos * radius:0.###}]"));
        }
        // Outer edge (radius 1.38) from left to right, then the inner one (1.02) back. The
        // opposite order keeps the outline from crossing itself.
        for (int i = 0; i <= Steps; i++) Add(i / (float)Steps, ArcRadius + Thickness / 2);
        for (int i = Steps; i >= 0; i--) Add(i / (float)Steps, ArcRadius - Thickness / 2);
        return string.Join(", ", points);
    }

    /// <summary>
    /// Each line reads: name, x, y, turn, scale. Lines starting with # are skipped; any other must
    /// hold at least a name, since words[0] is read unchecked.
    /// </summary>
    static string Level(string[] lines)
    {
        var things = new List<string>();
        foreach (string line in lines.Where(l => !l.StartsWith('#')))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Only a missing word falls back; one that is no number throws. "Bear 1 2" yields
            // position (1, 2, 0), turn 0 and scale 1.
            float Value(int i, float otherwise) => i < words.Length ? float.Parse(words[i], CultureInfo.InvariantCulture) : otherwise;
            float scale = Value(4, 1);
            static string Vector(float x, float y, float z) => Invariant($$"""{"x": {{x}}, "y": {{y}}, "z": {{z}}}""");
            things.Add($$"""{"mName": "{{words[0]}}", "mPosition": {{Vector(Value(1, 0), Value(2, 0), 0)}}, "mRotation": {{Vector(0, 0, Value(3, 0))}}, "mSacle": {{Vector(scale, scale, 1)}}}""");
        }
        return "{\"mLvInfo\": [\n" + string.Join(",\n", things) + "\n]}\n";
    }
}
