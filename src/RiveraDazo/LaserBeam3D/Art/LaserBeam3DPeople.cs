/*
 * Writes, as text, what two cartoon figures need: materials, skinned meshes, animation clips,
 * animators and prefabs, and besides them a dress and five faces. Make drives it all. Villain and
 * Girl each take bones and limbs from Body and add their own shapes, and one loop then writes the
 * same set of files for both. The files find each other by name: a clip must be called after its
 * figure plus idle, glad or dead, since the animator text builds those names itself. Bones and
 * shapes are placed from the figure's feet, but the faces from the head's bone.
 */
using Engine;

namespace Art;

/// <summary>The villain, the girl and their faces, and how they wait, cheer and are flattened.</summary>
sealed class LaserBeam3DPeople : Generator
{
    /// <summary>
    /// Folder ends in a slash because names are put straight behind it, in File as well as inside
    /// the animator and prefab texts.
    /// </summary>
    const string Folder = "riveradazo/laserbeam3d/people/", Skin = "#ffb88a #ffd2a8";

    /// <summary>A pancake, which springs back a little.</summary>
    static readonly (double, string)[] flat =
    [
        (0, ""), (0.07, "hips* 1.7 0.16 1.3; hips+ 0 -0.22 0; head 0 0 0; arm_left 0 0 -70; arm_right 0 0 70"),
        (0.2, "hips* 1.2 0.7 1.2; hips+ 0 -0.08 0; arm_left 0 0 -80; arm_right 0 0 80"), (0.34, "hips* 1.5 0.45 1.3; hips+ 0 -0.15 0; arm_left 0 0 -74; arm_right 0 0 74"),
        (0.5, "hips* 1.4 0.54 1.3; hips+ 0 -0.13 0; arm_left 0 0 -76; arm_right 0 0 76"),
    ];

    /// <summary>
    /// Static fields are filled from top to bottom, so flat must stand above this one, or Zip would
    /// get null. Idle and glad end in the pose they begin with and can repeat without a jump. Zip
    /// pairs poses and hat texts by position and stops at the shorter list: a sixth pose in flat
    /// would be lost here without a sixth hat text. Those texts bring their own "; " because they
    /// are put behind a pose.
    /// </summary>
    static readonly Motion[] villain =
    [
        new("villainidle", true, (0, "arm_left 0 0 -38; arm_right 0 0 38"), (0.5, "hips+ 0 -0.03 0; hips 0 8 3; head 0 0 -7; arm_left 0 0 -46; arm_right 0 0 46"),
            (1, "arm_left 0 0 -38; arm_right 0 0 38"), (1.5, "hips+ 0 -0.03 0; hips 0 -8 -3; head 0 0 7; arm_left 0 0 -46; arm_right 0 0 46"), (2, "arm_left 0 0 -38; arm_right 0 0 38")),
        // He laughs at the player.
        new("villainglad", true, (0, "head -14 0 0; arm_left 0 0 -60; arm_right 0 0 60"), (0.16, "hips+ 0 0.06 0; head -20 0 5; arm_left 0 0 -90; arm_right 0 0 90"), (0.32, "head -14 0 0; arm_left 0 0 -60; arm_right 0 0 60")),
        // His hat flies up, and comes down askew.
        new("villaindead", false, [.. flat.Zip(new[] { "", "; hat+ 0 0.5 0", "; hat+ 0.05 1.5 0; hat 0 0 -60", "; hat+ 0.1 0.9 0; hat 0 0 -50", "; hat+ 0.16 0.1 -0.12; hat 0 0 -24" }, (frame, hat) => (frame.Item1, frame.Item2 + hat))]),
    ];

    /// <summary>
    /// A hanging arm_left swings outwards with negative degrees, arm_right with positive ones. In
    /// idle both arms turn 20 degrees the same way, from -140 and 140 to -160 and 120, so she waves
    /// to one side, and at 0.75 to the other. She has no hat bone, so flat serves as it is.
    /// </summary>
    static readonly Motion[] girl =
    [
        new("girlidle", true, (0, "arm_left 0 0 -140; arm_right 0 0 140"), (0.25, "hips+ 0 0.03 0; head 0 0 6; arm_left 0 0 -160; arm_right 0 0 120"),
            (0.5, "arm_left 0 0 -140; arm_right 0 0 140"), (0.75, "hips+ 0 0.03 0; head 0 0 -6; arm_left 0 0 -120; arm_right 0 0 160"), (1, "arm_left 0 0 -140; arm_right 0 0 140")),
        new("girlglad", true, (0, "hips+ 0 -0.05 0; arm_left 0 0 -100; arm_right 0 0 100"), (0.22, "hips+ 0 0.32 0; head -10 0 0; arm_left 0 0 -165; arm_right 0 0 165; leg_left 0 0 -24; leg_right 0 0 24"),
            (0.46, "hips+ 0 -0.05 0; arm_left 0 0 -100; arm_right 0 0 100")),
        new("girldead", false, flat),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("skin.mat", "shader: Figure\nvalues: {_Outline: 0.03}\n");
        yield return File("grey.mat", "shader: Figure\nvalues: {_Outline: 0.03, _EnableGray: 1, _Grayness: 0.7, _EnableSelfLight: 1, _SelfLightness: 0.2}\n");
        // The name must be the one that the clips in the third item start with, or the animator
        // below points to clips that are not written.
        foreach ((string name, Figure figure, Motion[] motions) in new[] { ("villain", Villain(), villain), ("girl", Girl(), girl) })
        {
            yield return File(name + ".mesh", figure.Mesh());
            foreach ((string clip, string text) in ClipText.Write(figure, "", motions)) yield return File(clip + ".anim", text);
            // With two dollar signs a single brace is plain text and a double one puts in a value.
            // The state glad has no way out of its own: only the Dead trigger, which works from
            // any state, leads away from it.
            yield return File(name + ".animator", $$"""
                parameters: {Dead: trigger, IsVictory: false}
                layers:
                  - name: Base
                    states:
                      - {name: idle, clip: {{Folder}}{{name}}idle.anim, to: [{state: glad, when: [IsVictory], fade: 0.1}]}
                      - {name: glad, clip: {{Folder}}{{name}}glad.anim}
                      - {name: dead, clip: {{Folder}}{{name}}dead.anim}
                    any: [{state: dead, when: [Dead]}]
                """);
            // The bone names come from the same figure that wrote the mesh, so both change
            // together. The text of Tree goes in just as it is, so its lines must already be
            // indented to fit under children.
            yield return File(name + "body.prefab", $$"""
                name: {{name}}
                children:
                  - id: skin
                    name: skin
                    components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{name}}.mesh, materials: [{{Folder}}skin.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]
                {{figure.Tree()}}
                """);
        }
        // The hips stand 0.3 up, as in Body; if one is moved the other must follow, or the dress
        // would turn about another point than the girl. The white hem is 0.63 wide against 0.6 for
        // the cone, so it shows outside it.
        yield return File("dress.mesh", """
            bones: {hips: [0, 0.3, 0]}
            shapes:
              - {shape: Cone, at: [0, 0.42, 0], size: [0.6, 0.54, 0.6], bone: hips, count: 18, color: ["#ff4f93ff", "#ff8fbcff"]}
              - {shape: Sphere, at: [0, 0.52, 0], size: [0.3, 0.26, 0.26], bone: hips, count: 14, color: ["#ff6ba5ff", "#ff8fbcff"]}
              - {shape: Cylinder, at: [0, 0.165, 0], size: [0.63, 0.05, 0.63], bone: hips, count: 18, part: 1, color: ["#ffffffff", "#ffffffff"]}
            """);
        foreach ((string name, string shapes) in Faces()) yield return File(name + ".mesh", shapes);
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Parents are added before what hangs on them. The argument wide is about half the breadth of
    /// the shoulders: with 0.25 an arm starts 0.2125 from the middle and its hand is at 0.33.
    /// </summary>
    static Figure Body(string top, string trousers, string hand, double wide)
    {
        var f = new Figure(0.8);
        // Turned towards the player; clips leave it alone.
        f.Bone("body", "", 0, 0, 0);
        // All bones but body hang below the hips, which is why the hips* in flat squashes the
        // whole figure.
        f.Bone("hips", "body", 0, 0.3, 0);
        f.Bone("head", "hips", 0, 0.66, 0);
        // What stands here takes part in all that the head does.
        foreach (string face in new[] { "face", "deadface", "gladface" }) f.Bone(face, "head", 0, 0.66, 0);
        // The left side is at negative x, and s mirrors each place. In a limb the fourth number of
        // a point is its radius.
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Bone("arm" + side, "hips", wide * 0.9 * s, 0.56, 0);
            f.Bone("leg" + side, "hips", 0.1 * s, 0.28, 0);
            f.Limb("arm" + side, top, [[wide * 0.85 * s, 0.56, 0, 0.065], [(wide + 0.07) * s, 0.4, 0, 0.06], [(wide + 0.08) * s, 0.3, 0, 0.055]]);
            f.Ball("arm" + side, [(wide + 0.08) * s, 0.24, 0], [0.15, 0.15, 0.15], hand, count: 10);
            f.Limb("leg" + side, trousers, [[0.1 * s, 0.3, 0, 0.08], [0.1 * s, 0.08, 0, 0.07]]);
            f.Ball("leg" + side, [0.11 * s, 0.05, 0.05], [0.18, 0.11, 0.26], "ink", count: 10);
        }
        return f;
    }

    static Figure Villain()
    {
        Figure f = Body("#6a35c9 #9a66ff", "#2b2438", "white", 0.25);
        f.Limb("hips", "#6a35c9 #9a66ff", [[0, 0.24, 0, 0.2], [0, 0.36, 0, 0.26], [0, 0.52, 0, 0.23], [0, 0.64, 0, 0.12]], count: 16);
        // Between 0.24 and 0.36 the trunk swells from radius 0.2 to 0.26, so it is about 0.49 wide
        // here; the belt with 0.55 stands out from it.
        f.Shape(ShapeKind.Cylinder, "hips", [0, 0.33, 0], [0.55, 0.07, 0.55], "ink", count: 16);
        f.Ball("hips", [0, 0.33, 0.27], [0.12, 0.1, 0.04], "yellow", count: 8);
        f.Ball("head", [0, 0.92, 0], [0.62, 0.56, 0.54], Skin, count: 20);
        foreach (int s in new[] { -1, 1 }) f.Ball("head", [0.31 * s, 0.9, 0], [0.12, 0.16, 0.1], Skin, count: 10);
        f.Ball("head", [0, 0.88, 0.29], [0.15, 0.13, 0.14], "#ff7d6b #ff9d86", count: 10);
        // A bowler with a red band, far too small for him.
        f.Bone("hat", "head", 0.03, 1.14, 0);
        f.Shape(ShapeKind.RoundedCylinder, "hat", [0.03, 1.16, 0], [0.6, 0.05, 0.6], "ink", [0, 0, -8], count: 18, round: 0.02);
        f.Ball("hat", [0.05, 1.22, 0], [0.42, 0.42, 0.42], "#2b2438 #5b4d78", [0, 0, -8], count: 16);
        // A little wider than the crown, 0.435 against 0.42, or the band would vanish inside it.
        f.Shape(ShapeKind.Cylinder, "hat", [0.036, 1.2, 0], [0.435, 0.07, 0.435], "red", [0, 0, -8], count: 18);
        return f;
    }

    static Figure Girl()
    {
        // Her mesh gets no trunk, only limbs and a head; dress.mesh has the shapes around the
        // hips.
        Figure f = Body(Skin, Skin, Skin, 0.15);
        const string hair = "#f2a516 #ffd34d";
        f.Ball("head", [0, 0.9, 0], [0.54, 0.52, 0.5], Skin, count: 20);
        // Bigger than the head but pushed back: the hair ends at z 0.22 in front and the head at
        // 0.25, so the face stays free.
        f.Ball("head", [0, 0.98, -0.05], [0.6, 0.5, 0.54], hair, count: 18);
        f.Limb("head", hair, [[-0.24, 1.05, 0.13, 0.07], [-0.05, 1.1, 0.22, 0.07], [0.16, 1.07, 0.18, 0.06], [0.25, 0.98, 0.12, 0.03]], count: 8);
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.31 * s, 1.04, -0.03], [0.11, 0.11, 0.11], "red", count: 8);
            f.Limb("head", hair, [[0.33 * s, 1.04, -0.03, 0.05], [0.45 * s, 0.94, -0.03, 0.085], [0.45 * s, 0.76, -0.03, 0.02]], count: 9);
        }
        return f;
    }

    /// <summary>Meshes that hang on a head, in the figure's own places less those of the head's bone.</summary>
    static IEnumerable<(string, string)> Faces()
    {
        // Each piece is a line of one list and ends with a line break, so pieces can be joined in
        // any number. The brows fall towards the nose, from 0.4 to 0.34, for a scowl.
        yield return ("villainface", Eyes(0.1, true) + Line("#2b2438", 0.022, [-0.2, 0.4, 0.2], [-0.04, 0.34, 0.27]) + Line("#2b2438", 0.022, [0.2, 0.4, 0.2], [0.04, 0.34, 0.27])
            + Moustache + Line("#7a1f33", 0.02, [-0.1, 0.09, 0.255], [0, 0.065, 0.265], [0.12, 0.115, 0.25]));
        yield return ("villaindeadface", Crosses(0.11) + Moustache + "- {shape: Sphere, at: [0, 0.08, 0.25], size: [0.16, 0.09, 0.05], color: \"#5a1528\"}\n- {shape: Sphere, at: [0.04, 0.03, 0.28], size: [0.09, 0.13, 0.05], color: \"#ff6f86\"}\n");
        // Her brows rise towards the middle, from 0.37 to 0.41, the opposite of his, and look
        // worried.
        yield return ("girlface", Eyes(0.11, false) + Line("#a86414", 0.014, [-0.17, 0.37, 0.19], [-0.06, 0.41, 0.22]) + Line("#a86414", 0.014, [0.17, 0.37, 0.19], [0.06, 0.41, 0.22])
            + "- {shape: Sphere, at: [0, 0.09, 0.225], size: [0.1, 0.12, 0.05], color: \"#8a2440\"}\n" + Cheeks);
        yield return ("girldeadface", Crosses(0.11) + Line("#8a2440", 0.014, [-0.07, 0.08, 0.23], [-0.02, 0.11, 0.24], [0.03, 0.08, 0.24], [0.08, 0.1, 0.23]));
        // Closed eyes are arches around 0.11, where her open eyes are. The teeth lie 0.01 further
        // forward than the mouth, or it would hide them.
        yield return ("girlgladface", string.Concat(new[] { -1, 1 }.Select(s => Line("#2a1c33", 0.018, [0.055 * s, 0.25, 0.245], [0.11 * s, 0.31, 0.24], [0.165 * s, 0.25, 0.215])))
            + "- {shape: Sphere, at: [0, 0.12, 0.225], size: [0.17, 0.12, 0.05], color: \"#8a2440\"}\n- {shape: Sphere, at: [0, 0.155, 0.235], size: [0.13, 0.04, 0.05], color: white}\n" + Cheeks);
    }

    /// <summary>
    /// Two mirrored halves that meet at the same point under the nose; a change to one belongs in
    /// the other too. Written out because the radius shrinks to the tips, while Line keeps one
    /// radius.
    /// </summary>
    const string Moustache = "- {path: [[0, 0.15, 0.32, 0.035], [-0.12, 0.13, 0.3, 0.04], [-0.22, 0.19, 0.24, 0.022], [-0.25, 0.26, 0.22, 0.006]], color: \"#2b2438\", count: 8}\n- {path: [[0, 0.15, 0.32, 0.035], [0.12, 0.13, 0.3, 0.04], [0.22, 0.19, 0.24, 0.022], [0.25, 0.26, 0.22, 0.006]], color: \"#2b2438\", count: 8}\n";
    const string Cheeks = "- {shape: Sphere, at: [-0.19, 0.15, 0.16], size: [0.09, 0.06, 0.06], color: \"#ff8a8a\"}\n- {shape: Sphere, at: [0.19, 0.15, 0.16], size: [0.09, 0.06, 0.06], color: \"#ff8a8a\"}\n";

    /// <summary>
    /// Angry eyes are lower, 0.13 instead of 0.16, and 0.03 further forward, as his head is deeper
    /// than hers. Pupils sit 0.01 nearer to the nose: 0.09 for an eye at 0.1. A decimal comma would
    /// split a number in two, hence the invariant format.
    /// </summary>
    static string Eyes(double apart, bool isAngry) => string.Concat(new[] { -1, 1 }.Select(s => FormattableString.Invariant(
        $"- {{shape: Sphere, at: [{apart * s}, 0.28, {(isAngry ? 0.245 : 0.215)}], size: [0.12, {(isAngry ? 0.13 : 0.16)}, 0.06], color: white}}\n- {{shape: Sphere, at: [{apart * s - 0.01 * s}, 0.27, {(isAngry ? 0.27 : 0.24)}], size: [0.065, 0.085, 0.05], color: \"#2a1c33\"}}\n")));

    /// <summary>
    /// Two strokes for each eye, 0.05 to either side of its middle: with 0.11 the right cross goes
    /// from 0.06 to 0.16.
    /// </summary>
    static string Crosses(double apart) => string.Concat(new[] { -1, 1 }.Select(s =>
        Line("#2a1c33", 0.02, [apart * s - 0.05, 0.23, 0.26], [apart * s + 0.05, 0.33, 0.25]) + Line("#2a1c33", 0.02, [apart * s + 0.05, 0.23, 0.26], [apart * s - 0.05, 0.33, 0.25])));

    /// <summary>
    /// The radius is put behind the three numbers of each point, as a path wants four.
    /// </summary>
    static string Line(string color, double radius, params double[][] points) =>
        "- {path: [" + string.Join(", ", points.Select(p => Figure.Text([.. p, radius]))) + "], color: \"" + color + "\", count: 6}\n";
}
