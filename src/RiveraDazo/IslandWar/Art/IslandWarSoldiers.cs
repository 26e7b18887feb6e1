/*
 * Writes the toy soldiers' meshes and prefabs, the clips they share, and the animators that play
 * these. Make draws a figure for each kind and camp: Bones sets up the skeleton, the kind's own
 * method adds body, face, hat and weapon, and Prefab wraps the result. Names tie the outputs
 * together: a kind's moves picks an animator, Plan names the clips in it, and moves and Strike
 * supply these with their events. The bone names in Bones are used again by the drawings, the
 * poses and the prefab fields, so a renamed bone must change in all of them.
 */
using Engine;

namespace Art;

/// <summary>
/// Ten kinds of toy soldiers in blue and red: big round heads, and hats and weapons that tell them apart from above.
/// </summary>
sealed class IslandWarSoldiers : Generator
{
    public const string Folder = "riveradazo/islandwar/", Art = Folder + "art/prefab/";

    /// <summary>How much bigger they are than the figures of the art kit.</summary>
    const double Size = 4.4;

    const string Skin = "#ffd9b0", Steel = "#c9cfdf", Steel2 = "#8f9ab8", Wood = "#a86b3c", Gold = "#ffc83d", Dark = "#3a3350", Cream = "#fff3df";

    /// <summary>Of a camp: its colour, and a darker one.</summary>
    readonly record struct Camp(string name, string coat, string shade);

    static readonly Camp blue = new("blue", "#3f8cff", "#2458c4"), red = new("red", "#f2504e", "#b02a3c");

    /// <param name="type">Its class.</param>
    /// <param name="moves">The plan of its clips.</param>
    sealed record Kind(string type, string moves, Action<Figure, Camp> draw, string fields = "", string hand = "");

    /// <summary>
    /// The type is both the component's class and, in lower case, part of the file name. The moves
    /// must be one of the attacks listed in Make, as the prefab points to that animator. The fields
    /// go as they are into the component's braces, and the hand, if given, becomes mFireTrans:
    /// "left" gives $hand_left.Transform.
    /// </summary>
    static readonly Kind[] kinds =
    [
        new("Infantry", "strike", Infantry), new("Ironguard", "thrust", Ironguard), new("RoyalGuard", "strike", RoyalGuard),
        new("ArcticWolf", "strike", ArcticWolf), new("AxeThrower", "strike", AxeThrower),
        new("Archer", "bow", Archer, $"mArrowRes: {Art}shot/arrow.prefab", "left"),
        new("Hunter", "gun", Hunter, $"mBulletRes: {Art}shot/bullet.prefab, mShootRes: {Art}shot/flash.prefab", "right"),
        new("FireMage", "cast", FireMage, $"mBallRes: {Art}shot/fireball.prefab", "right"),
        new("IceMan", "cast", IceMan, $"mBallRes: {Art}shot/iceball.prefab", "right"),
        new("Bombman", "bomb", Bombman, $"mHitRes: {Art}shot/explosion.prefab"),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (Kind kind in kinds)
            foreach (Camp camp in new[] { blue, red })
            {
                // Every soldier needs fresh bones, since draw adds its shapes to the figure; mesh
                // and prefab are taken only after that.
                Figure figure = Bones();
                kind.draw(figure, camp);
                string name = kind.type.ToLowerInvariant() + "_" + camp.name;
                yield return new(Art + "solider/" + name + ".mesh", figure.Mesh());
                yield return new(Art + "solider/" + name + ".prefab", Prefab(kind, name, camp, figure));
            }
        // The clips move bones only, so one bare skeleton serves for all kinds. Strike adds its
        // event line after the clip's text, and nothing for clips that are no attack.
        foreach ((string name, string text) in ClipText.Write(Bones(), Standing, moves)) yield return new(Folder + "art/moves/" + name + ".anim", text + Strike(name));
        foreach (string attack in new[] { "strike", "thrust", "bow", "gun", "cast", "bomb" }) yield return new(Folder + "art/moves/" + attack + ".animator", Plan(attack));
    }

    static Figure Bones()
    {
        // Places are in the space of the whole figure, not counted from the parent: hand_left
        // stands at y = 0.42 though its arm stands at 0.68. The drawing methods use the same
        // space, so a hand's ball goes to the place of its bone.
        var f = new Figure(0.75);
        f.Bone("look", "", 0, 0, 0);
        f.Bone("hips", "look", 0, 0.36, 0);
        f.Bone("chest", "hips", 0, 0.46, 0);
        f.Bone("head", "chest", 0, 0.76, 0);
        foreach ((string side, int way) in sides)
        {
            f.Bone("arm" + side, "chest", way * 0.22, 0.68, 0);
            f.Bone("hand" + side, "arm" + side, way * 0.3, 0.42, 0);
            f.Bone("leg" + side, "hips", way * 0.11, 0.34, 0);
        }
        return f;
    }

    /// <summary>
    /// The way mirrors x, and the underscore is part of the name: "arm" + "_left" makes the
    /// arm_left that the poses speak of.
    /// </summary>
    static readonly (string side, int way)[] sides = [("_left", -1), ("_right", 1)];

    static string Prefab(Kind kind, string name, Camp camp, Figure figure)
    {
        // The scale is put in by a text replacement below, which finds the line "name: look" with
        // its exact indent. If Tree wrote it otherwise, nothing would be replaced, without an
        // error, and the soldier would stay small.
        string tree = figure.Tree();
        string place = kind.hand.Length == 0 ? "" : ", mFireTrans: $hand_" + kind.hand + ".Transform";
        string fields = kind.fields.Length == 0 ? "" : ", " + kind.fields, notice = "";
        if (camp == red)
        {
            fields += ", mNotice: $notice.ParticleSystem";
            // Nothing plays by itself: with playOnStart off and rate 0, the one burst gives a
            // single sprite, which grows to 1.25 of its size, settles at 1 and shrinks to 0 over
            // its lifetime of 1.1.
            notice = "  - {id: notice, name: notice, at: [0, 10.5, 0], components: [{type: ParticleSystem, playOnStart: false, loop: false, duration: 0.1, rate: 0, bursts: [{count: 1}], lifetime: [1.1, 1.1], speed: [0, 0], size: [5, 5], shape: Sphere, radius: 0, sprite: riveradazo/islandwar/sprites.png$notice, sizeOverLife: [[0, 0.2], [0.12, 1.25], [0.22, 1], [0.85, 1], [1, 0]]}]}\n";
        }
        // The bones are drawn small: the topmost one lets them grow.
        tree = tree.Replace("    name: look\n", "    name: look\n    scale: " + Figure.Text([Size, Size, Size]) + "\n");
        // Two dollar signs make only double braces a value, so the single ones stay in the text.
        // The empty line at the end gives the line break after which notice and tree go on as
        // further children. The disc called stand takes the coat with 90 behind it: blue gives
        // #3f8cff90.
        return $$"""
            name: {{name}}
            components:
              - {type: Animator, plan: {{Folder}}art/moves/{{kind.moves}}.animator}
              - {type: NavigationAgent, enabled: false, radius: 1.3, angularSpeed: 720, areaMask: 1}
              - {type: IslandVaz.{{kind.type}}, mHeadHeight: 8.6, mBattleShadow: $shadow, mEmbattleShadow: $stand{{fields}}{{place}}}
            children:
              - {name: body, components: [{type: SkinnedMeshRenderer, mesh: {{Art}}solider/{{name}}.mesh, materials: [{{Folder}}art/soldier.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]}
              - {id: shadow, name: shadow, at: [0, 0.15, 0], turn: [90, 0, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$circle, drawing: Sliced, size: [3.4, 3.4], color: "#23304a50", sortingOrder: -5}]}
              - {id: stand, name: stand, at: [0, 0.15, 0], turn: [90, 0, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$circle, drawing: Sliced, size: [3.8, 3.8], color: "{{camp.coat}}90", sortingOrder: -5}]}

            """ + notice + tree;
    }

    // Everybody's body.

    static void Body(Figure f, Camp camp, string coat = null, string legs = null)
    {
        // A coat left out takes the camp's colour, legs left out are dark. Kinds that pass their
        // own coat show the camp elsewhere, such as Ironguard in its crest.
        f.Limb("hips chest", coat ?? camp.coat, [[0, 0.3, 0, 0.2], [0, 0.46, 0, 0.22], [0, 0.66, 0, 0.17]], 0.85, count: 12);
        f.Shape(ShapeKind.Tube, "hips", [0, 0.4, 0], [0.46, 0.07, 0.4], Dark, count: 12, thick: 0.04);
        foreach ((string side, int way) in sides)
        {
            f.Limb("leg" + side, legs ?? Dark, [[way * 0.11, 0.32, 0, 0.1], [way * 0.12, 0.1, 0, 0.09]], count: 8);
            f.Ball("leg" + side, [way * 0.12, 0.07, 0.04], [0.2, 0.14, 0.28], Dark, count: 8);
            f.Limb("arm" + side, coat ?? camp.coat, [[way * 0.2, 0.66, 0, 0.085], [way * 0.29, 0.48, 0, 0.075]], count: 8);
            f.Ball("hand" + side, [way * 0.3, 0.42, 0], [0.18, 0.18, 0.18], Skin, count: 8);
        }
    }

    static void Face(Figure f, string skin = Skin)
    {
        f.Ball("head", [0, 1.02, 0], [0.62, 0.58, 0.58], skin, count: 16);
        foreach ((_, int way) in sides) f.Ball("head", [way * 0.11, 1.0, 0.275], [0.09, 0.15, 0.05], "#241a33", lined: false, count: 8);
    }

    static void Helmet(Figure f, string color, string rim)
    {
        f.Ball("head", [0, 1.12, -0.02], [0.7, 0.56, 0.68], color, count: 16);
        f.Shape(ShapeKind.Tube, "head", [0, 1.1, -0.01], [0.76, 0.08, 0.74], rim, count: 16, thick: 0.07);
    }

    static void Sword(Figure f)
    {
        // The blade lies along z from 0.11 to 0.73, right after the guard at 0.1, so it points
        // forwards when the arm hangs down and upwards once the arm is stretched forwards.
        f.Shape(ShapeKind.RoundedBox, "hand_right", [0.3, 0.42, 0.42], [0.05, 0.11, 0.62], Steel, round: 0.02);
        f.Shape(ShapeKind.RoundedBox, "hand_right", [0.3, 0.42, 0.1], [0.09, 0.28, 0.06], Gold, round: 0.02);
    }

    static void Infantry(Figure f, Camp c)
    {
        Body(f, c);
        Face(f);
        Helmet(f, c.coat, Steel);
        f.Ball("head", [0, 1.42, -0.02], [0.12, 0.12, 0.12], Gold, count: 8);
        Sword(f);
        // Turned by 90 about z, the discs stand on edge beside the arm. Each smaller one lies
        // further out, at -0.4, -0.43 and -0.47, or the larger one would cover it.
        f.Shape(ShapeKind.Cylinder, "hand_left", [-0.4, 0.46, 0.06], [0.56, 0.07, 0.56], c.shade, [0, 0, 90], count: 14);
        f.Shape(ShapeKind.Cylinder, "hand_left", [-0.43, 0.46, 0.06], [0.4, 0.07, 0.4], Cream, [0, 0, 90], lined: false, count: 14);
        f.Ball("hand_left", [-0.47, 0.46, 0.06], [0.1, 0.16, 0.16], Gold, count: 8);
    }

    static void Ironguard(Figure f, Camp c)
    {
        Body(f, c, Steel, Steel2);
        Face(f);
        Helmet(f, Steel, Steel2);
        // A crest from front to back, and a coat over the armour.
        f.Limb("head", c.coat, [[0, 1.28, 0.3, 0.05], [0, 1.5, 0.05, 0.11], [0, 1.4, -0.26, 0.1], [0, 1.12, -0.42, 0.05]], count: 8);
        f.Limb("chest", c.coat, [[0, 0.5, 0.08, 0.17], [0, 0.66, 0.06, 0.14]], count: 10);
        // Turned by 90 about x, the shaft's length runs along z from -0.5 to 1.2. The tip begins
        // at 1.14, so the two overlap and leave no gap.
        f.Shape(ShapeKind.Cylinder, "hand_right", [0.3, 0.42, 0.35], [0.06, 1.7, 0.06], Wood, [90, 0, 0], count: 6);
        f.Shape(ShapeKind.Cone, "hand_right", [0.3, 0.42, 1.3], [0.16, 0.32, 0.16], Steel, [90, 0, 0], count: 6);
    }

    static void RoyalGuard(Figure f, Camp c)
    {
        Body(f, c, c.shade);
        Face(f);
        Helmet(f, Gold, c.coat);
        foreach (double at in new[] { -0.2, 0, 0.2 }) f.Shape(ShapeKind.Cone, "head", [at, 1.44 - Math.Abs(at) * 0.3, 0], [0.14, 0.22, 0.14], Gold, count: 6);
        Sword(f);
        f.Shape(ShapeKind.RoundedBox, "hand_left", [-0.34, 0.5, 0.2], [0.62, 0.86, 0.08], c.coat, [0, -25, 0], round: 0.05);
        f.Shape(ShapeKind.RoundedBox, "hand_left", [-0.355, 0.5, 0.235], [0.42, 0.66, 0.06], Gold, [0, -25, 0], lined: false, round: 0.04);
    }

    static void ArcticWolf(Figure f, Camp c)
    {
        const string fur = "#e6eefa", shade = "#8fa5c9";
        Body(f, c, fur, shade);
        Face(f, fur);
        f.Ball("head", [0, 1.12, -0.1], [0.64, 0.5, 0.56], shade, count: 12);
        f.Ball("head", [0, 0.92, 0.34], [0.3, 0.24, 0.42], fur, count: 10);
        f.Ball("head", [0, 0.97, 0.54], [0.13, 0.1, 0.1], "#241a33", lined: false, count: 8);
        foreach ((string side, int way) in sides)
        {
            f.Shape(ShapeKind.Cone, "head", [way * 0.24, 1.38, -0.06], [0.26, 0.28, 0.16], shade, [0, 0, way * -24], count: 5);
            f.Shape(ShapeKind.Cone, "hand" + side, [way * 0.3, 0.36, 0.12], [0.12, 0.2, 0.1], Steel, [110, 0, 0], count: 6);
        }
        // The last point repeats the first, which closes the scarf round the neck; fur replaces
        // the coat, so this band carries the camp's colour.
        f.Limb("chest", c.coat, [[-0.2, 0.72, 0.06, 0.08], [0, 0.7, 0.16, 0.1], [0.2, 0.72, 0.06, 0.08], [0, 0.74, -0.16, 0.1], [-0.2, 0.72, 0.06, 0.08]], count: 7);
        f.Limb("hips", fur, [[0, 0.38, -0.16, 0.08], [0, 0.5, -0.42, 0.14], [0, 0.72, -0.56, 0.04]], count: 8);
    }

    static void AxeThrower(Figure f, Camp c)
    {
        Body(f, c, Wood, Dark);
        Face(f);
        f.Limb("head", "#f0953a", [[-0.2, 0.9, 0.2, 0.09], [0, 0.74, 0.3, 0.17], [0.2, 0.9, 0.2, 0.09]], count: 8);
        Helmet(f, c.coat, Steel2);
        foreach ((_, int way) in sides) f.Limb("head", Cream, [[way * 0.3, 1.24, 0, 0.08], [way * 0.5, 1.36, 0, 0.065], [way * 0.52, 1.6, 0, 0.02]], count: 6);
        f.Shape(ShapeKind.Cylinder, "hand_right", [0.3, 0.42, 0.34], [0.07, 1.15, 0.07], Wood, [90, 0, 0], count: 6);
        f.Shape(ShapeKind.Cylinder, "hand_right", [0.3, 0.56, 0.8], [0.5, 0.07, 0.36], Steel, [0, 0, 90], count: 12);
    }

    static void Archer(Figure f, Camp c)
    {
        Body(f, c);
        Face(f);
        f.Ball("head", [0, 1.14, -0.13], [0.74, 0.7, 0.62], c.shade, count: 16);
        f.Shape(ShapeKind.Cone, "head", [0, 1.3, -0.3], [0.36, 0.5, 0.36], c.shade, [-60, 0, 0], count: 10);
        // The bow's middle is its lowest point here, because the arm hangs; attack_bow lifts
        // arm_left to about -95, and the middle then faces forwards.
        f.Limb("hand_left", Wood, [[-0.3, 0.5, -0.56, 0.025], [-0.3, 0.3, -0.3, 0.045], [-0.3, 0.24, 0, 0.05], [-0.3, 0.3, 0.3, 0.045], [-0.3, 0.5, 0.56, 0.025]], count: 6);
        f.Shape(ShapeKind.Cylinder, "chest", [0.08, 0.66, -0.26], [0.2, 0.5, 0.2], Wood, [0, 0, 25], count: 8);
        f.Ball("chest", [-0.03, 0.92, -0.26], [0.18, 0.12, 0.18], Cream, count: 8);
    }

    static void Hunter(Figure f, Camp c)
    {
        Body(f, c, legs: Cream);
        Face(f);
        f.Shape(ShapeKind.Cylinder, "head", [0, 1.22, 0], [0.98, 0.06, 0.9], c.shade, count: 16);
        f.Ball("head", [0, 1.28, 0], [0.6, 0.38, 0.56], c.shade, count: 12);
        f.Limb("head", Cream, [[0.26, 1.26, 0, 0.07], [0.34, 1.52, -0.16, 0.1], [0.26, 1.62, -0.38, 0.03]], count: 7);
        // The barrel hangs along y from 0.52 down to -0.28, in line with the arm, so attack_gun
        // levels it by turning arm_right to -88.
        f.Shape(ShapeKind.Cylinder, "hand_right", [0.3, 0.12, 0.06], [0.09, 0.8, 0.09], Steel2, count: 8);
        f.Shape(ShapeKind.RoundedBox, "hand_right", [0.3, 0.5, 0.06], [0.12, 0.42, 0.16], Wood, round: 0.03);
    }

    static void Staff(Figure f, string jewel, double size)
    {
        // The shaft ends at 0.2 + 0.6 = 0.8 and the jewel's centre lies at 0.9, so jewels of
        // either size, 0.34 or 0.4, still reach back over the end.
        f.Shape(ShapeKind.Cylinder, "hand_right", [0.32, 0.42, 0.2], [0.07, 1.2, 0.07], Wood, [90, 0, 0], count: 6);
        f.Shape(ShapeKind.Gem, "hand_right", [0.32, 0.42, 0.9], [size, size * 1.2, size], jewel, [90, 0, 0]);
    }

    static void FireMage(Figure f, Camp c)
    {
        Body(f, c);
        f.Limb("hips", c.coat, [[0, 0.46, 0, 0.2], [0, 0.16, 0, 0.3]], count: 12);
        Face(f);
        f.Shape(ShapeKind.Cylinder, "head", [0, 1.22, 0], [1, 0.06, 1], c.shade, count: 16);
        f.Limb("head", c.shade + " #ff9a2e", [[0, 1.2, 0, 0.3], [0, 1.5, -0.04, 0.19], [0.04, 1.8, -0.2, 0.05]], count: 10);
        Staff(f, "#ff7a1f", 0.34);
    }

    static void IceMan(Figure f, Camp c)
    {
        Body(f, c);
        f.Limb("hips", c.coat, [[0, 0.46, 0, 0.22], [0, 0.16, 0, 0.3]], count: 12);
        Face(f);
        f.Limb("head", "#ffffff", [[0, 0.92, 0.2, 0.2], [0, 0.66, 0.3, 0.17], [0, 0.42, 0.3, 0.05]], count: 10);
        f.Ball("head", [0, 1.16, -0.05], [0.74, 0.6, 0.7], "#bfe9ff", count: 14);
        f.Shape(ShapeKind.Tube, "head", [0, 1.14, 0], [0.8, 0.16, 0.76], "#ffffff", count: 14, thick: 0.12);
        Staff(f, "#63d4ff", 0.4);
    }

    static void Bombman(Figure f, Camp c)
    {
        Body(f, c);
        Face(f);
        f.Ball("head", [0, 1.16, -0.03], [0.7, 0.42, 0.66], c.coat, count: 14);
        // He carries it over his head, with both arms up.
        f.Ball("chest", [0, 1.74, 0], [0.86, 0.86, 0.86], "#39344f", count: 18);
        // Like the bomb, its shine and fuse hang on the chest, not on the hands, so the pose
        // Carrying has to keep the arms up by itself for him to seem to hold it.
        f.Ball("chest", [-0.18, 1.94, 0.24], [0.2, 0.14, 0.12], "#8d88ab", [0, -30, 0], lined: false, count: 8);
        f.Limb("chest", Cream, [[0, 2.14, 0, 0.05], [0.08, 2.32, 0, 0.04], [0.2, 2.38, 0, 0.03]], count: 6);
        f.Ball("chest", [0.22, 2.4, 0], [0.18, 0.18, 0.18], "#ffb02e", lined: false, count: 8);
    }

    // How they move.

    const string Standing = "hips+ 0 0 0; look* 4.4; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left -20 0 0; arm_right -35 0 0; leg_left 0 0 0; leg_right 0 0 0",
        Carrying = "arm_left -176 0 12; arm_right -176 0 -12";

    /// <summary>
    /// A negative angle swings a leg forwards, so swapping the two names gives the mirrored step.
    /// </summary>
    static string Stride(string ahead, string behind, string arms) => $"hips+ 0 0.05 0; hips 12 0 0; leg_{ahead} -48 0 0; leg_{behind} 48 0 0; {arms}";

    /// <summary>
    /// One round is two steps in 0.48. The last pose equals the first, so the loop closes without a
    /// jump; the hips rise to 0.05 in the strides and sink to -0.03 between them.
    /// </summary>
    static Motion Run(string name, string first, string second) =>
        new(name, true, (0, Stride("left", "right", first)), (0.12, "hips+ 0 -0.03 0; hips 12 0 0"), (0.24, Stride("right", "left", second)), (0.36, "hips+ 0 -0.03 0; hips 12 0 0"), (0.48, Stride("left", "right", first)));

    /// <summary>
    /// Looped clips end in the pose they begin with. The 4.4 behind look* in Standing is Size
    /// again, and attack_bomb swells around it, from 4.2 up to 5.6, so a new Size has to be carried
    /// over into these texts. The bomb clip repeats Carrying in each pose, which holds the arms up.
    /// </summary>
    static readonly Motion[] moves =
    [
        new("stand", true, (0, ""), (0.7, "hips+ 0 -0.03 0; chest 4 0 0; arm_left -26 0 0; arm_right -42 0 0"), (1.4, "")),
        Run("run", "arm_left 30 0 0; arm_right -70 0 0", "arm_left -60 0 0; arm_right -20 0 0"),
        new("hold", true, (0, Carrying), (0.5, "hips+ 0 -0.04 0; chest 3 0 0; " + Carrying), (1, Carrying)),
        Run("haul", Carrying, Carrying),
        new("cheer", true, (0, "hips+ 0 -0.05 0; arm_left -120 0 -20; arm_right -130 0 20"), (0.2, "hips+ 0 0.3 0; chest -8 0 0; arm_left -170 0 -24; arm_right -176 0 24; leg_left -30 0 0; leg_right 20 0 0"), (0.46, "hips+ 0 -0.05 0; arm_left -120 0 -20; arm_right -130 0 20")),
        new("attack_strike", false, (0, ""), (0.14, "chest -12 30 0; arm_right -160 0 0; arm_left -50 0 0; leg_left -20 0 0"), (0.24, "chest 22 -28 0; arm_right -30 0 0; arm_left 20 0 0; leg_right -34 0 0"), (0.36, "chest 14 -20 0; arm_right -10 0 0"), (0.55, "")),
        new("attack_thrust", false, (0, ""), (0.18, "chest 0 40 0; arm_right 20 0 0; leg_left -20 0 0"), (0.28, "hips+ 0 0 0.14; chest 16 -34 0; arm_right -26 0 0; leg_right -40 0 0; leg_left 26 0 0"), (0.4, "hips+ 0 0 0.1; chest 12 -26 0; arm_right -22 0 0"), (0.6, "")),
        new("attack_bow", false, (0, ""), (0.2, "chest 0 50 0; arm_left -95 -40 0; arm_right -90 -40 0"), (0.5, "chest -6 62 0; arm_left -102 -50 0; arm_right -60 -60 40"), (0.56, "chest -2 56 0; arm_left -98 -46 0; arm_right -30 -40 60"), (0.85, "")),
        new("attack_gun", false, (0, ""), (0.2, "chest 0 -14 0; arm_left -80 30 0; arm_right -88 0 0"), (0.42, "chest 0 -14 0; arm_left -80 30 0; arm_right -88 0 0"), (0.48, "hips+ 0 0 -0.1; chest -16 -10 0; arm_left -100 30 0; arm_right -112 0 0"), (0.8, "")),
        new("attack_cast", false, (0, ""), (0.32, "hips+ 0 0.06 0; chest -16 0 0; arm_left -150 0 -20; arm_right -165 0 10"), (0.46, "hips+ 0 -0.04 0; chest 24 0 0; arm_left -40 0 0; arm_right -60 0 0"), (0.6, "chest 16 0 0; arm_right -55 0 0"), (0.85, "")),
        new("attack_bomb", false, (0, Carrying), (0.1, "hips+ 0 -0.14 0; look* 4.8; " + Carrying), (0.2, "look* 4.2; " + Carrying), (0.3, "hips+ 0 -0.14 0; look* 5.1; " + Carrying), (0.4, "look* 4.2; " + Carrying), (0.5, "hips+ 0 -0.1 0; look* 5.6; " + Carrying), (0.6, "look* 4.4; " + Carrying)),
    ];

    /// <summary>The moment at which a strike lands or a shot leaves.</summary>
    static string Strike(string clip)
    {
        // The times belong to the poses above: 0.24 is where the sword comes down, 0.53 lies
        // between the drawn bow at 0.5 and the loosed one at 0.56, and 0.46 comes just before the
        // gun kicks at 0.48. Moving a pose means moving its time here.
        double at = clip switch { "attack_strike" => 0.24, "attack_thrust" => 0.28, "attack_bow" => 0.53, "attack_gun" => 0.46, "attack_cast" => 0.46, "attack_bomb" => 0.52, _ => 0 };
        return at == 0 ? "" : "events: [{at: " + Figure.Text(at) + ", call: OnAtkFrameEvent}]\n";
    }

    /// <summary>
    /// The states keep the names stand and run for every attack; only the clips behind them change
    /// for the bomb. Each clip named here must be one that moves supplies.
    /// </summary>
    static string Plan(string attack)
    {
        (string stand, string run) = attack == "bomb" ? ("hold", "haul") : ("stand", "run");
        const string clips = Folder + "art/moves/";
        // Attack and cheer start from any state by their triggers. After an attack IsMove leads to
        // run, otherwise it goes back to stand; cheer has no way out of its own, so only a trigger
        // ends it.
        return $$"""
            parameters: {IsMove: false, TriggerAtk: trigger, Cheer: trigger}
            layers:
              - name: Base
                states:
                  - {name: stand, clip: {{clips}}{{stand}}.anim, to: [{state: run, when: [IsMove], fade: 0.1}]}
                  - {name: run, clip: {{clips}}{{run}}.anim, to: [{state: stand, when: ["!IsMove"], fade: 0.12}]}
                  - {name: attack, clip: {{clips}}attack_{{attack}}.anim, to: [{state: run, when: [IsMove], fade: 0.1}, {state: stand, after: 1, fade: 0.1}]}
                  - {name: cheer, clip: {{clips}}cheer.anim}
                any: [{state: attack, when: [TriggerAtk]}, {state: cheer, when: [Cheer], fade: 0.15}]

            """;
    }
}
