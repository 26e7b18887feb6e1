/*
 * Writes for each side the eight tower bodies, the archer, his bow and string and the prefab that
 * joins them, for all but the player also a rival, and at last one ruin that all towers share.
 * Make names the meshes, and Home names them again by the same pattern of folder, side and part,
 * so both must change together. Body and Home both ask Height how tall a level is, which keeps the
 * archers on top of the body they belong to.
 */
using System.Text;
using BrickTower;
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>Each side's tower with its archers, in its colour, the rival who owns it, and the bows that the player's men lend to a captured one.</summary>
sealed class TowerHomes : Generator
{
    const string Folder = "riveradazo/bricktower/homes/";

    /// <summary>Archers on each body of a tower. The ninth level would see nobody.</summary>
    static readonly int[] squads = [2, 3, 4, 4, 5, 6, 7, 8];

    /// <summary>Of the first body, and what each further one adds; half the width of all.</summary>
    const float Lowest = 0.85f, Storey = 0.5f, Half = 0.75f;

    /// <summary>Room for the men on top, below the display.</summary>
    const float Men = 0.75f;

    /// <summary>
    /// The name is more than the start of file names: Rival also builds the materials art/pink.mat
    /// and art/pink-dark.mat from it, and with a capital letter the value of thisEnemyColor. A new
    /// side needs all of these.
    /// </summary>
    static readonly (string name, string tag, Color color)[] sides =
    [
        ("blue", DATA_TAG.TAG_Player, DATA_Color.playerColor),
        ("pink", DATA_TAG.TAG_Enemies[0], DATA_Color.chColor_Pink),
        ("green", DATA_TAG.TAG_Enemies[1], DATA_Color.chColor_Green),
        ("red", DATA_TAG.TAG_Enemies[2], DATA_Color.chColor_Red),
        ("purple", DATA_TAG.TAG_Enemies[3], DATA_Color.chColor_Purple),
        ("yellow", DATA_TAG.TAG_Enemies[4], DATA_Color.chColor_Yellow),
    ];

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Alpha is written as 1, whatever the colour holds.
    /// </summary>
    static string Text(Color c) => Invariant($"[{c.r}, {c.g}, {c.b}, 1]");
    /// <summary>
    /// Scales the three channels alike, so a share below 1 darkens and keeps the hue.
    /// </summary>
    static string Dark(Color c, float share) => Text(new Color(c.r * share, c.g * share, c.b * share));

    /// <summary>
    /// Levels count from 1: the first is 0.85 high, the third 1.85 and the eighth 4.35.
    /// </summary>
    static float Height(int level) => Lowest + Storey * (level - 1);

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string tag, Color color) in sides)
        {
            // The length of squads decides how many bodies there are, here and in Home, so a
            // longer list adds a level to both.
            for (int level = 1; level <= squads.Length; level++) yield return File($"{name}{level}.mesh", Body(level, color));
            yield return File(name + "man.mesh", Man(color));
            // The string in the next file begins and ends at the bow's two ends, 0.3 to either
            // side at height 0.36. Move these points in both.
            yield return File(name + "bow.mesh", Invariant($"- {{path: [[-0.3, 0.36, 0.18, 0.025], [-0.18, 0.4, 0.3, 0.03], [0, 0.4, 0.35, 0.035], [0.18, 0.4, 0.3, 0.03], [0.3, 0.36, 0.18, 0.025]], color: {Dark(color, 0.55f)}}}\n"));
            yield return File(name + "string.mesh", "- {path: [[-0.3, 0.36, 0.18, 0.012], [0, 0.38, 0.16, 0.012], [0.3, 0.36, 0.18, 0.012]], color: white}\n");
            yield return File(name + ".prefab", Home(name, tag));
            if (tag != DATA_TAG.TAG_Player) yield return File(name + "rival.prefab", Rival(name, tag));
        }
        // Taken by the player, so it has his colour.
        yield return File("ruin.mesh", Ruin(DATA_Color.playerColor));
    }

    /// <summary>
    /// Two dollar signs make single braces plain text and double ones a value. The eyes look
    /// towards positive z; Home turns the figure round. The empty last row leaves a line break at
    /// the end.
    /// </summary>
    static string Man(Color color) => Invariant($$"""
        - {shape: RoundedCylinder, size: [0.34, 0.36, 0.34], round: 0.12, at: [0, 0.2, 0], color: {{Dark(color, 0.82f)}}}
        - {shape: Sphere, size: [0.32, 0.32, 0.32], at: [0, 0.52, 0], color: "#ffd7b0"}
        - {shape: Cone, size: [0.38, 0.3, 0.38], at: [0, 0.72, -0.02], color: {{Dark(color, 0.7f)}}}
        - {shape: Sphere, size: [0.05, 0.07, 0.04], at: [-0.06, 0.52, 0.15], color: ink}
        - {shape: Sphere, size: [0.05, 0.07, 0.04], at: [0.06, 0.52, 0.15], color: ink}

        """);

    static string Body(int level, Color color)
    {
        var text = new StringBuilder();
        void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');
        float top = Height(level);
        Line($"- {{shape: RoundedBox, size: [1.62, 0.24, 1.62], round: 0.06, at: [0, 0.02, 0], color: {Dark(color, 0.62f)}}}");
        // Courses of bricks, every second one lighter.
        int courses = (int)MathF.Round(top / 0.21f);
        for (int i = 0; i < courses; i++)
        {
            // Each course is a little narrower than the one below, from 1.4 towards 1.3, so the
            // tower tapers.
            float high = top / courses, size = 1.4f - 0.1f * i / courses;
            Line($"- {{shape: RoundedBox, size: [{size}, {high}, {size}], round: 0.035, at: [0, {high * (i + 0.5f)}, 0], color: {Dark(color, i % 2 == 0 ? 0.98f : 0.86f)}}}");
        }
        // Four dark slabs for each storey above the first, so level 1 has none. A slab is thin
        // along the axis on which it sits, and at 0.66 it sticks out of even the widest course,
        // which ends at 0.7.
        for (int storey = 1; storey < level; storey++)
            foreach ((int x, int z) in new[] { (0, -1), (1, 0), (-1, 0), (0, 1) })
                Line($"- {{shape: RoundedBox, size: [{(x == 0 ? 0.26f : 0.1f)}, 0.34, {(z == 0 ? 0.26f : 0.1f)}], round: 0.04, at: [{x * 0.66f}, {Lowest + Storey * (storey - 0.55f)}, {z * 0.66f}], color: {Dark(color, 0.42f)}}}");
        Line($"- {{shape: RoundedBox, size: [1.6, 0.16, 1.6], round: 0.05, at: [0, {top}, 0], color: white}}");
        // Three battlements a side, at -0.5, 0 and 0.5 along it, which leaves the corners open.
        // They begin at top + 0.05, below the upper face of the white slab at top + 0.08, so no
        // gap shows.
        for (int i = 0; i < 12; i++)
        {
            (int side, int place) = (i / 3, i % 3);
            float along = (place - 1) * 0.5f;
            (float x, float z) = side switch { 0 => (along, -0.72f), 1 => (0.72f, along), 2 => (-along, 0.72f), _ => (-0.72f, -along) };
            Line($"- {{shape: RoundedBox, size: [0.24, 0.26, 0.24], round: 0.04, at: [{x}, {top + 0.18f}, {z}], color: {Text(color)}}}");
        }
        return text.ToString();
    }

    static string Ruin(Color color)
    {
        var text = new StringBuilder(Invariant($"- {{shape: RoundedBox, size: [1.62, 0.24, 1.62], round: 0.06, at: [0, 0.02, 0], color: {Dark(color, 0.62f)}}}\n"));
        for (int i = 0; i < 8; i++)
        {
            // The rest of i * 3 by 4 runs 0, 3, 2, 1 and repeats, so the stumps are 0.3, 0.72,
            // 0.58 and 0.44 high, and the ruin looks broken without any chance. The tallest ends
            // at 0.82, within the box of 0.9 that Home gives the ruin.
            float angle = i * MathF.PI / 4, high = 0.3f + 0.14f * (i * 3 % 4);
            text.Append(Invariant($"- {{shape: RoundedBox, size: [0.44, {high}, 0.4], round: 0.05, at: [{MathF.Sin(angle) * 0.52f}, {0.1f + high / 2}, {MathF.Cos(angle) * 0.52f}], turn: [0, {i * 45}, 0], color: {Dark(color, i % 2 == 0 ? 0.98f : 0.84f)}}}\n"));
        }
        return text.ToString();
    }

    static string Home(string side, string tag)
    {
        var text = new StringBuilder();
        void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');
        // How deep a row is nested follows from its distance to the closing quotes, here and in
        // the texts below. Moving one without the other changes whose child a part is. The box is
        // sized for the first level, the only one active at the start: 0.85 + 0.75 = 1.6 high,
        // with its centre at 0.8.
        Line($$"""
            name: home
            children:
              - name: Bases
                tag: {{tag}}
                layer: L13
                components:
                  - {type: BoxCollider, size: [1.5, {{Lowest + Men}}, 1.5], center: [0, {{(Lowest + Men) / 2}}, 0], friction: 0}
                  - {type: SphereCollider, isTrigger: true, radius: 3.9}
                  - {type: Animator, plan: riveradazo/bricktower/moves/tower.animator}
                  - {type: BrickTower.ArchersManager, interval: 1.7}
                  - {type: BrickTower.Tower}
                children:
            """);
        for (int level = 1; level <= squads.Length; level++)
        {
            // The archers stand at top + 0.08, the upper face of the white slab. For level 3 that
            // is 1.93, and the body's box reaches up to 2.6 to include them.
            float top = Height(level), high = top + Men;
            Line($$"""
                      - name: Level{{level}}
                        active: {{(level == 1 ? "true" : "false")}}
                        children:
                          - name: Archers
                            at: [0, {{top + 0.08f}}, 0]
                            children:
                """);
            int men = squads[level - 1];
            for (int man = 0; man < men; man++)
            {
                // Spreads the men evenly on a circle, which is wider from five men on so that they
                // have room. The half step puts the two of level 1 at 90 and 270 degrees, left and
                // right of the middle.
                float angle = (man + 0.5f) * MathF.Tau / men, away = men == 1 ? 0 : men > 4 ? 0.46f : 0.4f;
                // Man, bow and string get the same half turn, so they stay fitted to each other
                // and face negative z.
                string Part(string name, string mesh, string type) =>
                    $"{{name: {name}, turn: [0, 180, 0], components: [{{type: {type}, mesh: {Folder}{side}{mesh}.mesh, materials: [riveradazo/bricktower/tower.mat]}}]}}";
                Line($"              - name: Archer");
                Line($"                at: [{MathF.Sin(angle) * away}, 0, {-MathF.Cos(angle) * away}]");
                Line($"                children: [{{name: ArcherHand, at: [0, 0.4, 0]}}, {{name: upper, turn: [0, 180, 0]}}, {Part("body.008", "man", "SkinnedMeshRenderer")}, {Part("gong.005", "bow", "MeshRenderer")}, {Part("gongxian.005", "string", "MeshRenderer")}]");
            }
            // The tower takes its size from the body that shows; the box itself stops nobody.
            Line($$"""
                          - {name: Body, tag: {{tag}}, components: [{type: MeshRenderer, mesh: {{Folder}}{{side}}{{level}}.mesh, materials: [riveradazo/bricktower/tower.mat]}, {type: BoxCollider, enabled: false, size: [1.5, {{high}}, 1.5], center: [0, {{high / 2}}, 0]}]}
                """);
        }
        // These belong to the home, beside Bases and not below it. The ruin's mesh has no side in
        // its name, as there is just one.
        Line($$"""
              - {name: Tower00, active: false, components: [{type: MeshRenderer, mesh: {{Folder}}ruin.mesh, materials: [riveradazo/bricktower/tower.mat]}, {type: BoxCollider, enabled: false, size: [1.5, 0.9, 1.5], center: [0, 0.45, 0]}]}
              - {from: riveradazo/bricktower/prefab/homesigns.prefab}
            """);
        return text.ToString();
    }

    /// <summary>One who plays against the player. His tower wakes first, so that its archers know their range when he colours it.</summary>
    static string Rival(string side, string tag)
    {
        string slot = char.ToUpperInvariant(side[0]) + side[1..];
        // Gives one setting for each bone, such as $chest.MeshRenderer: {materials:
        // [art/pink.mat]}, joined by commas to go inside the braces of set.
        string Wear(string bones, string cloth) => string.Join(", ", bones.Split(' ').Select(bone => $"${bone}.MeshRenderer: {{materials: [art/{cloth}.mat]}}"));
        // Three dollar signs make three braces a value. Where four stand together after set, the
        // outer one is plain text and opens the map.
        return $$$"""
            name: {{{slot}}}
            children:
              - {from: {{{Folder}}}{{{side}}}.prefab}
              - name: Character_{{{slot}}}
                tag: {{{tag}}}
                layer: L14
                at: [1.5, -0.08, 0.3]
                components:
                  - {type: Body, useGravity: false, freeze: [Rotation]}
                  - {type: CapsuleCollider, radius: 0.3, height: 1.4, center: [0, 0.7, 0], friction: 0}
                  - {type: Animator, plan: riveradazo/bricktower/moves/people.animator}
                  - {type: BrickTower.EnemyManager, splinters: $hit.ParticleSystem, thisEnemyColor: {{{slot}}}}
                  - {type: BrickTower.Caution}
                children:
                  - {name: Hand, at: [0, 0.7, -0.36], components: [{type: BrickTower.PileSway}]}
                  - {name: Center, at: [0, 0.6, 0]}
                  - {name: Foot}
                  - {id: hit, from: riveradazo/bricktower/prefab/hit.prefab}
                  - {name: figure, from: art/figure.prefab, set: {{{{Wear("chest arm_left arm_right", side)}}}, {{{Wear("hips leg_left leg_right shin_left shin_right", side + "-dark")}}}}}
              - {from: riveradazo/bricktower/prefab/health.prefab, at: [1.5, 2, 0.45]}

            """;
    }
}
