/*
 * Generates the materials, face meshes, body meshes and prefabs of five figures as text files.
 * Make calls one method per figure; each starts from Body, which sets the skeleton and the basic
 * clothes, and adds hair, hats or other pieces. Template then walks the skeleton and joins each
 * bone by name with its collider, mass and joint limits from Bones. Faces are separate meshes
 * under the head, shared by the five. Positions in the figures count from an origin at the feet,
 * those in Faces from the head's bone.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// Those who hang on the handle, with limp bones. They reach up 2.1 metres and are always seen from the side, looking right or
/// left; so each has a face on both cheeks.
/// </summary>
sealed class YebEscapeAscensionFigures : Generator
{
    const string Folder = "riveradazo/yebescapeascension/art/", Skin = "#ffb88a #ffd2a8";

    /// <param name="mass">In kilograms.</param>
    /// <param name="least">How far it turns against the clock, in degrees, for one who looks left.</param>
    /// <param name="most">How far it turns with the clock.</param>
    sealed record Bone(string name, string shape, float mass, int least = 0, int most = 0);

    /// <summary>
    /// The physical half of the skeleton. Names must match those that Body gives its bones, since
    /// Template looks them up here and First throws when one is missing. A shape is pasted behind
    /// "type:" in the prefab, so it begins with the collider's type and carries its fields along.
    /// </summary>
    static IEnumerable<Bone> Bones()
    {
        yield return new("hips", "BoxCollider, size: [0.3, 0.24, 0.28]", 3);
        yield return new("chest", "BoxCollider, size: [0.34, 0.36, 0.28], center: [0, 0.2, 0]", 3, -40, 20);
        yield return new("head", "SphereCollider, radius: 0.28, center: [0, 0.3, 0]", 2, -35, 30);
        foreach (string side in new[] { "_left", "_right" })
        {
            yield return new("arm" + side, "CapsuleCollider, radius: 0.05, height: 0.5, center: [0, 0.28, 0]", 1, -140, 30);
            // Elbows bend up to 110 degrees one way and 5 the other; the shins below have the same
            // limits reversed, as knees bend the opposite way.
            yield return new("forearm" + side, "CapsuleCollider, radius: 0.05, height: 0.5, center: [0, 0.26, 0]", 1, -5, 110);
            yield return new("hand" + side, "SphereCollider, radius: 0.07", 1, -60, 60);
            yield return new("leg" + side, "CapsuleCollider, radius: 0.07, height: 0.3, center: [0, -0.13, 0]", 1, -45, 100);
            yield return new("shin" + side, "CapsuleCollider, radius: 0.07, height: 0.34, center: [0, -0.15, 0.03]", 1, -110, 5);
        }
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("role/skin.mat", "shader: Figure\nvalues: {_Outline: 0.022}\n");
        yield return File("role/charred.mat", "shader: Figure\nvalues: {_Outline: 0.022, _TintColor: \"#2b2227e6\"}\n");
        foreach ((string mood, string shapes) in Faces()) yield return File("role/" + mood + ".mesh", shapes);
        // The type goes unchanged into the prefab's name and mRoleType, and in small letters into
        // the file names: HatFemale gives role/hatfemale.mesh and role/hatfemale.prefab.
        foreach ((string type, Figure figure) in new[] { ("Female", Female()), ("HatFemale", HatFemale()), ("Male", Male()), ("SwimMale", SwimMale()), ("SuitMale", SuitMale()) })
        {
            string name = type.ToLowerInvariant();
            yield return File("role/" + name + ".mesh", figure.Mesh());
            yield return File("role/" + name + ".prefab", Template(type, name, figure));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Builds the prefab's text: first the fixed head with the components and the skin, then the
    /// bones through Write. References such as $hips name ids that Write gives out further down, so
    /// ids and bone names must agree. The skin's bones are listed in the order of figure.Bones.
    /// </summary>
    static string Template(string type, string name, Figure figure)
    {
        var text = new StringBuilder($$"""
            name: {{type}}
            layer: L12
            components:
              - {type: YebEscapeAscension.RoleBehaviour, mRoleType: {{type}}, mLeftArmRigidbody: $hand_left.Body, mRightArmRigidbody: $hand_right.Body, mNormalMat: {{Folder}}role/skin.mat, mCharringMat: {{Folder}}role/charred.mat, mBodyRenderer: $skin.SkinnedMeshRenderer}
              - {type: YebEscapeAscension.Mood, calm: $calm, afraid: $afraid, glad: $glad, hurt: $hurt, legs: [$leg_left.Body, $leg_right.Body]}
            children:
              # Looks to the right.
              - name: body
                turn: [0, 90, 0]
                children:
                  - id: skin
                    name: skin
                    components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}role/{{name}}.mesh, materials: [{{Folder}}role/skin.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]

            """);
        // Six spaces put the hips beside the skin, as children of the turned "body".
        Write("", "      ");
        return text.ToString();

        // Writes each bone below the parent and then, by calling itself, that bone's own children
        // four spaces deeper. An empty parent finds the root.
        void Write(string parent, string indent)
        {
            foreach ((string bone, _, Vector3 at) in figure.Bones.Where(b => b.parent == parent))
            {
                Bone one = Bones().First(b => b.name == bone);
                // Bones are placed from the figure's origin, but the prefab gets the distance to
                // the parent: chest at 0.7 under hips at 0.62 gives 0.08.
                text.Append($"{indent}- id: {bone}\n{indent}  name: {bone}\n{indent}  layer: L12\n{indent}  at: {Figure.Text(parent.Length == 0 ? at : at - figure.Place(parent))}\n{indent}  components:\n");
                text.Append($"{indent}    - {{type: {one.shape}, friction: 0.6}}\n");
                // All happens in one plane, so hinges do.
                text.Append($"{indent}    - {{type: Body, mass: {Figure.Text(one.mass)}, drag: 0.1, angularDrag: 1.5, isKinematic: true, freeze: [PositionZ, RotationX, RotationY]}}\n");
                // The root has no parent and so no joint. The axis is the bone's own x; as "body"
                // is turned by 90 degrees about y, it lies along the world's z, the one rotation
                // that freeze leaves open.
                if (parent.Length > 0) text.Append($"{indent}    - {{type: HingeJoint, connectedBody: ${parent}.Body, axis: [1, 0, 0], useLimits: true, least: {one.least}, most: {one.most}}}\n");
                bool hasFace = bone == "head";
                if (hasFace || figure.Bones.Any(b => b.parent == bone)) text.Append(indent).Append("  children:\n");
                // The four moods hang there from the start and only calm is active. Their names
                // must match those from Faces and the references in the Mood component.
                if (hasFace)
                    foreach (string mood in new[] { "calm", "afraid", "glad", "hurt" })
                        text.Append($"{indent}    - {{id: {mood}, name: {mood}, active: {(mood == "calm" ? "true" : "false")}, components: [{{type: MeshRenderer, mesh: {Folder}role/{mood}.mesh, materials: [art/white.mat]}}]}}\n");
                Write(bone, indent + "    ");
            }
        }
    }

    /// <summary>
    /// The common part of all five: bones, torso, head, nose and limbs in the given colours, with
    /// the arms raised. Heads therefore have one place and size, on which the shared faces rely.
    /// </summary>
    static Figure Body(string top, string sleeves, string trousers, string socks, string shoes)
    {
        var f = new Figure();
        f.Bone("hips", "", 0, 0.62, 0);
        f.Bone("chest", "hips", 0, 0.7, 0);
        f.Bone("head", "chest", 0, 1.12, 0);
        f.Limb("hips chest", top, [[0, 0.62, 0, 0.17], [0, 0.78, 0, 0.19], [0, 0.96, 0, 0.18], [0, 1.1, 0, 0.1]], count: 14);
        f.Ball("hips", [0, 0.6, 0], [0.35, 0.28, 0.34], trousers, count: 14);
        f.Ball("head", [0, 1.42, 0], [0.62, 0.6, 0.6], Skin, count: 20);
        f.Ball("head", [0, 1.38, 0.31], [0.1, 0.1, 0.12], "#ff9a78 #ffb088", count: 10);
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Bone("arm" + side, "chest", 0.17 * s, 1.02, 0);
            f.Bone("forearm" + side, "arm" + side, 0.38 * s, 1.54, -0.04);
            f.Bone("hand" + side, "forearm" + side, 0.14 * s, 2.08, 0);
            f.Limb($"arm{side} forearm{side}", sleeves, [[0.15 * s, 1.0, 0, 0.07], [0.3 * s, 1.26, -0.03, 0.06], [0.38 * s, 1.54, -0.04, 0.055]]);
            // Begins at 1.52, a little below the sleeve's end at 1.54, so that no gap shows at the
            // elbow; sock and trousers overlap likewise at the knee, 0.33 against 0.32.
            f.Limb($"forearm{side} hand{side}", Skin, [[0.38 * s, 1.52, -0.04, 0.05], [0.3 * s, 1.82, -0.02, 0.05], [0.14 * s, 2.06, 0, 0.05]]);
            f.Ball("hand" + side, [0.14 * s, 2.1, 0], [0.16, 0.15, 0.16], Skin, count: 10);
            f.Ball("head", [0.3 * s, 1.4, -0.06], [0.08, 0.14, 0.12], Skin, count: 8);

            f.Bone("leg" + side, "hips", 0.09 * s, 0.56, 0);
            f.Bone("shin" + side, "leg" + side, 0.1 * s, 0.32, 0);
            f.Limb($"leg{side} shin{side}", trousers, [[0.09 * s, 0.57, 0, 0.095], [0.1 * s, 0.32, 0, 0.08]]);
            f.Limb("shin" + side, socks, [[0.1 * s, 0.33, 0, 0.072], [0.1 * s, 0.1, 0, 0.06]]);
            f.Ball("shin" + side, [0.1 * s, 0.06, 0.05], [0.16, 0.13, 0.28], shoes, count: 10);
        }
        return f;
    }

    /// <summary>
    /// Two overlapping balls, one over the crown and one lower at the back. Both have their middle
    /// at a z below 0, which leaves the face free. A cap put over them has to be larger.
    /// </summary>
    static void Hair(Figure f, string color)
    {
        f.Ball("head", [0, 1.55, -0.07], [0.66, 0.44, 0.6], color, count: 18);
        f.Ball("head", [0, 1.42, -0.14], [0.6, 0.56, 0.42], color, count: 18);
    }

    /// <summary>A boy in a striped shirt, with a cap that is on the wrong way round.</summary>
    static Figure Male()
    {
        Figure f = Body("#e5484d #ff6a5e", "#f6f1e6 #ffffff", "#2c62c9 #3f86ee", "#ffffff", "#f6f1e6 #ffffff");
        Hair(f, "#6b3a1e #8f5430");
        f.Ball("head", [0, 1.6, -0.04], [0.68, 0.4, 0.62], "#f7a81b #ffcb47", count: 18);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 1.56, -0.32], [0.46, 0.05, 0.4], "#e5484d #ff6a5e", [-14, 0, 0], count: 14, round: 0.02);
        f.Ball("head", [0, 1.8, -0.04], [0.09, 0.06, 0.09], "#e5484d", count: 8);
        return f;
    }

    /// <summary>On his way to the beach, with diving mask and rubber ring.</summary>
    static Figure SwimMale()
    {
        Figure f = Body(Skin, Skin, "#f7a81b #ffcb47", Skin, "#12a594 #31c0ad");
        Hair(f, "#2b2438 #4a3f63");
        f.Shape(ShapeKind.Ring, "hips", [0, 0.72, 0], [0.74, 0.2, 0.74], "#ff5a8a #ff8fb0", count: 20, thick: 0.18);
        // Six white bands, 60 degrees apart, each turned to follow the ring. Their distance of
        // 0.28 is the ring's half width less half its thickness, 0.37 - 0.09, and their height of
        // 0.215 lets them stand out from the ring's 0.2.
        for (int i = 0; i < 6; i++)
        {
            (double sin, double cos) = Math.SinCos(i * Math.PI / 3);
            f.Ball("hips", [sin * 0.28, 0.72, cos * 0.28], [0.13, 0.215, 0.2], "white", [0, i * 60, 0], lined: false, count: 10);
        }
        f.Shape(ShapeKind.Ring, "head", [0, 1.6, -0.02], [0.7, 0.1, 0.66], "#1d7fb8 #2a9fe0", [-14, 0, 0], count: 20, thick: 0.05);
        f.Ball("head", [0, 1.68, 0.25], [0.36, 0.17, 0.14], "#1d7fb8 #2a9fe0", [-30, 0, 0], count: 14);
        f.Ball("head", [0, 1.69, 0.29], [0.28, 0.11, 0.1], "#bdeeff #e8fbff", [-30, 0, 0], lined: false, count: 12);
        return f;
    }

    /// <summary>The boss: bald, with moustache and tie.</summary>
    static Figure SuitMale()
    {
        Figure f = Body("#3b4a78 #566aa6", "#3b4a78 #566aa6", "#2d3859 #3f4f7d", "#2d3859", "#2b2438 #4a3f63");
        f.Ball("hips", [0, 0.76, 0.03], [0.44, 0.4, 0.44], "#3b4a78 #566aa6", count: 16);
        f.Ball("head", [0, 1.43, -0.13], [0.64, 0.24, 0.42], "#8a6a4a #a88560", count: 14);
        f.Limb("chest", "#ffffff", [[0, 0.84, 0.17, 0.07], [0, 1.06, 0.1, 0.09]], count: 8, lined: false);
        // Lies further forward than the shirt, 0.24 against 0.17 at about the same height, so the
        // tie shows on top.
        f.Limb("chest", "#e5484d #ff6a5e", [[0, 0.72, 0.27, 0.03], [0, 0.82, 0.24, 0.05], [0, 1.06, 0.17, 0.03]], count: 8);
        foreach (int s in new[] { -1, 1 }) f.Limb("head", "#8a6a4a #a88560", [[0, 1.31, 0.32, 0.035], [0.1 * s, 1.29, 0.3, 0.045], [0.2 * s, 1.3, 0.23, 0.015]], count: 8);
        return f;
    }

    /// <summary>
    /// A skirt with a hem at its lower edge, 0.02 wider so that it covers the rim. Both are tied to
    /// the hips, not to the legs.
    /// </summary>
    static void Dress(Figure f, string color, string hem)
    {
        f.Shape(ShapeKind.Cone, "hips", [0, 0.66, 0], [0.66, 0.62, 0.66], color, count: 20);
        f.Shape(ShapeKind.Cylinder, "hips", [0, 0.38, 0], [0.68, 0.06, 0.68], hem, count: 20);
    }

    static Figure Female()
    {
        Figure f = Body("#f7a81b #ffcb47", "#ffffff", "#ffffff", Skin, "#e5484d #ff6a5e");
        Dress(f, "#f7a81b #ffcb47", "white");
        const string hair = "#c2410c #ee6a2c";
        Hair(f, hair);
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.2 * s, 1.7, -0.2], [0.12, 0.12, 0.12], "#31c0ad", count: 8);
            f.Limb("head", hair, [[0.2 * s, 1.7, -0.2, 0.05], [0.28 * s, 1.78, -0.34, 0.1], [0.3 * s, 1.6, -0.5, 0.09], [0.3 * s, 1.44, -0.52, 0.02]]);
        }
        return f;
    }

    static Figure HatFemale()
    {
        Figure f = Body("#b14fd0 #d47cf0", Skin, "#ffffff", Skin, "#7a2f96 #9a4bb8");
        Dress(f, "#b14fd0 #d47cf0", "#ffd9f7");
        const string hair = "#e9b02d #ffd866";
        Hair(f, hair);
        f.Limb("head", hair, [[0, 1.5, -0.24, 0.18], [0, 1.24, -0.3, 0.16], [0, 1.0, -0.28, 0.05]], count: 12);
        // Brim, crown and band share a tilt of -10 degrees, so change them together; the band is
        // 0.005 wider than the crown, just enough to show.
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 1.64, -0.04], [1.02, 0.05, 1.02], "#f0d9a0 #fff0c8", [-10, 0, 0], count: 24, round: 0.02);
        f.Ball("head", [0, 1.68, -0.05], [0.58, 0.4, 0.56], "#f0d9a0 #fff0c8", [-10, 0, 0], count: 18);
        f.Shape(ShapeKind.Cylinder, "head", [0, 1.7, -0.05], [0.585, 0.08, 0.57], "#e5484d #ff6a5e", [-10, 0, 0], count: 20);
        return f;
    }

    /// <summary>A part of a face, on the side that is asked for.</summary>
    /// <param name="across">Degrees from the nose towards the ear.</param>
    /// <param name="up">Degrees above the middle of the head.</param>
    /// <param name="size">Width and height.</param>
    static string Part(int side, double across, double up, double[] size, string color, double tilt = 0, double out_ = 0)
    {
        (double sin, double cos) = Math.SinCos(across * Math.PI / 180);
        (double rise, double flat) = Math.SinCos(up * Math.PI / 180);
        // Just outside the head's surface, whose half depth is 0.3, around a middle that lies 0.3
        // above the head's bone (1.42 - 1.12). out_ lifts a piece over the ones beneath it. Side
        // 1, across 26 and up 10 give about [0.130, 0.352, 0.267].
        double r = 0.302 + out_;
        return $"- {{shape: Sphere, at: {Figure.Text([r * sin * flat * side, 0.3 + r * rise, r * cos * flat])}, size: {Figure.Text([size[0], size[1], 0.05])}, turn: {Figure.Text([-up, across * side, tilt * side])}, color: \"{color}\"}}\n";
    }

    static string Both(Func<int, string> half) => half(-1) + half(1);

    /// <summary>Meshes that hang on a head.</summary>
    static IEnumerable<(string, string)> Faces()
    {
        const string ink = "#2a1c33", lips = "#8a2440", tongue = "#ff7d86";
        // Two eyes on one cheek, at 26 and 68 degrees, so a pair is seen from the side. Pupils
        // move 3 degrees towards each other, to 29 and 65, and the glints lie at 27 and 63. The
        // layers are raised by 0, 0.02 and 0.038, so each shows over the one before.
        string Eyes(int s, double wide, double high, double pupil, double look) => string.Concat(new[] { 26, 68 }.Select(at =>
            Part(s, at, 10, [wide, high], "#ffffff") + Part(s, at + (at > 40 ? -3 : 3), 10 + look, [pupil, pupil * 1.25], ink, out_: 0.02) + Part(s, at + (at > 40 ? -5 : 1), 14 + look, [0.025, 0.03], "#ffffff", out_: 0.038)));
        string Brows(int s, double up, double tilt) => Part(s, 26, up, [0.12, 0.03], ink, tilt, 0.02) + Part(s, 68, up, [0.12, 0.03], ink, -tilt, 0.02);

        yield return ("calm", Both(s => Eyes(s, 0.13, 0.16, 0.075, 2) + Brows(s, 31, 10) + Part(s, 46, -24, [0.13, 0.035], lips) + Part(s, 62, -21, [0.05, 0.03], lips, 30)));
        yield return ("afraid", Both(s => Eyes(s, 0.17, 0.23, 0.05, 0) + Brows(s, 40, 24) + Part(s, 46, -29, [0.19, 0.2], lips) + Part(s, 46, -37, [0.12, 0.08], tongue, out_: 0.015) + Part(s, 46, -14, [0.13, 0.035], "#ffffff", out_: 0.015)));
        yield return ("glad", Both(s => string.Concat(new[] { 26, 68 }.Select(at => Part(s, at - 6, 10, [0.09, 0.035], ink, 40) + Part(s, at + 6, 10, [0.09, 0.035], ink, -40)))
            + Part(s, 46, -22, [0.24, 0.15], lips) + Part(s, 46, -14, [0.2, 0.04], "#ffffff", out_: 0.015) + Part(s, 46, -29, [0.12, 0.06], tongue, out_: 0.015) + Part(s, 84, -12, [0.09, 0.06], "#ff8a8a")));
        // Each eye is a cross: two strokes at the same place, tilted by 45 and -45 and raised by
        // 0.02 over the white.
        yield return ("hurt", Both(s => string.Concat(new[] { 26, 68 }.Select(at => Part(s, at, 10, [0.16, 0.18], "#ffffff") + Part(s, at, 10, [0.15, 0.035], ink, 45, 0.02) + Part(s, at, 10, [0.15, 0.035], ink, -45, 0.02)))
            + Part(s, 46, -25, [0.17, 0.09], lips) + Part(s, 52, -32, [0.07, 0.11], tongue, out_: 0.02)));
    }
}
