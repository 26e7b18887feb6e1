/*
 * Writes meshes, prefabs and animation clips as text, from figures built in code. Make drives it:
 * Mesh merges a suit with a figure of details into one mesh with two materials, and the prefab
 * methods name that mesh through Skin. Mesh, bone tree and clips draw their bones from the same
 * bone methods, which keeps the names in step. The player comes out twice, as a body made by
 * DrawPunchBody and as the animated copy in PlayerAnim. Files point to each other by path text, so
 * a renamed file has to be renamed in the texts that quote it too.
 */
using Engine;

namespace Art;

/// <summary>Who fights in the ring: the player's boxer and his animated copy, his opponents, the boss, the cannon.</summary>
sealed class DrawPunchRoles : Generator
{
    /// <summary>
    /// Folder is joined straight to file names, also inside the prefab texts, so its closing slash
    /// has to stay.
    /// </summary>
    const string Folder = "riveradazo/drawpunch/roles/", Ink = "#2a1c33";

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("player.mesh", Mesh(Suit(), Champion()));
        yield return File("player.prefab", Player());
        // The name that Faces gives becomes the file name. PlayerAnim quotes glad.mesh, so that
        // name must not change alone.
        foreach ((string name, Figure face) in Faces()) yield return File(name + ".mesh", FaceMesh(face));
        yield return File("enemy.mesh", Mesh(Suit(), Rowdy()));
        yield return File("enemy.prefab", Enemy());
        yield return File("boss.mesh", Mesh(Suit(), Boss()));
        yield return File("enemyboss.prefab", EnemyBoss());
        yield return File("gunner.mesh", Mesh(Gunner(), GunnerFace()));
        yield return File("enemycannon.prefab", EnemyCannon());
        // Each motion comes back as a name and a text, and Events adds its block at the end. That
        // works only while the clip text ends with a line break.
        foreach ((string clip, string text) in ClipText.Write(Bones(), "", skills)) yield return File(clip + ".anim", text + Events(clip));
        yield return File("playeranim.prefab", PlayerAnim());
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Gives a fresh figure on each call, because the callers add shapes to what they get. One
    /// shared figure would mix suit, details and faces.
    /// </summary>
    static Figure Bones()
    {
        var figure = new Figure(0.85);
        DrawPunchBody.AddBones(figure);
        return figure;
    }

    /// <summary>The first takes its colour from the first material, the second keeps its own.</summary>
    static string Mesh(Figure skin, Figure rest)
    {
        string details = rest.Mesh();
        // The skin's text is kept whole, bones included. Of the rest only what follows
        // "shapes:\n", 8 characters long, is added, and part: 1 sends those shapes to the second
        // material. So both figures need the same bones, shapes must be the last block of the
        // text, and each shape must start with exactly "  - {".
        return skin.Mesh() + details[(details.IndexOf("shapes:\n", StringComparison.Ordinal) + 8)..].Replace("  - {", "  - {part: 1, ");
    }

    /// <summary>Trunk, head and limbs in one colour, a little darker below.</summary>
    static Figure Suit()
    {
        Figure f = Bones();
        const string suit = "#d8d0e6 #ffffff";
        f.Limb("hips chest", suit, [[0, 1.3, 0, 0.34], [0, 1.6, 0, 0.42], [0, 2.1, 0, 0.5], [0, 2.5, 0, 0.46], [0, 2.75, 0, 0.24]], flat: 0.82, count: 18);
        // The ball reaches from 3.3 - 0.6 = 2.7 up to 3.9, and so dips just below the trunk's top
        // at 2.75 and leaves no gap at the neck.
        f.Ball("head", [0, 3.3, 0], [1.26, 1.2, 1.2], suit, count: 24);
        foreach (int s in new[] { -1, 1 })
        {
            // The sign s mirrors x alone, so one row of numbers serves both sides: the last arm
            // point lies at x = 0.74 on the right and -0.74 on the left. The side name must match
            // the bones from DrawPunchBody.
            string side = s < 0 ? "left" : "right";
            f.Limb("arm" + side + " forearm" + side, suit, [[0.5 * s, 2.5, 0, 0.2], [0.66 * s, 2.24, 0, 0.18], [0.72 * s, 1.98, 0, 0.165], [0.74 * s, 1.75, 0, 0.16], [0.74 * s, 1.5, 0, 0.15]], count: 12);
            f.Limb("thigh" + side + " shin" + side, suit, [[0.26 * s, 1.36, 0, 0.23], [0.28 * s, 1.08, 0, 0.21], [0.29 * s, 0.82, 0, 0.19], [0.3 * s, 0.56, 0, 0.18], [0.3 * s, 0.26, 0, 0.16]], count: 12);
        }
        return f;
    }

    /// <summary>
    /// Worn over the suit, so the fourth number of each point has to exceed the suit's at the same
    /// height: on the thigh 0.27 against 0.23 at 1.36. The belt starts at 1.6, a little under the
    /// upper edge of the shorts at 1.62, to hide the seam.
    /// </summary>
    static void Shorts(Figure f, string color, string belt)
    {
        f.Limb("hips", color, [[0, 1.18, 0, 0.3], [0, 1.4, 0, 0.45], [0, 1.62, 0, 0.44]], flat: 0.88, count: 18);
        f.Limb("hips", belt, [[0, 1.6, 0, 0.455], [0, 1.74, 0, 0.465]], flat: 0.86, count: 18);
        foreach (int s in new[] { -1, 1 }) f.Limb("thigh" + (s < 0 ? "left" : "right"), color, [[0.25 * s, 1.36, 0, 0.27], [0.29 * s, 0.98, 0, 0.3]], count: 12);
    }

    /// <summary>
    /// The sole is centred at 0.05 and 0.1 high, so it stands exactly on height 0. It is 0.78 long
    /// against the shoe's 0.76 and shows as a rim. The shaft starts at 0.24, below the end of the
    /// suit's leg at 0.26, and covers that end.
    /// </summary>
    static void Shoes(Figure f, string color, string sole)
    {
        foreach (int s in new[] { -1, 1 })
        {
            string foot = "foot" + (s < 0 ? "left" : "right");
            f.Ball(foot, [0.31 * s, 0.17, 0.13], [0.4, 0.32, 0.76], color, count: 12);
            f.Shape(ShapeKind.RoundedBox, foot, [0.31 * s, 0.05, 0.13], [0.4, 0.1, 0.78], sole, round: 0.04);
            f.Limb("shin" + (s < 0 ? "left" : "right"), color, [[0.3 * s, 0.24, 0, 0.2], [0.3 * s, 0.48, 0, 0.21]], count: 12);
        }
    }

    /// <summary>
    /// Each eye is three flat balls, each a little further forward, or the one behind would hide
    /// it: the white ends at z = 0.58, the pupil at 0.615, the glint at 0.63. Size scales the
    /// shapes but not their places, so a much larger size would make the eyes meet in the middle.
    /// </summary>
    static void Eyes(Figure f, double y, double size, bool isAngry)
    {
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.24 * s, y, 0.5], [size, size * 1.2, 0.16], "white", lined: false, count: 14);
            f.Ball("head", [0.21 * s, y - 0.02, 0.575], [size * 0.5, size * 0.62, 0.08], Ink, lined: false, count: 10);
            // The 0.03 is not multiplied by s: the glint sits on the same side in both eyes, as
            // from one light.
            f.Ball("head", [0.21 * s + 0.03, y + 0.05, 0.615], [size * 0.16, size * 0.18, 0.03], "white", lined: false, count: 8);
            // The inner end is lower than the outer one, which makes the scowl. For the angry
            // face, with y 3.34 and size 0.3, the brow climbs from 3.466 near the nose to 3.586.
            if (isAngry) f.Limb("head", Ink, [[0.07 * s, y + size * 0.42, 0.6, 0.045], [0.4 * s, y + size * 0.82, 0.47, 0.055]], lined: false, count: 6);
        }
    }

    /// <summary>Faces are objects of their own on the head, so that they can change.</summary>
    static IEnumerable<(string name, Figure face)> Faces()
    {
        // The bones are needed only so that shapes can be hung on the head; FaceMesh takes them
        // out again.
        Figure glad = Bones(), angry = Bones(), hurt = Bones();
        Eyes(glad, 3.38, 0.27, false);
        glad.Limb("head", "#8a2440", [[-0.14, 3.04, 0.57, 0.02], [0, 2.99, 0.6, 0.03], [0.16, 3.06, 0.565, 0.02]], lined: false, count: 6);
        yield return ("glad", glad);
        Eyes(angry, 3.34, 0.3, true);
        // He shows his teeth.
        angry.Ball("head", [0, 2.98, 0.53], [0.46, 0.2, 0.14], "#5a1528", lined: false, count: 12);
        // The teeth end at z = 0.61, just before the mouth's 0.60. Further back they would sink
        // into it.
        angry.Shape(ShapeKind.RoundedBox, "head", [0, 3.015, 0.58], [0.36, 0.08, 0.06], "white", lined: false, round: 0.02);
        yield return ("angry", angry);
        // Taken by surprise: wide eyes, a round mouth, brows in the air.
        foreach (int s in new[] { -1, 1 })
        {
            // Eyes is not used here, since it ties the pupil to half the size of the white. Here
            // the pupil is a quarter, 0.1 in 0.4, and that gives the stare.
            hurt.Ball("head", [0.25 * s, 3.42, 0.5], [0.4, 0.48, 0.16], "white", lined: false, count: 14);
            hurt.Ball("head", [0.22 * s, 3.42, 0.585], [0.1, 0.12, 0.05], Ink, lined: false, count: 8);
            hurt.Limb("head", Ink, [[0.1 * s, 3.76, 0.43, 0.035], [0.26 * s, 3.82, 0.36, 0.04], [0.42 * s, 3.74, 0.34, 0.03]], lined: false, count: 6);
        }
        hurt.Ball("head", [0, 2.98, 0.54], [0.28, 0.34, 0.14], "#5a1528", lined: false, count: 12);
        hurt.Ball("head", [0, 2.9, 0.59], [0.17, 0.14, 0.08], "#ff6f86", lined: false, count: 10);
        yield return ("hurt", hurt);
    }

    /// <summary>
    /// Makes a plain mesh that needs no skeleton: the bone block before the shapes is cut off, and
    /// the bone of each shape is removed in both spellings, single and list. Only the head is
    /// stripped, so a face must not use another bone.
    /// </summary>
    static string FaceMesh(Figure face)
    {
        string text = face.Mesh();
        return text[(text.IndexOf("shapes:\n", StringComparison.Ordinal) + 8)..].Replace(", bone: head", "").Replace(", bone: [head]", "");
    }

    /// <summary>
    /// Details of the player, without eyes or mouth, because his face is a mesh of its own. The
    /// headband must stand clear of the head: at height 3.56 the head is about 0.57 wide from the
    /// middle, the band 0.585.
    /// </summary>
    static Figure Champion()
    {
        Figure f = Bones();
        Shorts(f, "#f5f2ff #ffffff", "yellow");
        Shoes(f, "red", "white");
        // A band round the head, whose ends fly behind him.
        f.Limb("head", "red", [[0, 3.56, 0, 0.585], [0, 3.74, 0, 0.55]], count: 22);
        f.Ball("head", [0, 3.64, -0.58], [0.2, 0.2, 0.16], "red-dark", count: 10);
        foreach (int s in new[] { -1, 1 }) f.Limb("head", "red red-dark", [[0.04 * s, 3.64, -0.6, 0.05], [0.2 * s, 3.5, -0.82, 0.09], [0.3 * s, 3.24, -0.94, 0.02]], flat: 0.4, count: 8);
        f.Limb("head", "#ffd34d #fff0a0", [[0, 3.74, 0.06, 0.3], [0.02, 4.0, 0, 0.2], [0.1, 4.16, -0.08, 0.02]], count: 10);
        // Negative z is his back, so the star sits between his shoulders, like the ends of the
        // band behind his head.
        f.Shape(ShapeKind.Star, "chest", [0, 2.25, -0.44], [0.5, 0.5, 0.12], "yellow");
        return f;
    }

    static Figure Rowdy()
    {
        Figure f = Bones();
        Shorts(f, "#3a2b52 #4d3b6b", "#ffcd38");
        Shoes(f, "#3a2b52", "#ffcd38");
        // One strip along the middle of the head, from z = 0.2 over the crown to -0.56 at the
        // back. The head ends at 3.9, so the crest rises clear of it.
        f.Limb("head", "#3a2b52", [[0, 3.86, 0.2, 0.1], [0, 4.06, 0.02, 0.14], [0, 3.96, -0.3, 0.12], [0, 3.6, -0.56, 0.05]], count: 8);
        return f;
    }

    static Figure Boss()
    {
        Figure f = Bones();
        Shorts(f, "#2b2438 #40365a", "#ff9d2e");
        Shoes(f, "#2b2438", "#ff9d2e");
        foreach (int s in new[] { -1, 1 })
        {
            // Tapers to 0.02 at height 4.28, well above the crown at 3.9, so the tips add to his
            // outline.
            f.Limb("head", "#fff0d0 #ffd08a", [[0.42 * s, 3.7, 0, 0.17], [0.72 * s, 3.92, 0.04, 0.13], [0.78 * s, 4.28, 0.1, 0.02]], count: 10);
            f.Limb("head", "#ff9d2e #ffcd56", [[0.02 * s, 3.1, 0.62, 0.08], [0.26 * s, 3.04, 0.56, 0.1], [0.5 * s, 3.16, 0.4, 0.02]], count: 8);
        }
        // The middle point lies at z = 0.46 to pass over the chest, which is about 0.5 * 0.82 =
        // 0.41 deep there. On a straight line between the ends the band would run inside the body.
        f.Limb("chest", "#ff9d2e", [[-0.5, 2.62, 0.1, 0.08], [0, 2.2, 0.46, 0.08], [0.44, 1.8, 0.2, 0.08]], count: 8);
        return f;
    }

    /// <summary>
    /// The order of the materials matters: the first colours the suit, the second the shapes that
    /// Mesh marked part: 1.
    /// </summary>
    static string Skin(string mesh, string material) => $"mesh: {Folder}{mesh}.mesh, materials: [{material}, {Folder}detail.mat]";

    /// <summary>
    /// The components refer by id to things that the children texts create, such as $weapon,
    /// $trailleft and $strong, so both have to be renamed together. The weapon is there from the
    /// start with active: false, its joint already tied to the right hand's Body.
    /// </summary>
    static string Player()
    {
        var body = new DrawPunchBody("L13")
        {
            // He flies fast, and must not knock himself out.
            controller = "    requiredForceToBeKO: 80\n",
            fist = 3.2,
            drag = 1,
            components = """
                  - {type: DrawPunchEnter.WeaponProxy, weaponGO: $weapon}
                  - {type: DrawPunchEnter.SkillProxy, boxEffectList: [$trailleft.TrailRenderer, $trailright.TrailRenderer], skinList: [$skin, $gloveleft/look, $gloveright/look, $calm, $hurt], EffectStrong: $strong}

                """,
            children =
            {
                ["hips"] = $"- {{name: AnimRoot, at: [0, -1.45, 0], components: [{{type: DrawPunchEnter.UprightRoot}}]}}\n- {{id: strong, from: {Folder}strong.prefab}}",
                ["chest"] = "- name: WeaponPick\n  components: [{type: SphereCollider, radius: 1.3, center: [0, -0.7, 0], isTrigger: true}, {type: DrawPunchEnter.TriggerWeapon, rootTR: $hips.Transform}]",
                ["handright"] = $"- {{id: trailright, from: {Folder}trail.prefab}}\n- {{id: weapon, from: {Folder}weapon.prefab, active: false, set: {{$root.FixedJoint: {{connectedBody: $handright.Body}}, $root.DrawPunchEnter.ColliderProxy: {{isPlayer: true}}}}}}",
                ["handleft"] = $"- {{id: trailleft, from: {Folder}trail.prefab}}",
            },
        };
        return body.Template("Player", Skin("player", Folder + "char.mat"));
    }

    /// <summary>
    /// Uses the same weapon prefab as the player, but leaves it active, moves it to layer L12 and
    /// does not set isPlayer. The id weapon links the child to the proxy.
    /// </summary>
    static string Enemy()
    {
        var body = new DrawPunchBody("L12")
        {
            components = "  - {type: DrawPunchEnter.WeaponProxy, colliderProxy: $weapon.DrawPunchEnter.ColliderProxy}\n",
            children = { ["handright"] = $"- {{id: weapon, from: {Folder}weapon.prefab, layer: L12, set: {{$root.FixedJoint: {{connectedBody: $handright.Body}}}}}}" },
        };
        return body.Template("Enemy", Skin("enemy", Folder + "foe.mat"));
    }

    static string EnemyBoss()
    {
        // Joins an axe to the hand of the same side. The side also makes the id, and so axeleft
        // and axeright in weaponList depend on the words passed here.
        string axe(string side) => $"- {{id: axe{side}, from: {Folder}axe.prefab, layer: L12, set: {{$root.FixedJoint: {{connectedBody: $hand{side}.Body}}}}}}";
        // The 3 is given to the constructor and again to Template below; change the two together.
        var body = new DrawPunchBody("L12", 3)
        {
            components = "  - {type: DrawPunchEnter.BossWeaponProxy, weaponList: [$axeleft.Transform, $axeright.Transform]}\n",
            children = { ["handright"] = axe("right"), ["handleft"] = axe("left") },
        };
        return body.Template("EnemyBoss", Skin("boss", Folder + "foe.mat"), 3);
    }

    /// <summary>
    /// A skeleton of its own, without legs or arm bones, as the gunner only sits. Positions are
    /// those of the whole figure, not steps from the parent: the tail bones lie at 2.35, 2.75, 3.15
    /// and 3.5, about where GunnerFace draws the cap's tail.
    /// </summary>
    static Figure GunnerBones()
    {
        var f = new Figure(0.85);
        f.Bone("trunk", "", 0, 0.3, -0.5);
        f.Bone("head", "trunk", 0, 1.3, -0.5);
        f.Bone("tail", "head", 0, 2.35, -0.6);
        f.Bone("tail1", "tail", 0, 2.75, -0.7);
        f.Bone("tail2", "tail1", 0, 3.15, -0.8);
        f.Bone("tail3", "tail2", 0, 3.5, -0.9);
        return f;
    }

    /// <summary>Who sits on the cannon: chest, head and arms in one colour.</summary>
    static Figure Gunner()
    {
        Figure f = GunnerBones();
        const string suit = "#d8d0e6 #ffffff";
        f.Limb("trunk", suit, [[0, 0.2, -0.5, 0.4], [0, 0.8, -0.5, 0.48], [0, 1.3, -0.5, 0.26]], flat: 0.85, count: 16);
        f.Ball("head", [0, 1.85, -0.5], [1.2, 1.14, 1.14], suit, count: 22);
        // There are no arm bones, so the arms hang on the trunk and move with it. They bend
        // forward to z = 0.3, where GunnerFace puts the hands.
        foreach (int s in new[] { -1, 1 }) f.Limb("trunk", suit, [[0.42 * s, 1.1, -0.5, 0.18], [0.75 * s, 0.8, -0.2, 0.17], [0.55 * s, 0.55, 0.3, 0.16]], count: 10);
        return f;
    }

    static Figure GunnerFace()
    {
        Figure f = GunnerBones();
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.23 * s, 1.93, 0], [0.28, 0.34, 0.14], "white", lined: false, count: 12);
            f.Ball("head", [0.2 * s, 1.91, 0.07], [0.14, 0.18, 0.07], Ink, lined: false, count: 10);
            f.Limb("head", Ink, [[0.07 * s, 2.06, 0.09, 0.045], [0.4 * s, 2.2, -0.04, 0.055]], lined: false, count: 6);
            f.Ball("trunk", [0.55 * s, 0.55, 0.4], [0.42, 0.42, 0.42], "#8a5fe0", count: 12);
        }
        f.Ball("head", [0, 1.6, 0.03], [0.3, 0.26, 0.12], "#5a1528", lined: false, count: 10);
        // The cap reaches 2.55, above the head's top at 2.42, and so covers it.
        f.Ball("head", [0, 2.2, -0.5], [1.1, 0.7, 1.1], "#3a2b52", count: 18);
        // The tail of his cap swings behind him.
        f.Limb("tail tail1 tail2", "#3a2b52 #ffcd38", [[0, 2.4, -0.6, 0.3], [0, 2.75, -0.7, 0.2], [0, 3.15, -0.8, 0.15], [0, 3.5, -0.9, 0.1]], count: 10);
        f.Ball("tail3", [0, 3.55, -0.9], [0.4, 0.4, 0.4], "#ffcd38", count: 10);
        return f;
    }

    /// <summary>Its wheels and its bed fall off in the end.</summary>
    static string EnemyCannon()
    {
        Figure bones = GunnerBones();
        // Finds the tail's entry, its id line and the two after it, and adds springs and a
        // collider below, indented like the entry's other keys. The line break right after "tail"
        // keeps tail1 to tail3 out. If Tree wrote its entries with another number of lines, the
        // new line would land in the wrong place.
        string tree = System.Text.RegularExpressions.Regex.Replace(bones.Tree(indent: "              "), "( +)- id: tail\n.*\n.*\n", tail => $"{tail}{tail.Groups[1]}  components: [{{type: SpringBones, bounce: 0.5, limit: 60}}, {{type: SphereCollider, radius: 0.2}}]\n");
        // Numbers 1 and 2 are wheels, 3 is the bed. The places count from Weapon at height 1.35: a
        // wheel has its middle at 0.75 and is 1.5 high, so it just touches the ground.
        string part(int number, string at, string size) => $"          - {{name: Break{number}, layer: L12, at: {at}, components: [{{type: MeshRenderer, mesh: {Folder}{(number < 3 ? "wheel" : "bed")}.mesh, materials: [{Folder}detail.mat]}}, {{type: BoxCollider, size: {size}}}]}}\n";
        // Indentation decides who belongs to whom. The tree's 14 spaces match body01, so the bones
        // become children of Root; the parts' 10 spaces match BulletPos, so they go back to being
        // children of Weapon. The parts must therefore come last. The bones list is made from the
        // same figure as the tree, so each $name finds its id.
        return $$"""
            name: EnemyCannon
            layer: L12
            children:
              - name: cannon
                layer: L12
                children:
                  - name: Weapon
                    layer: L12
                    tag: CanBeGrabbed
                    at: [0, 1.35, 0]
                    components:
                      - {type: MeshRenderer, mesh: {{Folder}}barrel.mesh, materials: [{{Folder}}detail.mat]}
                      - {type: BoxCollider, size: [1.3, 1.9, 3], center: [0, 0.3, 0.2]}
                      - {type: Body, mass: 12, isKinematic: true}
                    children:
                      - {name: BulletPos, at: [0, 0.12, 2.3]}
                      - name: Root
                        components: [{type: Animator, plan: {{Folder}}gunner.animator}]
                        children:
                          - {name: body01, components: [{type: SkinnedMeshRenderer, {{Skin("gunner", Folder + "foe.mat")}}, rootBone: $trunk, bones: [{{string.Join(", ", bones.Bones.Select(b => "$" + b.name))}}]}]}
                          - {from: {{Folder}}blood.prefab, at: [0, 4.2, 0]}

            """ + tree + part(1, "[0.85, -0.6, 0]", "[0.3, 1.5, 1.5]") + part(2, "[-0.85, -0.6, 0]", "[0.3, 1.5, 1.5]") + part(3, "[0, -0.65, -0.5]", "[1.2, 0.4, 2]");
    }

    /// <summary>
    /// Each motion starts from this pose and comes back to it, so clips can follow one another
    /// without a jump. Turns are counted on, not wrapped: the whirl ends at hips -1080, three full
    /// turns, facing front again. Written as 80, its key at -1000 would make him spin back from
    /// -500.
    /// </summary>
    const string Guard = "armright -40 0 10; armleft -40 0 -10; forearmright -90 0 0; forearmleft -90 0 0";

    /// <summary>An uppercut into the air, a stamp that sends a wave ahead, and a whirl with both arms out, after which he reels.</summary>
    static readonly Motion[] skills =
    [
        new("wait", true, (0, Guard), (0.5, Guard)),
        new("skill1", false, (0, Guard), (0.16, "hips+ 0 -0.5 0; thighleft -60 0 0; thighright -60 0 0; shinleft 100 0 0; shinright 100 0 0; chest 30 40 0; armright 40 0 20; forearmright -100 0 0; armleft -40 0 -10; forearmleft -100 0 0"),
            (0.34, "hips+ 0 1.5 0; hips 0 -160 0; chest -14 -20 0; armright -172 0 0; forearmright 0 0 0; armleft 30 0 -20; forearmleft -60 0 0; thighleft -30 0 0; shinleft 60 0 0"),
            (0.56, "hips+ 0 1.7 0; hips 0 -340 0; chest -14 -20 0; armright -176 0 0; armleft 30 0 -30; forearmleft -60 0 0; thighleft -20 0 0; shinleft 40 0 0"), (0.85, Guard + "; hips 0 -360 0")),
        new("skill2", false, (0, Guard), (0.22, "hips+ 0 0.9 0; chest -24 0 0; armright -170 0 0; armleft -170 0 0; forearmright -30 0 0; forearmleft -30 0 0; thighleft -30 0 0; thighright -30 0 0; shinleft 60 0 0; shinright 60 0 0"),
            (0.4, "hips+ 0 -0.55 0.2; chest 50 0 0; armright -70 0 0; armleft -70 0 0; thighleft -70 0 -14; thighright -70 0 14; shinleft 100 0 0; shinright 100 0 0"),
            (0.66, "hips+ 0 -0.5 0.2; chest 44 0 0; armright -70 0 0; armleft -70 0 0; thighleft -66 0 -14; thighright -66 0 14; shinleft 96 0 0; shinright 96 0 0"), (0.9, Guard)),
        new("skill3", false, (0, Guard), (0.14, "hips 0 40 0; hips+ 0 -0.2 0; armright 0 0 60; armleft 0 0 -60"), (0.5, "hips 0 -500 0; hips+ 0 0.2 0; armright 0 0 92; armleft 0 0 -92; thighright 0 0 16; thighleft 0 0 -16"),
            (0.8, "hips 0 -1000 0; hips+ 0 0.1 0; armright 0 0 92; armleft 0 0 -92"), (1.05, "hips 0 -1080 0; armright 0 0 50; armleft 0 0 -30"),
            (1.3, "hips 0 -1090 16; hips+ 0.2 0 0; chest 14 0 16; head 0 0 20; armright 0 0 30; armleft 0 0 -70"), (1.6, "hips 0 -1070 -16; hips+ -0.2 0 0; chest 20 0 -16; head 0 0 -20; armright 0 0 70; armleft 0 0 -30"),
            (1.9, "hips 0 -1085 10; chest 14 0 12; head 0 0 14; armright 0 0 20; armleft 0 0 -40"), (2.1, "hips 0 -1080 0; " + Guard)),
    ];

    /// <summary>
    /// Gives each blow two events, which AnimCallBack on the same object passes on by its text: ATK
    /// when the blow lands, Complete at the end. Complete comes 0.01 before the last key, 0.84 of
    /// 0.85 for skill1, so it must move when a motion's length changes. The looping wait has none.
    /// Any other new clip would get skill3's times.
    /// </summary>
    static string Events(string clip)
    {
        if (clip == "wait") return "";
        (double hit, double end) = clip switch { "skill1" => (0.3, 0.84), "skill2" => (0.4, 0.89), _ => (0.2, 2.09) };
        return "events:\n  - {at: " + Figure.Text(hit) + ", call: PlayerAnimCallBack, with: ATK}\n  - {at: " + Figure.Text(end) + ", call: PlayerAnimCallBack, with: Complete}\n";
    }

    /// <summary>Each part of an opponent that one of the zones meets is a hit. The round one is so flat that it meets his head and his chest alone.</summary>
    static string PlayerAnim()
    {
        Figure bones = Bones();
        // Six spaces put the bones beside body01, as children of char, where the Animator is.
        string tree = bones.Tree(indent: "      ");
        // Hangs a glove on each hand by adding a line after the hand's three lines, as EnemyCannon
        // does for the tail. The ids gloveleft and gloveright are what boxList asks for, and the
        // mesh sits 0.12 + 0.24 = 0.36 below the hand.
        foreach (string side in new[] { "left", "right" })
            tree = System.Text.RegularExpressions.Regex.Replace(tree, $"( +)- id: hand{side}\n.*\n.*\n",
                hand => $"{hand}{hand.Groups[1]}  children: [{{id: glove{side}, name: boxing, at: [0, -0.12, 0], children: [{{name: look, at: [0, -0.24, 0], components: [{{type: MeshRenderer, mesh: {Folder}glove.mesh, materials: [{Folder}detail.mat]}}]}}]}}]\n");
        // Face meshes keep the heights of the whole figure, so the object is lowered by 2.75: eyes
        // drawn at 3.38 end up 0.63 above the head bone.
        tree = System.Text.RegularExpressions.Regex.Replace(tree, "( +)- id: head\\n.*\\n.*\\n", head => $"{head}{head.Groups[1]}  children: [{{name: face, at: [0, -2.75, 0], components: [{{type: MeshRenderer, mesh: {Folder}glad.mesh, materials: [{Folder}detail.mat]}}]}}]\n");
        // The three zones start inactive and are kinematic triggers, so they report touches
        // without pushing anyone. The flat one spans heights 2.6 to 2.8; the one ahead reaches
        // from z = 0.5 to 9.5. Their ids feed skillList, and the tree must follow last, under
        // char's children.
        return $$"""
            name: PlayerAnim
            components: [{type: DrawPunchEnter.PlayerAnimProxy, skillList: [$round, $second, $ahead], boxList: [$gloveleft.Transform, $gloveright.Transform]}]
            children:
              - {id: round, name: Skill0, active: false, components: [{type: DrawPunchEnter.BlowTime, stars: $stars}, {type: BoxCollider, isTrigger: true, size: [6, 0.2, 6], center: [0, 2.7, 0]}, {type: Body, isKinematic: true}, {type: DrawPunchEnter.TriggerSkill}]}
              - {id: stars, name: stars, active: false, at: [0, 4.1, 0], turn: [90, 0, 0], components: [{type: MeshRenderer, mesh: {{Folder}}stars.mesh, materials: [{{Folder}}detail.mat]}, {type: DrawPunchEnter.RotateProxy, speed: 260}]}
              - {id: second, name: Skill1, active: false, components: [{type: CapsuleCollider, isTrigger: true, radius: 3, height: 6, center: [0, 2, 0]}, {type: Body, isKinematic: true}, {type: DrawPunchEnter.TriggerSkill}]}
              - {id: ahead, name: Skill2, active: false, components: [{type: BoxCollider, isTrigger: true, size: [4, 5, 9], center: [0, 2, 5]}, {type: Body, isKinematic: true}, {type: DrawPunchEnter.TriggerSkill}]}
              - name: char
                components: [{type: Animator, plan: {{Folder}}player.animator}, {type: DrawPunchEnter.AnimCallBack}]
                children:
                  - {name: body01, components: [{type: SkinnedMeshRenderer, {{Skin("player", Folder + "char.mat")}}, rootBone: $hips, bones: [{{string.Join(", ", bones.Bones.Select(b => "$" + b.name))}}]}]}

            """ + tree;
    }
}
