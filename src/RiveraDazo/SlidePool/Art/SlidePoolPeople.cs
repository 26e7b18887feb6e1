/*
 * Writes as text what a bather is made of: six clips with the animator that plays them, meshes
 * with their forms, and a prefab each for the player and the others. Make calls one builder per
 * mesh; most builders return a Figure, which Mesh turns into text. Skeleton holds the pieces
 * together: body, clothes, clips and prefabs are made on the same bones, and the heads and the
 * crown repeat its place for the head. The prefabs and the animator refer to the other files by
 * name, so a file renamed in Make must be renamed there too.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>Bathers with limp bones: one body that can be slim, broad or round, six heads, a girl, and the player in his rubber duck.</summary>
sealed class SlidePoolPeople : Generator
{
    const string Folder = "riveradazo/slidepool/people/", Skin = "#ffb88a #ffd2a8", Ink = "#2a1c33";

    /// <param name="shape">Its collider.</param>
    /// <param name="swing">Degrees that its joint gives.</param>
    sealed record Bone(string name, string shape, float mass, int swing = 0);

    /// <summary>
    /// Needs an entry for each bone of Skeleton, under the same name: Write looks them up with
    /// First, which throws if there is none. Centres are measured from the joint, so the head's
    /// collider lies above it (0.26) and those of arms and legs below (-0.12). The hips have no
    /// swing because they have no parent, and so get no joint.
    /// </summary>
    static readonly Bone[] bones =
    [
        new("hips", "CapsuleCollider, radius: 0.18, height: 0.44, center: [0, 0.14, 0]", 0.7f),
        new("head", "SphereCollider, radius: 0.27, center: [0, 0.26, 0]", 2, 35),
        new("arm_left", "CapsuleCollider, radius: 0.06, height: 0.34, center: [-0.07, -0.12, 0]", 0.8f, 95), new("arm_right", "CapsuleCollider, radius: 0.06, height: 0.34, center: [0.07, -0.12, 0]", 0.8f, 95),
        new("leg_left", "CapsuleCollider, radius: 0.08, height: 0.3, center: [0, -0.12, 0]", 1.2f, 70), new("leg_right", "CapsuleCollider, radius: 0.08, height: 0.3, center: [0, -0.12, 0]", 1.2f, 70),
    ];

    /// <summary>
    /// Each key is a time in seconds and a pose, in rising order. The four clips that lead back to
    /// Stand end on the same empty pose with which stand begins, so the fade between them has
    /// little to bridge. Cheer ends on the pose it starts with, and its state has no way out.
    /// </summary>
    static readonly Motion[] motions =
    [
        new("stand", true, (0, ""), (0.6, "hips+ 0 -0.025 0; head 4 0 0; arm_left 0 0 -8; arm_right 0 0 8"), (1.2, "")),
        // Leans back on wet feet, arms out.
        new("move", false, (0, "hips -10 0 0"), (0.08, "hips -34 0 0; hips+ 0 -0.06 0; head 26 0 0; arm_left -40 0 -90; arm_right -40 0 90; leg_left -20 0 0; leg_right 8 0 0"),
            (0.26, "hips -34 0 6; hips+ 0 -0.06 0; head 26 0 0; arm_left -10 0 -115; arm_right -70 0 80; leg_left -6 0 0; leg_right -16 0 0"), (0.44, "hips -34 0 -6; hips+ 0 -0.06 0; head 26 0 0; arm_left -70 0 -80; arm_right -10 0 115; leg_left -20 0 0; leg_right 8 0 0"),
            (0.7, "")),
        new("scared", false, (0, "head -20 0 0"), (0.08, "hips 16 0 0; head -24 0 0; arm_left 0 0 -160; arm_right 0 0 160; leg_left 24 0 0; leg_right 24 0 0"), (0.18, "hips 16 0 8; head -24 0 8; arm_left 0 0 -130; arm_right 0 0 170; leg_left 40 0 0; leg_right 6 0 0"),
            (0.28, "hips 16 0 -8; head -24 0 -8; arm_left 0 0 -170; arm_right 0 0 130; leg_left 6 0 0; leg_right 40 0 0"), (0.4, "hips 16 0 0; head -24 0 0; arm_left 0 0 -150; arm_right 0 0 150; leg_left 24 0 0; leg_right 24 0 0"), (0.75, "")),
        // Waves, and looks round for somebody who plays.
        new("idle", false, (0, ""), (0.2, "arm_right 0 0 140; head 0 0 -8"), (0.4, "arm_right 0 0 170; head 0 0 -8"), (0.6, "arm_right 0 0 130; head 0 0 -8"), (0.8, "arm_right 0 0 170; head 0 0 -8"), (1.1, "")),
        new("idle2", false, (0, ""), (0.3, "head 0 50 0; hips 0 14 0"), (0.8, "head 0 50 0; hips 0 14 0"), (1.1, "head 0 -50 0; hips 0 -14 0"), (1.6, "head 0 -50 0; hips 0 -14 0"), (1.9, "")),
        new("cheer", true, (0, "hips+ 0 -0.06 0; arm_left 0 0 -100; arm_right 0 0 100"), (0.2, "hips+ 0 0.34 0; head -16 0 0; arm_left 0 0 -165; arm_right 0 0 165; leg_left 20 0 -20; leg_right 16 0 20"), (0.45, "hips+ 0 -0.06 0; arm_left 0 0 -100; arm_right 0 0 100")),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        Figure skeleton = Skeleton();
        foreach ((string name, string text) in ClipText.Write(skeleton, "", motions)) yield return File(name + ".anim", text);
        // Stand is the hub: triggers lead from it to Idle and Idle2, and these, Move and Scared
        // return to it when their clip has run. No transition leads into Move, Scared or Cheer, so
        // they have to be played by name. With two dollar signs before the text, single braces
        // belong to the file and only doubled ones are filled in.
        yield return File("bather.animator", $$"""
            parameters: {Idle: trigger, Idle2: trigger}
            layers:
              - name: Base
                states:
                  - {name: Stand, clip: {{Folder}}stand.anim, to: [{state: Idle, when: [Idle], fade: 0.1}, {state: Idle2, when: [Idle2], fade: 0.1}]}
                  - {name: Move, clip: {{Folder}}move.anim, to: [{state: Stand, after: 1, fade: 0.1}]}
                  - {name: Scared, clip: {{Folder}}scared.anim, to: [{state: Stand, after: 1, fade: 0.1}]}
                  - {name: Idle, clip: {{Folder}}idle.anim, to: [{state: Stand, after: 1, fade: 0.1}]}
                  - {name: Idle2, clip: {{Folder}}idle2.anim, to: [{state: Stand, after: 1, fade: 0.1}]}
                  - {name: Cheer, clip: {{Folder}}cheer.anim}
            """);
        yield return File("skin.mat", "shader: Figure\nvalues: {_Outline: 0.022}\n");

        // The first figure is the rest shape, the others are its forms in file order: broad, slim,
        // round. The clothes have only two, waist and legs, so the same index does not mean the
        // same form in both. A waist of 0.075 goes round the full belly of 0.08: the cloth's
        // radius is then 0.253, the body's 0.245.
        yield return File("body.mesh", Mesh(Body(0, 0), Body(0.05, 0), Body(-0.025, -0.035), Body(0, 0.08)));
        yield return File("trunks.mesh", Mesh(Trunks(0, 0), Trunks(0.075, 0), Trunks(0, 0.03)));
        yield return File("duck.mesh", Mesh(Duck(0, 0), Duck(0.075, 0), Duck(0, 0.03)));
        yield return File("swimsuit.mesh", Mesh(Swimsuit()));
        // The six must agree with the list of faces in Template and with the cases of Face. A
        // seventh without a case of its own would fall to the default and look like number 5.
        for (int i = 0; i < 6; i++) yield return File("face" + i + ".mesh", Mesh(Face(i)));
        yield return File("girlface.mesh", Mesh(Girl()));
        yield return File("crown.mesh", Mesh(Crown()));
        // Both are plain meshes below the head bone, so their places count from it: a height of
        // 0.28 here is 0.9 on a face, as the bone sits at 0.62. Each holds a mouth as well, so
        // changing one for the other changes the whole expression. The numbers are written
        // invariantly, because a decimal comma would break the lists.
        yield return File("girleyes.mesh", Eyes(open: true));
        yield return File("slideeyes.mesh", Eyes(open: false));
        yield return File("player.prefab", Template("Player", "PlayerController", "duck", skeleton));
        yield return File("enemy.prefab", Template("Enemy", "EnemyController", "trunks", skeleton));
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <param name="figure">At rest.</param>
    /// <param name="forms">The same shapes at 100 percent of each form.</param>
    static string Mesh(Figure figure, params Figure[] forms)
    {
        const string head = "shapes:\n";
        // Takes only what follows the heading, since the bones before it are already written once
        // by the base figure. It relies on the heading being in the text.
        static string Shapes(Figure f) => f.Mesh()[(f.Mesh().IndexOf(head, StringComparison.Ordinal) + head.Length)..];
        var text = new StringBuilder(figure.Mesh());
        if (forms.Length > 0) text.Append("morphs:\n");
        // Two more spaces put a form's shapes one list deeper, below its own dash. A form must
        // have the same shapes in the same order as the base, because it only says where existing
        // points go; so the numbers given to Body, Trunks and Duck change places and sizes, but no
        // counts.
        foreach (Figure form in forms) text.Append("  -\n").Append(Shapes(form).Replace("  - ", "    - "));
        return text.ToString();
    }

    /// <summary>
    /// Places are in the figure's space, not counted from the parent; Write takes the difference.
    /// Side -1 is the left, at negative x. The builders add shapes to what they get, so each call
    /// makes a new figure. The order of the bones here is also their order in Template's bone
    /// lists.
    /// </summary>
    static Figure Skeleton()
    {
        var f = new Figure(0.85);
        f.Bone("hips", "", 0, 0.28, 0);
        f.Bone("head", "hips", 0, 0.62, 0);
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Bone("arm" + side, "hips", 0.15 * s, 0.54, 0);
            f.Bone("leg" + side, "hips", 0.09 * s, 0.27, 0);
        }
        return f;
    }

    /// <summary>
    /// Broad widens the chest and moves the arms outwards, though their bones stay at 0.15; belly
    /// swells the middle and pushes it forward by a third. With belly 0.08 the middle ring grows
    /// from a radius of 0.165 to 0.245 and comes 0.027 forward. Both may be negative, which gives
    /// the slim form. The legs depend on neither.
    /// </summary>
    static Figure Body(double broad, double belly)
    {
        Figure f = Skeleton();
        f.Limb("hips", Skin, [[0, 0.24, 0, 0.15 + belly / 2], [0, 0.36, belly / 3, 0.165 + belly], [0, 0.52, 0, 0.15 + broad], [0, 0.61, 0, 0.1]], count: 16);
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Limb("arm" + side, Skin, [[(0.13 + broad) * s, 0.54, 0, 0.062 + broad / 3], [(0.25 + broad) * s, 0.38, 0, 0.056 + broad / 4], [(0.3 + broad) * s, 0.28, 0, 0.052]]);
            f.Ball("arm" + side, [(0.31 + broad) * s, 0.25, 0], [0.13, 0.14, 0.13], Skin, count: 10);
            f.Limb("leg" + side, Skin, [[0.09 * s, 0.28, 0, 0.08], [0.1 * s, 0.08, 0, 0.07]]);
            f.Ball("leg" + side, [0.105 * s, 0.05, 0.045], [0.16, 0.1, 0.25], Skin, count: 10);
        }
        return f;
    }

    /// <summary>
    /// The cloth that Trunks and Duck have in common, so that both meshes offer the same two forms
    /// in the same order. Waist widens the hips and moves them forward, as belly does in Body; legs
    /// only flares the lower hem, from 0.1 to 0.13 at the full form.
    /// </summary>
    static void Wear(Figure f, string color, string trim, double waist, double legs)
    {
        f.Limb("hips", color, [[0, 0.2, 0, 0.14 + waist / 2], [0, 0.29, waist / 4, 0.172 + waist * 0.75], [0, 0.37, waist / 3, 0.178 + waist]], count: 16);
        // This size is a whole width, while a limb's last number is a radius. The band's radius is
        // thus 0.185 + waist against the cloth's 0.178 + waist, and it stands out by 0.007 at any
        // waist.
        f.Shape(ShapeKind.Cylinder, "hips", [0, 0.375, waist / 3], [0.37 + waist * 2, 0.04, 0.37 + waist * 2], trim, count: 18);
        foreach (int s in new[] { -1, 1 }) f.Limb(s < 0 ? "leg_left" : "leg_right", color, [[0.09 * s, 0.27, 0, 0.1], [0.1 * s, 0.16, 0, 0.1 + legs]], count: 10);
    }

    static Figure Trunks(double waist, double legs)
    {
        Figure f = Skeleton();
        Wear(f, "#2458c4 #3f86ee", "white", waist, legs);
        return f;
    }

    /// <summary>Red trunks, and the duck round the belly by which the player knows himself.</summary>
    static Figure Duck(double waist, double legs)
    {
        Figure f = Skeleton();
        Wear(f, "#d8343a #ff6a5e", "white", waist, legs);
        // Front is where the neck is rooted, 0.04 inside the ring's outer edge. Neck, head, beak
        // and eyes are all placed from it, so they travel with the ring as it widens: waist 0
        // gives wide 0.78 and front 0.35, waist 0.075 gives 0.885 and 0.4025.
        double wide = 0.78 + waist * 1.4, front = wide / 2 - 0.04;
        f.Shape(ShapeKind.Ring, "hips", [0, 0.42, 0], [wide, 0.24, wide], "#f7a800 #ffdd3c", count: 22, thick: 0.24);
        f.Limb("hips", "#f7b500 #ffdd3c", [[0, 0.44, front, 0.085], [0, 0.58, front + 0.07, 0.075], [0, 0.66, front + 0.07, 0.1]], count: 10);
        f.Ball("hips", [0, 0.68, front + 0.08], [0.22, 0.2, 0.22], "#ffcf1f #ffe45e", count: 12);
        f.Ball("hips", [0, 0.655, front + 0.2], [0.13, 0.05, 0.12], "#ff7a1f", count: 8);
        foreach (int s in new[] { -1, 1 }) f.Ball("hips", [0.075 * s, 0.71, front + 0.155], [0.045, 0.055, 0.04], Ink, lined: false, count: 8);
        return f;
    }

    /// <summary>
    /// Made on the whole skeleton like the trunks, so it fits the same list of bones. It has no
    /// forms, unlike the other clothes.
    /// </summary>
    static Figure Swimsuit()
    {
        Figure f = Skeleton();
        f.Limb("hips", "#ff3f8e #ff8fc0", [[0, 0.2, 0, 0.13], [0, 0.3, 0, 0.165], [0, 0.42, 0, 0.155], [0, 0.54, 0, 0.145]], count: 16);
        f.Shape(ShapeKind.Cone, "hips", [0, 0.28, 0], [0.5, 0.16, 0.5], "#ffd34d #fff0a0", count: 18);
        return f;
    }

    /// <summary>
    /// Has a single bone, as the prefab gives a face only $head. That bone must stand at 0.62 as in
    /// Skeleton, or the head would sit off its joint.
    /// </summary>
    static Figure Head()
    {
        var f = new Figure(0.9);
        f.Bone("head", "", 0, 0.62, 0);
        f.Ball("head", [0, 0.88, 0], [0.58, 0.56, 0.56], Skin, count: 20);
        foreach (int s in new[] { -1, 1 }) f.Ball("head", [0.29 * s, 0.86, 0], [0.1, 0.14, 0.1], Skin, count: 8);
        return f;
    }

    /// <summary>
    /// The pupil is smaller than the white and lies further forward, or it would be hidden: it
    /// reaches 0.278 + 0.02 = 0.298, the white only 0.25 + 0.03 = 0.28. It also sits a little
    /// nearer the nose.
    /// </summary>
    static void Look(Figure f, double wide = 0.1, double high = 0.14)
    {
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.11 * s, 0.9, 0.25], [wide + 0.02, high + 0.02, 0.06], "white", lined: false, count: 10);
            f.Ball("head", [0.105 * s, 0.895, 0.278], [wide * 0.6, high * 0.65, 0.04], Ink, lined: false, count: 8);
        }
    }

    /// <summary>
    /// Two balls a little wider than the head cover its top, sides and back. Both are shifted
    /// backwards, so the face stays free: the lower one ends at 0.13 in front, where the head
    /// reaches 0.28.
    /// </summary>
    static void Hair(Figure f, string color)
    {
        f.Ball("head", [0, 1.0, -0.06], [0.62, 0.42, 0.56], color, count: 18);
        f.Ball("head", [0, 0.9, -0.1], [0.6, 0.5, 0.46], color, count: 18);
    }

    /// <summary>
    /// Each look adds to the same head and mouth. Later shapes do not replace earlier ones; they
    /// hide them by reaching further out, so the depths matter as much as the colours.
    /// </summary>
    static Figure Face(int look)
    {
        Figure f = Head();
        // Look 3 wears dark glasses, which take the place of the eyes.
        if (look != 3) Look(f);
        f.Limb("head", "#8a2c3c", [[-0.07, 0.78, 0.25, 0.012], [0, 0.765, 0.262, 0.016], [0.07, 0.78, 0.25, 0.012]], lined: false, count: 6);
        switch (look)
        {
            case 0:
                Hair(f, "#6b3a1e #9a5c34");
                f.Limb("head", "#6b3a1e #9a5c34", [[-0.2, 1.08, 0.14, 0.07], [0, 1.13, 0.2, 0.08], [0.2, 1.06, 0.14, 0.03]]);
                break;
            case 1:
                // Bald, with a moustache to be proud of.
                foreach (int s in new[] { -1, 1 }) f.Limb("head", "#5a3a26 #7d5638", [[0, 0.81, 0.29, 0.04], [0.1 * s, 0.79, 0.27, 0.045], [0.21 * s, 0.84, 0.2, 0.012]], count: 8);
                // Set low and far back, from 0.77 to 0.99, so it shows as a fringe round the sides
                // while the crown, which reaches 1.16, stays bare.
                f.Ball("head", [0, 0.88, -0.14], [0.62, 0.22, 0.36], "#5a3a26 #7d5638", count: 14);
                break;
            case 2:
                f.Ball("head", [0, 0.99, -0.03], [0.62, 0.42, 0.6], "#f7f7ff #ffffff", count: 20);
                // Narrower than the white ball but a hair higher, 1.21 against 1.2, so it breaks
                // through only as a red patch round the crown. A small change of either height
                // makes it vanish or spread.
                f.Ball("head", [0, 1.05, -0.03], [0.5, 0.32, 0.5], "#e5484d #ff6a5e", count: 18);
                f.Ball("head", [0, 1.21, -0.03], [0.12, 0.08, 0.12], "white", count: 8);
                break;
            case 3:
                Hair(f, "#2b2438 #4a3f63");
                f.Limb("head", "#2b2438 #4a3f63", [[0, 1.1, 0.12, 0.1], [0.02, 1.22, 0.1, 0.08], [0.1, 1.28, 0.02, 0.02]]);
                foreach (int s in new[] { -1, 1 }) f.Ball("head", [0.12 * s, 0.9, 0.255], [0.19, 0.14, 0.08], "#1b1526 #4a3f63", count: 12);
                // One bent line: from beside one ear forward to 0.28, across both lenses, and back
                // to the other ear.
                f.Limb("head", "#1b1526", [[-0.27, 0.92, 0.1, 0.018], [-0.1, 0.93, 0.28, 0.018], [0.1, 0.93, 0.28, 0.018], [0.27, 0.92, 0.1, 0.018]], count: 6);
                break;
            case 4:
                // Grandfather swims every morning.
                f.Ball("head", [0, 0.72, 0.13], [0.42, 0.26, 0.3], "#e4e0ee #ffffff", count: 14);
                // The turn changes sign with the side, so the brows mirror each other.
                foreach (int s in new[] { -1, 1 }) f.Ball("head", [0.12 * s, 1.0, 0.25], [0.14, 0.05, 0.07], "white", [0, 0, 12 * s], count: 8);
                f.Ball("head", [0, 0.9, -0.12], [0.64, 0.3, 0.4], "#e4e0ee #ffffff", count: 14);
                break;
            default:
                f.Ball("head", [0, 1.0, -0.04], [0.63, 0.42, 0.6], "#1f9e5f #6fe08f", count: 20);
                f.Shape(ShapeKind.Ring, "head", [0, 0.98, 0], [0.66, 0.09, 0.64], "#ff8a1f #ffb347", [-12, 0, 0], count: 20, thick: 0.05);
                // Goggles pushed up on the cap: they are centred at 1.05 and the eyes at 0.9, so
                // the look keeps its eyes.
                foreach (int s in new[] { -1, 1 }) f.Ball("head", [0.11 * s, 1.05, 0.27], [0.18, 0.13, 0.1], "#8fe8ff #d8f8ff", [-20, 0, 0], count: 12);
                break;
        }
        return f;
    }

    /// <summary>
    /// Has neither eyes nor mouth, since these come from the two meshes of Eyes. The prefab carries
    /// both below the head, inactive, so the face is blank until one of them is shown.
    /// </summary>
    static Figure Girl()
    {
        const string hair = "#f2a516 #ffd34d";
        Figure f = Head();
        Hair(f, hair);
        f.Limb("head", hair, [[-0.24, 1.05, 0.13, 0.07], [-0.05, 1.11, 0.22, 0.07], [0.16, 1.08, 0.18, 0.06], [0.26, 0.98, 0.12, 0.03]], count: 8);
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.31 * s, 1.05, -0.04], [0.12, 0.12, 0.12], "#ff3f8e", count: 8);
            f.Limb("head", hair, [[0.33 * s, 1.05, -0.04, 0.05], [0.46 * s, 0.96, -0.05, 0.09], [0.46 * s, 0.76, -0.05, 0.02]]);
            f.Ball("head", [0.2 * s, 0.8, 0.2], [0.1, 0.06, 0.06], "#ff8f9a", lined: false, count: 8);
        }
        return f;
    }

    /// <summary>Only the player has one, whatever head is below it.</summary>
    static Figure Crown()
    {
        const string gold = "#f7a800 #ffe14a";
        const int points = 6;
        var f = new Figure(0.9);
        f.Bone("head", "", 0, 0.62, 0);
        f.Shape(ShapeKind.Cylinder, "head", [0, 1.2, -0.03], [0.5, 0.15, 0.5], gold, count: 18);
        f.Ball("head", [0, 1.27, -0.03], [0.4, 0.2, 0.4], "#d8343a #ff6a5e", lined: false, count: 14);
        // Six points, 60 degrees apart, on a circle of 0.22 round the crown's middle, which lies
        // at z -0.03. The first has sine 0 and cosine 1, so it stands in front at x 0, z 0.19.
        for (int i = 0; i < points; i++)
        {
            (double sin, double cos) = Math.SinCos(i * Math.Tau / points);
            (double x, double z) = (sin * 0.22, cos * 0.22 - 0.03);
            // The tip leans out by 15 percent from the crown's own middle, so the 0.03 is taken
            // off before scaling and put back after. For the first point z goes from 0.19 to 0.22
            // * 1.15 - 0.03 = 0.223.
            f.Limb("head", gold, [[x, 1.24, z, 0.075], [x * 1.15, 1.4, (z + 0.03) * 1.15 - 0.03, 0.02]], count: 7);
            f.Ball("head", [x * 1.15, 1.42, (z + 0.03) * 1.15 - 0.03], [0.08, 0.08, 0.08], "white", count: 7);
        }
        return f;
    }

    /// <summary>The girl's, in the places of her head: wide open, or shut in delight.</summary>
    static string Eyes(bool open) => string.Concat(new[] { -1, 1 }.Select(s => open
        ? FormattableString.Invariant($"- {{shape: Sphere, at: [{0.11 * s}, 0.28, 0.25], size: [0.13, 0.17, 0.06], color: white}}\n- {{shape: Sphere, at: [{0.105 * s}, 0.275, 0.278], size: [0.075, 0.11, 0.04], color: \"{Ink}\"}}\n")
        : FormattableString.Invariant($"- {{path: [[{0.05 * s}, 0.25, 0.275, 0.016], [{0.11 * s}, 0.31, 0.275, 0.018], [{0.17 * s}, 0.25, 0.255, 0.016]], color: \"{Ink}\", count: 6}}\n")))
        + (open ? "- {path: [[-0.05, 0.15, 0.262, 0.012], [0, 0.138, 0.27, 0.015], [0.05, 0.15, 0.262, 0.012]], color: \"#8a2440\", count: 6}\n" : "- {shape: Sphere, at: [0, 0.13, 0.25], size: [0.15, 0.13, 0.06], color: \"#8a2440\"}\n");

    /// <summary>A ring on the floor shows whom a swipe will move.</summary>
    const string Mark = "  - {id: mark, name: mark, at: [0, 0.03, 0], turn: [90, 0, 0], scale: [1.1, 1.1, 1.1], components: [{type: SpriteRenderer, sprite: art/kit.png$ring, color: \"#ff3d7f\"}]}\n";

    /// <summary>
    /// Clothes is the name of a mesh file without its ending. Names after a dollar sign point to
    /// ids in the same prefab, so an id changed below must be changed in the controller's fields as
    /// well.
    /// </summary>
    static string Template(string name, string controller, string clothes, Figure figure)
    {
        // The exact name decides on the mark, the crown and the choice of feelings.
        bool isPlayer = name == "Player";
        const string skin = "materials: [" + Folder + "skin.mat]";
        // In the skeleton's order, on which body and clothes were built too; a mesh finds its
        // bones by their place in this list.
        string all = string.Join(", ", figure.Bones.Select(b => "$" + b.name));
        // The empty line at the end of the text leaves a line break after the children heading, so
        // that the first bone starts on a line of its own.
        var text = new StringBuilder($$"""
            name: {{name}}
            scale: [1.05, 1.05, 1.05]
            components:
              - {type: Animator, plan: {{Folder}}bather.animator}
              - {type: CapsuleCollider, radius: 0.28, height: 1.15, center: [0, 0.58, 0]}
              - {type: Body, mass: 8, isKinematic: true}
              - {type: LimpFigure}
              - type: SlidePoolEnter.{{controller}}
                nodeRigidbody: $root.Body
                ragdoll: $root.LimpFigure
                emojiNode: $feelings
                girlEmojiNode: $girlfeelings
                hitPar: $hit.ParticleSystem
                animator: $root.Animator
                face: $face.SkinnedMeshRenderer
                body: $body.SkinnedMeshRenderer
                clothing: $clothing.SkinnedMeshRenderer
                faces: [{{string.Join(", ", Enumerable.Range(0, 6).Select(i => Folder + "face" + i + ".mesh"))}}]
                girlFace: {{Folder}}girlface.mesh
                girlClothing: {{Folder}}swimsuit.mesh
                eyes: [$eyes, $slideeyes]{{(isPlayer ? "\n    mark: $mark" : "")}}
            children:

            """);
        // The bones come first among the children, with the hips at the top because only they have
        // an empty parent.
        Write("", "  ");
        // The crown and the mark bring their own line break and stand before the next entry on its
        // line. So a figure without them gets no empty line.
        text.Append($$"""
              - {id: face, name: face, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}face0.mesh, {{skin}}, rootBone: $head, bones: [$head]}]}
              - {id: body, name: body, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}body.mesh, {{skin}}, rootBone: $hips, bones: [{{all}}]}]}
              - {id: clothing, name: clothing, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{clothes}}.mesh, {{skin}}, rootBone: $hips, bones: [{{all}}]}]}
            {{(isPlayer ? "  - {name: crown, components: [{type: SkinnedMeshRenderer, mesh: " + Folder + "crown.mesh, " + skin + ", rootBone: $head, bones: [$head]}]}\n" : "")}}  - {id: hit, from: riveradazo/slidepool/hit.prefab, at: [0, 0.6, 0.3]}
            {{(isPlayer ? Mark : "")}}  - id: feelings
                name: feelings
                children: [{{Feelings(isPlayer ? ["cry", "dizzy"] : ["shock", "wow"])}}]
              - id: girlfeelings
                name: girl feelings
                children: [{{Feelings(["wow", "heart"])}}]

            """);
        return text.ToString();

        // Each feeling is the same prefab with another picture, and starts inactive. The names
        // must be sprites of the sheet.
        static string Feelings(string[] names) => string.Join(", ", names.Select(n => "{from: riveradazo/slidepool/feeling.prefab, active: false, set: {$root.ParticleSystem: {sprite: \"riveradazo/slidepool/sprites.png$" + n + "\"}}}"));

        // Writes the bones below one parent and calls itself for each of them, so the nesting of
        // the file follows the skeleton. It ends at bones that are nobody's parent.
        void Write(string parent, string indent)
        {
            foreach ((string bone, _, Vector3 at) in figure.Bones.Where(b => b.parent == parent))
            {
                Bone one = bones.First(b => b.name == bone);
                // A child's place counts from its parent in the prefab. The right arm at (0.15,
                // 0.54, 0) below hips at (0, 0.28, 0) is written as (0.15, 0.26, 0).
                text.Append($"{indent}- id: {bone}\n{indent}  name: {bone}\n{indent}  at: {Figure.Text(parent.Length == 0 ? at : at - figure.Place(parent))}\n{indent}  components:\n");
                // The bodies start kinematic, as the root's does, so physics leaves the limbs to
                // the animator until this is switched off.
                text.Append($"{indent}    - {{type: {one.shape}}}\n{indent}    - {{type: Body, mass: {Figure.Text(one.mass)}, drag: 0.1, angularDrag: 1, isKinematic: true}}\n");
                // The axis points the way the bone extends from its joint: up for the head, down
                // for arms and legs.
                if (parent.Length > 0) text.Append($"{indent}    - {{type: RagdollJoint, connectedBody: ${parent}.Body, axis: [0, {(bone == "head" ? 1 : -1)}, 0], swing: {one.swing}}}\n");
                // Only these two get anything below them: the hips their bones, the head its two
                // pairs of eyes. Another bone that becomes a parent must be added here, or its
                // children have no heading.
                if (bone is "head" or "hips") text.Append(indent).Append("  children:\n");
                if (bone == "head")
                    foreach (string eyes in new[] { "eyes", "slideeyes" })
                        text.Append($"{indent}    - {{id: {eyes}, name: {eyes}, active: false, components: [{{type: MeshRenderer, mesh: {Folder}{(eyes == "eyes" ? "girleyes" : eyes)}.mesh, materials: [art/white.mat]}}]}}\n");
                Write(bone, indent + "    ");
            }
        }
    }
}
