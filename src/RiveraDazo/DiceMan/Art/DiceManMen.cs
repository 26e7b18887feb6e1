/*
 * Writes the men of the dice push as text assets: one material, one set of clips and one animator
 * that all looks share, then a mesh and two prefabs for each look. Make walks through names, and
 * for each one Draw builds a skeleton and a body, colours them and lets Trade add hat and gear;
 * the finished Figure then gives both the mesh and the bones of the prefab. The skeleton does not
 * depend on the look, and that is why a single set of motions serves them all. DiceManLevels reads
 * names too and builds paths to these prefabs, so the order of the looks and the file names bind
 * both generators.
 */
using Engine;

namespace Art;

/// <summary>The little men of the dice push, and how they run, push and fall. One body, nine trades.</summary>
sealed class DiceManMen : Generator
{
    /// <summary>
    /// DiceManLevels puts the same path together from its own folder and "men/", so a change here
    /// must be made there as well.
    /// </summary>
    const string Folder = "riveradazo/diceman/men/", Skin = "#ffcf9f #ffb27d";

    /// <summary>In the order in which the game counts its looks.</summary>
    internal static readonly string[] names = ["blue", "red", "daheng", "fuhao", "niuzai", "quanji", "waixingren", "worker", "yuhangyuan"];

    /// <summary>
    /// Each motion lists moments in seconds with the pose at that moment, and ends on the pose it
    /// began with, so that it can repeat without a jump. A bone is named with its turn, and a plus
    /// after the name shifts it instead: "hips+ 0 0.43 0" is the top of the cheering leap. Head,
    /// arms and legs hang on the hips and lean with them, so the head is turned back: in a push,
    /// hips 32 and head -26 leave it only 6 forward. The bone names must be those that Draw gives.
    /// </summary>
    static readonly Motion[] motions =
    [
        new("idle", true, (0, ""), (0.22, "hips+ 0 -0.035 0; head 6 0 0"), (0.44, "hips+ 0 0.02 0; arm_left 0 0 -14; arm_right 0 0 14"), (0.66, "")),
        new("run", true, (0, "hips 14 0 0; leg_left -58 0 0; leg_right 52 0 0; arm_left 60 0 -10; arm_right -60 0 10"), (0.1, "hips 14 0 0; hips+ 0 0.09 0"),
            (0.2, "hips 14 0 0; leg_left 52 0 0; leg_right -58 0 0; arm_left -60 0 -10; arm_right 60 0 10"), (0.3, "hips 14 0 0; hips+ 0 0.09 0"),
            (0.4, "hips 14 0 0; leg_left -58 0 0; leg_right 52 0 0; arm_left 60 0 -10; arm_right -60 0 10")),
        // All his weight, and his feet slip.
        new("push", true, (0, "hips 32 0 0; head -26 0 8; arm_left -125 0 4; arm_right -125 0 -4; leg_left -46 0 0; leg_right 34 0 0"), (0.22, "hips 36 0 0; hips+ 0 -0.05 0.05; head -22 0 0; arm_left -128 0 4; arm_right -128 0 -4; leg_left -8 0 0; leg_right -6 0 0"),
            (0.44, "hips 32 0 0; head -26 0 -8; arm_left -125 0 4; arm_right -125 0 -4; leg_left 34 0 0; leg_right -46 0 0"), (0.66, "hips 36 0 0; hips+ 0 -0.05 0.05; head -22 0 0; arm_left -128 0 4; arm_right -128 0 -4; leg_left -6 0 0; leg_right -8 0 0"),
            (0.88, "hips 32 0 0; head -26 0 8; arm_left -125 0 4; arm_right -125 0 -4; leg_left -46 0 0; leg_right 34 0 0")),
        new("pull", true, (0, "hips -26 0 0; hips+ 0 -0.04 -0.1; head 14 0 6; arm_left -66 0 6; arm_right -66 0 -6; leg_left -40 0 0; leg_right -10 0 0"), (0.3, "hips -32 0 0; hips+ 0 -0.07 -0.16; head 20 0 0; arm_left -60 0 6; arm_right -60 0 -6; leg_left -25 0 0; leg_right -25 0 0"),
            (0.6, "hips -26 0 0; hips+ 0 -0.04 -0.1; head 14 0 -6; arm_left -66 0 6; arm_right -66 0 -6; leg_left -10 0 0; leg_right -40 0 0"), (0.9, "hips -32 0 0; hips+ 0 -0.07 -0.16; head 20 0 0; arm_left -60 0 6; arm_right -60 0 -6; leg_left -25 0 0; leg_right -25 0 0"),
            (1.2, "hips -26 0 0; hips+ 0 -0.04 -0.1; head 14 0 6; arm_left -66 0 6; arm_right -66 0 -6; leg_left -40 0 0; leg_right -10 0 0")),
        new("cheer", true, (0, "hips+ 0 -0.06 0; arm_left 0 0 -100; arm_right 0 0 100; leg_left -14 0 -6; leg_right -14 0 6"), (0.2, "hips+ 0 0.4 0; head -16 0 0; arm_left 0 0 -160; arm_right 0 0 160; leg_left 20 0 -20; leg_right 16 0 20"),
            (0.3, "hips+ 0 0.43 0; head -16 0 0; arm_left 0 0 -168; arm_right 0 0 168; leg_left 24 0 -22; leg_right 18 0 22"), (0.5, "hips+ 0 -0.06 0; arm_left 0 0 -100; arm_right 0 0 100; leg_left -14 0 -6; leg_right -14 0 6")),
        new("fall", true, (0, "hips 30 0 10; head -20 0 0; arm_left -30 0 -150; arm_right 30 0 110; leg_left -60 0 -20; leg_right 50 0 20"), (0.12, "hips 10 0 -10; arm_left 30 0 -110; arm_right -30 0 150; leg_left 50 0 -20; leg_right -60 0 20"),
            (0.24, "hips 30 0 10; head -20 0 0; arm_left -30 0 -150; arm_right 30 0 110; leg_left -60 0 -20; leg_right 50 0 20")),
    ];

    /// <summary>
    /// A new look needs its name in names, at the place it has in ABCharacterType, and a case in
    /// both Draw and Trade; without a case it silently takes the colours and gear of the last look.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make()
    {
        // One material is enough for all looks, since the colours are given to the parts of the
        // figure and not to the material.
        yield return File("man.mat", "shader: Figure\nvalues: {_Outline: 0.05}\n");
        // Blue merely lends his skeleton here; any other look would give the same bones.
        foreach ((string name, string text) in ClipText.Write(Draw("blue"), "", motions)) yield return File(name + ".anim", text);
        // A motion is played only if it has a state here, a parameter and an entry under "any",
        // for states are entered from there and not from one another. Speed quickens run, push and
        // pull alone. With two dollar signs, single braces are plain text and double ones are
        // filled in.
        yield return File("man.animator", $$"""
            parameters: {Idle: false, Run: false, Push: false, Pull: false, VictoryBool: false, Fall: false, Speed: 1.0}
            layers:
              - name: Base
                states:
                  - {name: idle, clip: {{Folder}}idle.anim}
                  - {name: run, clip: {{Folder}}run.anim, speed: Speed}
                  - {name: push, clip: {{Folder}}push.anim, speed: Speed}
                  - {name: pull, clip: {{Folder}}pull.anim, speed: Speed}
                  - {name: cheer, clip: {{Folder}}cheer.anim}
                  - {name: fall, clip: {{Folder}}fall.anim}
                any: [{state: fall, when: [Fall], fade: 0.05}, {state: cheer, when: [VictoryBool], fade: 0.1}, {state: run, when: [Run], fade: 0.08}, {state: push, when: [Push], fade: 0.1}, {state: pull, when: [Pull], fade: 0.1}, {state: idle, when: [Idle], fade: 0.1}]
            """);
        foreach (string look in names)
        {
            // Mesh, bone list and bone tree must come from one and the same figure, or the skin
            // would not fit its bones.
            Figure figure = Draw(look);
            yield return File(look + ".mesh", figure.Mesh());
            // The body alone, as it also stands at the stations.
            yield return File(look + "body.prefab", $$"""
                name: {{look}}
                components: [{type: Animator, plan: {{Folder}}man.animator}]
                children:
                  - name: body
                    components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{look}}.mesh, materials: [{{Folder}}man.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]
                {{figure.Tree()}}
                """);
            // The man who plays: collider, body and controller sit together on the root, where
            // AirWall finds the controller from the collider that entered its hole. The capsule's
            // centre is at half its height, 0.625 of 1.25, so it ends at the soles. Only the child
            // is scaled by 1.3; the capsule keeps the size written here.
            yield return File(look + ".prefab", $$"""
                name: {{look}}
                layer: L12
                components:
                  - {type: CapsuleCollider, radius: 0.3, height: 1.25, center: [0, 0.625, 0]}
                  - {type: Body, isKinematic: true, useGravity: false}
                  - {type: DiceMan.CharacterController}
                children: [{from: {{Folder}}{{look}}body.prefab, scale: [1.3, 1.3, 1.3]}]
                """);
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Bones come first and are alike for all looks; only colours, a few sizes and the parts from
    /// Trade differ. The face looks towards +z.
    /// </summary>
    static Figure Draw(string look)
    {
        var f = new Figure(0.7);
        // Places are measured from the ground between the feet, not from the parent bone: the legs
        // begin at 0.26, just below the hips at 0.28.
        f.Bone("hips", "", 0, 0.28, 0);
        f.Bone("head", "hips", 0, 0.62, 0);
        // The factor s mirrors x, so that -1 makes the left side and 1 the right.
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Bone("arm" + side, "hips", 0.17 * s, 0.54, 0);
            f.Bone("hand" + side, "arm" + side, 0.29 * s, 0.32, 0);
            f.Bone("leg" + side, "hips", 0.09 * s, 0.26, 0);
        }
        (string top, string trousers, string skin, string glove) = look switch
        {
            "blue" => ("#2f7de8 #63b0ff", "#1c4fa8", Skin, "white"),
            "red" => ("#e2372f #ff7a5c", "#9c1f2a", Skin, "white"),
            "daheng" => ("#2b2438 #50456b", "#2b2438", Skin, "white"),
            "fuhao" => ("#b3267a #ff6fb3", "#6a1a52", Skin, "yellow"),
            "niuzai" => ("#a8541f #e08a3c", "#5c3a1e", Skin, "brown"),
            "quanji" => ("#ffbe86 #ffcf9f", "#e2372f", Skin, "#e2372f #ff6a4d"),
            "waixingren" => ("#7b46c9 #b58aff", "#4b2a86", "#6fcf4a #a4f06a", "#8fe25c"),
            "worker" => ("#ff8a1f #ffb347", "#4d5568", Skin, "#f4d03f"),
            _ => ("#e8e4f4 #ffffff", "#b9b2d0", Skin, "orange"),
        };
        // Each row is a point and the radius there: the trunk is widest, 0.19, at a height of 0.36
        // and narrows to 0.1 at the neck.
        f.Limb("hips", top, [[0, 0.24, 0, 0.16], [0, 0.36, 0, 0.19], [0, 0.52, 0, 0.16], [0, 0.6, 0, 0.1]], count: 14);
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            // The arm starts at 0.15, inside the trunk, which is about 0.16 wide to each side
            // there, so no gap shows at the shoulder.
            f.Limb("arm" + side, top, [[0.15 * s, 0.54, 0, 0.07], [0.29 * s, 0.34, 0, 0.065]]);
            f.Ball("hand" + side, [0.31 * s, 0.29, 0], look == "quanji" ? [0.24, 0.24, 0.26] : [0.15, 0.15, 0.15], glove, count: 10);
            f.Limb("leg" + side, trousers, [[0.09 * s, 0.28, 0, 0.085], [0.1 * s, 0.08, 0, 0.07]]);
            // Half the height of 0.12 below a centre at 0.06 puts the sole at 0, level with the
            // end of the capsule.
            f.Ball("leg" + side, [0.1 * s, 0.06, 0.04], [0.17, 0.12, 0.25], look == "niuzai" ? "brown-dark" : "ink", count: 10);
            f.Ball("head", [0.11 * s, 0.9, 0.24], look == "waixingren" ? [0.17, 0.22, 0.08] : [0.09, 0.13, 0.05], "#191327", lined: false, count: 10);
            // The shift of 0.015 is not mirrored, so both gleams sit on the same side of their
            // eyes, as from one light.
            f.Ball("head", [0.11 * s + 0.015, 0.93, 0.27], [0.035, 0.04, 0.02], "white", lined: false, count: 8);
        }
        // The ball reaches from 0.61 to 1.15, so the head bone at 0.62 lies at its lower end and
        // the head nods from the neck.
        f.Ball("head", [0, 0.88, 0], [0.56, 0.54, 0.54], skin, count: 20);
        f.Limb("head", "#8a2c3c", [[-0.05, 0.79, 0.25, 0.01], [0, 0.775, 0.258, 0.014], [0.05, 0.79, 0.25, 0.01]], lined: false, count: 6);
        Trade(f, look);
        return f;
    }

    /// <summary>What makes him known from afar, also from behind.</summary>
    static void Trade(Figure f, string look)
    {
        switch (look)
        {
            case "blue":
            case "red":
                string cap = look == "blue" ? "#2468d0 #5aa7ff" : "#c92a2a #ff6a52";
                // Wider than the head, but set back a little: at the height of the eyes its front
                // lies near 0.24, and the eyes reach 0.265 and stay free.
                f.Ball("head", [0, 0.98, -0.015], [0.6, 0.44, 0.6], cap, count: 18);
                f.Ball("head", [0, 0.95, 0.28], [0.4, 0.06, 0.3], cap, [12, 0, 0], count: 12);
                f.Ball("head", [0, 1.2, -0.01], [0.1, 0.08, 0.1], "white", count: 8);
                break;
            case "daheng":
                f.Shape(ShapeKind.RoundedCylinder, "head", [0, 1.08, 0], [0.74, 0.06, 0.74], "ink", count: 18, round: 0.02);
                f.Shape(ShapeKind.RoundedCylinder, "head", [0, 1.28, 0], [0.46, 0.4, 0.46], "ink slate", count: 18, round: 0.03);
                // A little wider than the crown of the hat, 0.475 against 0.46, or the band would
                // vanish inside it.
                f.Shape(ShapeKind.Cylinder, "head", [0, 1.14, 0], [0.475, 0.08, 0.475], "red", count: 18);
                foreach (int s in new[] { -1, 1 }) f.Limb("head", "ink", [[0.01 * s, 0.825, 0.265, 0.03], [0.1 * s, 0.8, 0.255, 0.026], [0.18 * s, 0.85, 0.22, 0.006]], count: 6);
                f.Ball("hips", [0, 0.5, 0.14], [0.12, 0.08, 0.08], "red", count: 8);
                break;
            case "fuhao":
                f.Shape(ShapeKind.Tube, "head", [0, 1.12, 0], [0.46, 0.14, 0.46], "yellow-dark yellow", count: 16, thick: 0.04);
                // Six balls, 60 degrees apart, beginning at the front; an even number lets yellow
                // and red alternate all the way round. The radius of 0.21 is the middle of the
                // crown's wall, between 0.19 and 0.23.
                for (int i = 0; i < 6; i++) f.Ball("head", [0.21 * Math.Sin(i * Math.PI / 3), 1.22, 0.21 * Math.Cos(i * Math.PI / 3)], [0.09, 0.12, 0.09], i % 2 == 0 ? "yellow" : "red", count: 8);
                f.Shape(ShapeKind.Ring, "hips", [0, 0.55, 0.02], [0.4, 0.08, 0.4], "yellow", [14, 0, 0], count: 16);
                break;
            case "niuzai":
                f.Ball("head", [0, 1.06, 0], [0.98, 0.1, 0.78], "#7a4a22 #a8703a", count: 18);
                f.Ball("head", [0, 1.17, 0], [0.48, 0.36, 0.46], "#8a5528 #bf8446", count: 16);
                f.Shape(ShapeKind.Ring, "hips", [0, 0.59, 0.01], [0.38, 0.12, 0.38], "red", [6, 0, 0], count: 14);
                break;
            case "quanji":
                // Set back by 0.05, the guard ends at 0.23 in front, behind the face at 0.27, yet
                // covers the sides and the back.
                f.Ball("head", [0, 0.93, -0.05], [0.64, 0.56, 0.56], "#c92a2a #ff6a4d", count: 18);
                f.Shape(ShapeKind.Cylinder, "hips", [0, 0.3, 0], [0.4, 0.07, 0.4], "white", count: 14);
                break;
            case "waixingren":
                foreach (int s in new[] { -1, 1 })
                {
                    // The feeler begins at 1.1, below the surface of the head, so that it seems to
                    // grow out of it.
                    f.Limb("head", "#6fcf4a", [[0.1 * s, 1.1, 0, 0.025], [0.19 * s, 1.34, 0, 0.02]], count: 6);
                    f.Ball("head", [0.2 * s, 1.38, 0], [0.12, 0.12, 0.12], "yellow", count: 10);
                }
                break;
            case "worker":
                f.Ball("head", [0, 1, 0], [0.62, 0.46, 0.62], "#f0b400 #ffdf4f", count: 18);
                f.Ball("head", [0, 0.98, 0.06], [0.74, 0.07, 0.78], "#f0b400 #ffdf4f", count: 16);
                f.Limb("head", "#fff0a0", [[0, 1.1, 0.24, 0.03], [0, 1.23, 0, 0.035], [0, 1.1, -0.24, 0.03]], count: 6);
                // The belt's radius of 0.2 must stay above that of the trunk, about 0.18 at this
                // height, to be seen.
                f.Shape(ShapeKind.Cylinder, "hips", [0, 0.43, 0], [0.4, 0.05, 0.4], "#fff3a8", count: 14);
                break;
            default:
                f.Ball("head", [0, 0.9, -0.06], [0.7, 0.68, 0.62], "#d9d3ea #ffffff", count: 20);
                // Turned by 90 degrees the ring stands upright and frames the face, which looks
                // out of a helmet that ends at 0.25 in front.
                f.Shape(ShapeKind.Ring, "head", [0, 0.9, 0.14], [0.56, 0.08, 0.56], "orange", [90, 0, 0], count: 18);
                f.Shape(ShapeKind.RoundedBox, "hips", [0, 0.44, -0.2], [0.32, 0.34, 0.16], "#b9b2d0 #efeaff", round: 0.05);
                break;
        }
    }
}
