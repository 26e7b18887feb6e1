/*
 * Makes the files of the battle's figures: materials, clips, animator plans, meshes and prefabs,
 * for the hero, the men and the panda. Make yields them one by one. Bones is the skeleton behind
 * them all: the clips are written for it, Draw hangs the mesh on it and Template turns it into the
 * prefab's tree, so names and order of the bones must agree among the three. In the code these
 * names have underscores; clips and prefabs get spaces at the end. A Look sets colours, width and
 * hat, while all figures share the same clips.
 */
using System.Text.RegularExpressions;
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>The hero and all whom he aims at: one body with a big hood, eyes in a slit, and clothes by trade.</summary>
sealed class NinjaFigures : Generator
{
    const string Folder = NinjaLevels.Battle + "role/";

    /// <summary>Bones have spaces in their names, which postures cannot hold: they write lines instead.</summary>
    const string Root = "Bip001", Pelvis = "Bip001_Pelvis", Spine = "Bip001_Spine", Chest = "Bip001_Spine1", Neck = "Bip001_Neck", Skull = "Bip001_Head", Held = "weapon";

    static readonly int[] sides = [-1, 1];
    /// <summary>
    /// Limb(-1, "Thigh") gives Bip001_L_Thigh. The side is also the sign of x in Bones and Draw, so
    /// one loop over sides builds both halves.
    /// </summary>
    static string Limb(int side, string part) => "Bip001_" + (side < 0 ? "L_" : "R_") + part;

    /// <param name="cloth">Colours, as all that follow: "low high".</param>
    sealed record Look(string name, string cloth, string trim, string skin = "#ffcf9f #ffb27d", string hat = "", double fat = 1);

    /// <summary>
    /// Template and Wear find the hero by comparing looks. A record compares by its values, so
    /// another look with all the same values would count as the hero too.
    /// </summary>
    static readonly Look hero = new("lead", "#24407f #3f6fd1", "#d92f2f #ff5a45");

    /// <summary>
    /// The name becomes that of the mesh and the prefab, so it must be unique. A width of 1.34
    /// gives the brute a body capsule of radius 0.3 * 1.34 = 0.402, while his head sphere is as big
    /// as anyone's.
    /// </summary>
    static readonly Look[] men =
    [
        new("shadow", "#3a2c52 #5c4780", "#d6353a #ff6352"),
        new("runner", "#a3541c #ec8a35", "#fff0c9 #ffffff"),
        new("wizard", "#5b2aa6 #9256e8", "#ffc93d #ffe27a", hat: "moon"),
        new("climber", "#23713c #45b05c", "#ffd84a #ffee90", hat: "leaf"),
        new("guard", "#2d4a5e #4f7f99", "#ffb52e #ffd86b", hat: "helmet", fat: 1.12),
        new("brute", "#7d1f2b #c23a3f", "#2b2233 #4a3b58", "#ff9d70 #f07a52", "horns", 1.34),
    ];

    /// <summary>Knives should miss him.</summary>
    static readonly Look friend = new("panda", "#e8e6f0 #ffffff", "#ff6f9a #ffa3c0", "#ffffff #ffffff", "panda", 1.25);

    /// <summary>
    /// A posture lists bones with their turns in degrees; a plus after the name shifts the bone,
    /// and a star scales it. Motions marked true end as they begin, or a full turn further as
    /// Jump_2 does, so they can repeat without a jerk. In "die" the turn runs on through -170, -300
    /// and -440 to -450 instead of starting over, which keeps the somersault going one way; -450
    /// lies as flat as the -90 of "die_com".
    /// </summary>
    static readonly Motion[] motions =
    [
        new("stand", true, (0, Guard), (0.45, Guard + "; Bip001+ 0 -0.05 0; Bip001_Head 5 0 0"), (0.9, Guard)),
        new("atk", false, (0, "Bip001_Spine1 -8 30 0; Bip001_R_UpperArm -165 0 20; Bip001_R_Forearm -70 0 0; Bip001_L_UpperArm -60 0 -20"), (0.1, "Bip001+ 0 -0.04 0.1; Bip001_Spine1 22 -30 0; Bip001_R_UpperArm -70 0 -20; Bip001_L_UpperArm 40 0 -40; Bip001_L_Thigh -30 0 0; Bip001_R_Thigh 25 0 0"),
            (0.36, "Bip001+ 0 -0.04 0.1; Bip001_Spine1 18 -24 0; Bip001_R_UpperArm -50 0 -14; Bip001_L_UpperArm 30 0 -40; Bip001_L_Thigh -24 0 0; Bip001_R_Thigh 20 0 0"), (0.6, Guard)),
        new("hit", false, (0, Hurt + "; Bip001 -26 0 0; Bip001+ 0 0 -0.16; Head+ 0 0 -0.4"), (0.14, Hurt + "; Bip001 -34 0 0; Bip001+ 0 -0.06 -0.22; Head+ 0 -0.1 -0.5"), (0.5, Hurt + "; Bip001 8 0 0"), (0.75, Guard)),
        // Head over heels, and then flat on the back.
        new("die", false, (0, Hurt + "; Bip001 -40 0 0; Bip001+ 0 0.1 -0.2"), (0.22, Hurt + "; Bip001 -170 0 0; Bip001+ 0 0.75 -0.7; Bip001_L_Thigh -70 0 0; Bip001_R_Thigh -70 0 0; Head+ 0 -0.7 -1; Body* 1 0.4 1"), (0.45, Hurt + "; Bip001 -300 0 0; Bip001+ 0 0.3 -1.1"), (0.6, Flat + "; Bip001 -440 0 0"), (0.7, Flat + "; Bip001 -450 0 0; Bip001+ 0 -0.36 -1.3"), (0.85, Flat + "; Bip001 -450 0 0")),
        new("die_com", false, (0, Hurt + "; Bip001 -12 0 0"), (0.2, Hurt + "; Bip001 -10 0 14; Bip001_L_Thigh -20 0 -14; Bip001_R_Thigh -10 0 10"), (0.42, Hurt + "; Bip001 -12 0 -14; Bip001+ 0 -0.06 0; Bip001_L_Thigh -10 0 -10; Bip001_R_Thigh -20 0 14"), (0.75, Flat + "; Bip001 -90 0 0"), (0.9, Flat + "; Bip001 -90 0 0; Bip001+ 0 -0.4 -0.3")),
        new("run", true, (0, Stride(-1)), (0.1, "Bip001+ 0 0.08 0; Bip001_Spine 22 0 0; " + Swept), (0.2, Stride(1)), (0.3, "Bip001+ 0 0.08 0; Bip001_Spine 22 0 0; " + Swept), (0.4, Stride(-1))),
        new("croush_idle", true, (0, Ducked), (0.4, Ducked + "; Bip001_Head -12 14 0"), (0.8, Ducked), (1.2, Ducked + "; Bip001_Head -12 -14 0"), (1.6, Ducked)),
        // A cartwheel aside, a look around, and one back.
        new("croush_L", false, Cartwheel(-1)),
        new("croush_R", false, Cartwheel(1)),
        new("Jump_1", false, (0, Ducked), (0.12, Tucked)),
        new("Jump_2", true, (0, Tucked + "; Bip001 0 0 0"), (0.4, Tucked + "; Bip001 360 0 0")),
        new("Jump_3", false, (0, Tucked), (0.18, Reaching)),
        new("JumpTree", false, (0, Ducked), (0.15, Reaching), (0.5, Tucked)),
        new("cheer", true, (0, "Bip001+ 0 -0.12 0; Bip001_L_UpperArm 0 0 -120; Bip001_R_UpperArm 0 0 120; Bip001_L_Forearm 0 0 -30; Bip001_R_Forearm 0 0 30; Bip001_L_Thigh -40 0 -8; Bip001_L_Calf 60 0 0; Bip001_R_Thigh -40 0 8; Bip001_R_Calf 60 0 0"),
            (0.24, "Bip001+ 0 0.42 0; Bip001_Head -14 0 0; Bip001_L_UpperArm 0 0 -165; Bip001_R_UpperArm 0 0 165; Bip001_L_Thigh -20 0 -18; Bip001_L_Calf 60 0 0; Bip001_R_Thigh 10 0 18; Bip001_R_Calf 50 0 0"), (0.48, "Bip001+ 0 -0.12 0; Bip001_L_UpperArm 0 0 -120; Bip001_R_UpperArm 0 0 120; Bip001_L_Forearm 0 0 -30; Bip001_R_Forearm 0 0 30; Bip001_L_Thigh -40 0 -8; Bip001_L_Calf 60 0 0; Bip001_R_Thigh -40 0 8; Bip001_R_Calf 60 0 0")),
        // He lets his head and arms hang.
        new("sad", false, (0, Guard), (0.5, "Bip001+ 0 -0.08 0; Bip001_Spine 24 0 0; Bip001_Head 34 0 0; Bip001_L_UpperArm -20 0 -6; Bip001_L_Forearm -6 0 0; Bip001_R_UpperArm -20 0 6; Bip001_R_Forearm -6 0 0"), (0.75, "Bip001+ 0 -0.08 0; Bip001_Spine 24 0 0; Bip001_Head 34 22 0; Bip001_L_UpperArm -20 0 -6; Bip001_L_Forearm -6 0 0; Bip001_R_UpperArm -20 0 6; Bip001_R_Forearm -6 0 0"), (1, "Bip001+ 0 -0.08 0; Bip001_Spine 24 0 0; Bip001_Head 34 -22 0; Bip001_L_UpperArm -20 0 -6; Bip001_L_Forearm -6 0 0; Bip001_R_UpperArm -20 0 6; Bip001_R_Forearm -6 0 0"), (1.25, "Bip001+ 0 -0.08 0; Bip001_Spine 24 0 0; Bip001_Head 34 0 0; Bip001_L_UpperArm -20 0 -6; Bip001_L_Forearm -6 0 0; Bip001_R_UpperArm -20 0 6; Bip001_R_Forearm -6 0 0")),
        new("JumpL", false, Leap(-1)),
        new("JumpR", false, Leap(1)),
    ];

    /// <summary>
    /// The neutral posture: eyes open, wince hidden, Head and Body at their own place and size.
    /// Hurt, Flat and Ducked change some of these, so a motion that ends in Guard, such as "hit",
    /// puts them back.
    /// </summary>
    const string Guard = "Bip001+ 0 0 0; Bip001_Spine 6 0 0; Bip001_L_UpperArm -46 0 -16; Bip001_L_Forearm -74 0 0; Bip001_R_UpperArm -30 0 16; Bip001_R_Forearm -88 0 0; Bip001_L_Thigh -14 0 -9; Bip001_L_Calf 16 0 0; Bip001_R_Thigh 4 0 9; Bip001_R_Calf 8 0 0; eyes* 1; wince* 0; Head+ 0 0 0; Body+ 0 0 0; Body* 1 1 1";
    /// <summary>
    /// Size 0 hides the open eyes and size 1 shows the lines of wince, so the two must change
    /// together.
    /// </summary>
    const string Hurt = "eyes* 0; wince* 1; Bip001_Head -14 0 8; Bip001_L_UpperArm -60 0 -80; Bip001_R_UpperArm -60 0 80; Bip001_L_Forearm -20 0 0; Bip001_R_Forearm -20 0 0";

    /// <summary>On his back. What a knife can hit lies as low.</summary>
    const string Flat = "eyes* 0; wince* 1; Bip001+ 0 -0.42 -0.3; Bip001_L_UpperArm 0 0 -100; Bip001_R_UpperArm 0 0 100; Bip001_L_Thigh -30 0 -20; Bip001_R_Thigh -10 0 20; Head+ 0 -1.1 -0.9; Body+ 0 -0.4 -0.3; Body* 1 0.3 1";
    /// <summary>
    /// Body is 1.1 high around 0.55. Shrunk to 0.55 of that and lowered by 0.24, it reaches from
    /// about 0 to 0.61, so it still stands on the ground. Head comes down from 1.33 to 0.73.
    /// </summary>
    const string Ducked = "Bip001+ 0 -0.45 0; Bip001_Spine 34 0 0; Bip001_Head -24 0 0; Bip001_L_Thigh -104 0 -16; Bip001_L_Calf 122 0 0; Bip001_R_Thigh -86 0 16; Bip001_R_Calf 130 0 0; Bip001_L_UpperArm -76 0 -10; Bip001_L_Forearm -60 0 0; Bip001_R_UpperArm -70 0 10; Bip001_R_Forearm -60 0 0; Head+ 0 -0.6 0.2; Body+ 0 -0.24 0; Body* 1 0.55 1";
    const string Tucked = "Bip001_Spine 34 0 0; Bip001_L_Thigh -110 0 0; Bip001_L_Calf 120 0 0; Bip001_R_Thigh -110 0 0; Bip001_R_Calf 120 0 0; Bip001_L_UpperArm -70 0 -6; Bip001_L_Forearm -80 0 0; Bip001_R_UpperArm -70 0 6; Bip001_R_Forearm -80 0 0";
    const string Reaching = "Bip001_Spine -12 0 0; Bip001_L_UpperArm -160 0 -24; Bip001_R_UpperArm -160 0 24; Bip001_L_Thigh -36 0 -10; Bip001_L_Calf 60 0 0; Bip001_R_Thigh 10 0 10; Bip001_R_Calf 50 0 0";

    /// <summary>Both arms far behind, as they all run.</summary>
    const string Swept = "Bip001_L_UpperArm 74 0 -14; Bip001_L_Forearm -6 0 0; Bip001_R_UpperArm 74 0 14; Bip001_R_Forearm -6 0 0";

    static string Stride(int ahead) =>
        $"Bip001+ 0 0 0; Bip001_Spine 26 0 0; Bip001_Head -14 0 0; {Limb(ahead, "Thigh")} -64 0 0; {Limb(ahead, "Calf")} 30 0 0; {Limb(-ahead, "Thigh")} 44 0 0; {Limb(-ahead, "Calf")} 56 0 0; " + Swept;

    /// <param name="way">His own left is -1.</param>
    static (double, string)[] Cartwheel(int way)
    {
        // The heights repeat those of Ducked, and only the step of 1.2 aside is new, so change
        // both together. Invariant keeps the decimal point, which some cultures would write as a
        // comma.
        string aside = Invariant($"Bip001+ {1.2 * way} -0.45 0; Head+ {1.2 * way} -0.6 0.2; Body+ {1.2 * way} -0.24 0");
        string wheel = Invariant($"Bip001+ {0.6 * way} 0.1 0; Bip001 0 0 {-180 * way}; Head+ {0.6 * way} -0.5 0; Body+ {0.6 * way} -0.1 0; Bip001_L_UpperArm 0 0 -170; Bip001_R_UpperArm 0 0 170; Bip001_L_Thigh 0 0 -40; Bip001_R_Thigh 0 0 40");
        // Looks like no turn at all, but carries on from the half turn of the wheel; with 0 he
        // would roll back instead. The keys after it undo the turn on his way home.
        string over = Invariant($"Bip001 0 0 {-360 * way}");
        // Two equal keys hold him aside from 0.36 to 0.95.
        return [(0, Ducked), (0.18, wheel), (0.36, Ducked + "; " + aside + "; " + over), (0.95, Ducked + "; " + aside + "; " + over), (1.13, wheel), (1.3, Ducked)];
    }

    static (double, string)[] Leap(int way)
    {
        // The share is how much of the way is left, so he ends at his own place. JumpR starts at x
        // 3.2 and 1.6 up, is at 1.6 and 1.5 up by 0.25, and reaches x 0 at 0.48. Head and Body
        // shift along with the root, so that the hit shapes fly with him.
        string From(double share, double up, string posture) => Invariant($"{posture}; Bip001+ {3.2 * way * share} {up} 0; Head+ {3.2 * way * share} {up} 0; Body+ {3.2 * way * share} {up} 0");
        return [(0, From(1, 1.6, Reaching)), (0.25, From(0.5, 1.5, Tucked)), (0.48, From(0, 0, Ducked) + "; Bip001+ 0 -0.4 0"), (0.62, Ducked), (0.8, Guard)];
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("ninja.mat", "shader: Figure\nvalues: {_Outline: 0.028}\n");
        yield return File("shade.mat", "shader: Flat Shadow\nvalues: {_GroundY: -1.05, _Shadow_Rotated: 40, _Shadow_Length: 0.5, _Shadow_Color: \"#2b174066\"}\n");

        // A skeleton for the clips alone. The two bones added to it must stand where the prefabs
        // put Head and Body, at 1.33 and 0.55, or the clips would move the hit shapes off the
        // figure.
        Figure moved = Bones();
        // What a knife can hit moves along with him.
        moved.Bone("Head", "", 0, 1.33, 0);
        moved.Bone("Body", "", 0, 0.55, 0);
        // Each underscore in the text becomes a space, so that Bip001_Head gets the name it has in
        // the prefab. The file name keeps its own, in lower case like the clip paths in the
        // animator below.
        foreach ((string name, string text) in ClipText.Write(moved, Guard, motions)) yield return File(name.ToLowerInvariant() + ".anim", text.Replace('_', ' '));
        // State names keep their capitals; only the paths are lowered. "hit", "JumpL" and "JumpR"
        // go over to "stand" by themselves, and as they end in Guard, where "stand" begins, the
        // fade shows no jump.
        yield return File("ninja.animator", "layers:\n  - name: Base\n    states:\n" + string.Concat(motions.Select(motion =>
            $"      - {{name: {motion.name}, clip: {Folder}{motion.name.ToLowerInvariant()}.anim{(motion.name is "hit" or "JumpL" or "JumpR" ? ", to: [{state: stand, after: 1, fade: 0.1}]" : "")}}}\n")));

        // AimManager plays this on the press: the blade goes back by 0.12. The 0.36 is the size
        // that Weapon gives the blade, and attack_03 must end on it too.
        yield return File("attack_01.anim", "length: 0.15\ntracks: [{path: blade, field: at.z, keys: [[0, 0], [0.15, -0.12]]}, {path: blade, field: scale.y, keys: [[0, 0.36]]}]\n");
        // Played on the throw. Both sizes are 0, so the blade is gone at once, until attack_03
        // lets it grow a little too long, to 0.42, and settle at 0.36.
        yield return File("attack_02.anim", "length: 0.05\ntracks: [{path: blade, field: at.z, keys: [[0, 0]]}, {path: blade, field: scale.y, keys: [[0, 0], [0.05, 0]]}]\n");
        yield return File("attack_03.anim", "length: 0.15\ntracks: [{path: blade, field: at.z, keys: [[0, 0]]}, {path: blade, field: scale.y, keys: [[0, 0], [0.1, 0.42], [0.15, 0.36]]}]\n");
        yield return File("weapon.animator", "layers:\n  - name: Base\n    states:\n" + string.Concat(new[] { 3, 1, 2 }.Select(i => $"      - {{name: attack_0{i}, clip: {Folder}attack_0{i}.anim}}\n")));

        yield return File("lead.mesh", Draw(hero).Mesh());
        // He gets no hit shapes, and he is the only one for whom Template uses the size.
        yield return File("lead.prefab", Template(hero, "", 1.42));
        foreach (Look man in men)
        {
            yield return File(man.name + ".mesh", Draw(man).Mesh());
            // The head sphere reaches from 1.09 to 1.73 and the body capsule from 0 to 1.1, so
            // there is no gap between them. The empty last line gives the text its closing line
            // break; without it the bones would run on in the same line.
            yield return File(man.name + ".prefab", Template(man, Invariant($$"""
                  - name: Head
                    layer: L14
                    at: [0, 1.33, 0]
                    components: [{type: SphereCollider, center: [0, 0.08, 0], radius: 0.32}]
                  - name: Body
                    layer: L14
                    at: [0, 0.55, 0]
                    components: [{type: CapsuleCollider, radius: {{0.3 * man.fat}}, height: 1.1}]

                """), 1));
        }
        // His one capsule has its middle at 0.55 + 0.3 = 0.85 and reaches from the ground to 1.7,
        // so it covers his head as well.
        yield return File(friend.name + ".mesh", Draw(friend).Mesh());
        // Without "Head" nothing counts above him.
        yield return File(friend.name + ".prefab", Template(friend, """
              - name: Body
                layer: L14
                at: [0, 0.55, 0]
                components: [{type: CapsuleCollider, center: [0, 0.3, 0], radius: 0.38, height: 1.7}]

            """, 1));
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    static string Template(Look look, string more, double size)
    {
        Figure bones = Bones();
        // Touches only what follows "name:", so the $ references below keep their underscores. It
        // must come before the hero's changes, as the search for his hand expects spaces.
        string tree = Regex.Replace(bones.Tree(), "name: (Bip001.*)", static found => found.Value.Replace('_', ' '));
        if (look == hero)
        {
            // Bigger than the battle makes him; his feet are below the picture.
            tree = tree.Replace("    name: Bip001\n", Invariant($"    name: Bip001\n    scale: [{size}, {size}, {size}]\n"));
            // Finds the hand's name and the one line after it, and adds the weapon as a child at
            // the same indent. This needs a hand without bones of its own. If Tree wrote its lines
            // in another way, nothing would match, and the hero would have no weapon, without any
            // error.
            tree = Regex.Replace(tree, "( *)name: Bip001 R Hand\n.*\n", found => found.Value + found.Groups[1].Value + "children: [" + Weapon + "]\n");
        }
        return Invariant($$"""
            name: {{look.name}}
            layer: {{(look == hero ? "Default" : "L14")}}
            components: [{type: Animator, plan: {{Folder}}ninja.animator}]
            children:
              - id: skin
                name: skin
                components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{look.name}}.mesh, materials: [{{Folder}}ninja.mat, {{Folder}}shade.mat], rootBone: $Bip001, bones: [{{string.Join(", ", bones.Bones.Select(b => "$" + b.name))}}]}]

            """) + more + tree;
    }

    /// <summary>It turns towards the aim. Its clips draw it back, let it go, and bring the next one.</summary>
    static string Weapon => $$"""
        {name: "101", at: [0.02, -0.02, 0.06], components: [{type: Animator, plan: {{Folder}}weapon.animator}], children: [{name: ShootPoint, at: [0, 0, 0.2]}, {name: blade, turn: [90, 0, 0], scale: [0.36, 0.36, 0.36], components: [{type: MeshRenderer, mesh: {{NinjaLevels.Battle}}weapon/kunai.mesh, materials: [art/red.mat, art/white.mat]}]}]}
        """;

    static Figure Bones()
    {
        var f = new Figure(0.8);
        // Places count from the figure's origin and not from the parent: Pelvis repeats the 0.62
        // of its root. Parents are added before their children.
        f.Bone(Root, "", 0, 0.62, 0);
        f.Bone(Pelvis, Root, 0, 0.62, 0);
        f.Bone(Spine, Pelvis, 0, 0.7, 0);
        f.Bone(Chest, Spine, 0, 0.82, 0);
        f.Bone(Neck, Chest, 0, 0.98, 0);
        f.Bone(Skull, Neck, 0, 1.02, 0);
        // Two bones in one place, so that a clip can hide one and show the other by size.
        f.Bone("eyes", Skull, 0, 1.36, 0.2);
        f.Bone("wince", Skull, 0, 1.36, 0.2);
        foreach (int s in sides)
        {
            f.Bone(Limb(s, "Clavicle"), Neck, 0.1 * s, 0.94, 0);
            f.Bone(Limb(s, "UpperArm"), Limb(s, "Clavicle"), 0.2 * s, 0.92, 0);
            f.Bone(Limb(s, "Forearm"), Limb(s, "UpperArm"), 0.28 * s, 0.74, 0);
            f.Bone(Limb(s, "Hand"), Limb(s, "Forearm"), 0.34 * s, 0.57, 0);
            f.Bone(Limb(s, "Thigh"), Pelvis, 0.11 * s, 0.56, 0);
            f.Bone(Limb(s, "Calf"), Limb(s, "Thigh"), 0.12 * s, 0.32, 0);
        }
        return f;
    }

    static Figure Draw(Look look)
    {
        const string Ink = "#191327", White = "#ffffff";
        Figure f = Bones();
        // Widens the trunk, the limbs and their clothes, but no heights and not the head, so that
        // one skeleton, one set of clips and one head sphere fit all.
        double w = look.fat;
        f.Limb(Pelvis + " " + Spine + " " + Chest, look.cloth, [[0, 0.5, 0, 0.17 * w], [0, 0.66, 0, 0.2 * w], [0, 0.84, 0, 0.2 * w], [0, 0.98, 0, 0.12 * w]], 0.85, count: 18);
        // The belt, with its ends in front.
        f.Shape(ShapeKind.RoundedCylinder, Pelvis, [0, 0.63, 0], [0.44 * w, 0.09, 0.38 * w], look.trim, round: 0.03);
        f.Limb(Pelvis, look.trim, [[0.03, 0.6, 0.17 * w, 0.035], [0.08, 0.42, 0.2 * w, 0.045]], 0.5, count: 7);
        // One side of the coat over the other.
        f.Limb(Chest, look.trim, [[-0.1 * w, 0.95, 0.12 * w, 0.028], [0, 0.8, 0.175 * w, 0.03], [0.07 * w, 0.68, 0.17 * w, 0.028]], 0.7, lined: false, count: 7);
        // Legs use it as well as arms. The panda's colours are those of Dark in DrawPanda.
        string sleeve = look == friend ? "#2a2438 #4a4160" : look.cloth;
        foreach (int s in sides)
        {
            f.Limb(Limb(s, "UpperArm") + " " + Limb(s, "Forearm"), sleeve, [[0.17 * s * w, 0.93, 0, 0.085 * w], [0.28 * s, 0.74, 0, 0.08 * w], [0.33 * s, 0.62, 0, 0.085 * w]], count: 12);
            f.Ball(Limb(s, "Hand"), [0.35 * s, 0.55, 0.01], [0.15 * w, 0.16 * w, 0.16 * w], look.skin, count: 12);
            f.Limb(Limb(s, "Thigh") + " " + Limb(s, "Calf"), sleeve, [[0.1 * s, 0.54, 0, 0.12 * w], [0.12 * s, 0.32, 0, 0.11 * w], [0.12 * s, 0.14, 0, 0.075 * w]], count: 12);
            f.Shape(ShapeKind.RoundedCylinder, Limb(s, "Calf"), [0.12 * s, 0.17, 0], [0.19 * w, 0.08, 0.19 * w], look.trim, round: 0.03);
            f.Ball(Limb(s, "Calf"), [0.125 * s, 0.065, 0.04], [0.19 * w, 0.14, 0.29 * w], "ink slate", count: 12);
        }

        // The hood, and a slit with all that one sees of him.
        f.Ball(Skull, [0, 1.34, 0], [0.84, 0.76, 0.78], look.cloth, count: 26);
        // Smaller than the hood on all sides but the front, where it comes to 0.14 + 0.28 = 0.42
        // and the hood to 0.39. So only a slit of it shows.
        f.Ball(Skull, [0, 1.36, 0.14], [0.66, 0.3, 0.56], look.skin, lined: false, count: 22);
        foreach (int s in sides)
        {
            // White, pupil and glint each reach a little further forward, to about 0.415, 0.437
            // and 0.445, so that none covers the next. The glint is moved by 0.02 to the same side
            // in both eyes, as from one light.
            f.Ball("eyes", [0.15 * s, 1.37, 0.365], [0.2, 0.22, 0.1], White, [0, 18 * s, 0], lined: false, count: 16);
            f.Ball("eyes", [0.135 * s, 1.36, 0.412], [0.1, 0.13, 0.05], Ink, [0, 18 * s, 0], lined: false, count: 12);
            f.Ball("eyes", [0.135 * s + 0.02, 1.395, 0.435], [0.036, 0.04, 0.02], White, lined: false, count: 8);
            if (look != friend) f.Limb(Skull, Ink, [[0.06 * s, 1.455, 0.405, 0.018], [0.16 * s, 1.49, 0.385, 0.028], [0.26 * s, 1.51, 0.33, 0.014]], lined: false, count: 6);
            f.Limb("wince", Ink, [[0.23 * s, 1.43, 0.385, 0.018], [0.11 * s, 1.365, 0.425, 0.022], [0.23 * s, 1.3, 0.385, 0.018]], lined: false, count: 6);
        }

        // Leaves before the band and before Wear, which is why Wear has no case for "panda".
        if (look == friend)
        {
            DrawPanda(f);
            return f;
        }

        // The band around it; its knot and ends are what one sees of the hero.
        f.Shape(ShapeKind.RoundedCylinder, Skull, [0, 1.56, 0], [0.76, 0.1, 0.71], look.trim, [-6, 0, 0], round: 0.04, count: 24);
        f.Ball(Skull, [0, 1.53, -0.37], [0.15, 0.13, 0.11], look.trim, count: 10);
        foreach (int s in sides) f.Limb(Skull, look.trim, [[0.02 * s, 1.52, -0.38, 0.03], [0.13 * s, 1.4, -0.5, 0.06], [0.16 * s, 1.16, -0.56, 0.07], [0.24 * s, 1.0, -0.62, 0.015]], 0.35, count: 8);
        Wear(f, look);
        return f;
    }

    /// <summary>Dark rings around the eyes, round ears, a nose, and a flower.</summary>
    static void DrawPanda(Figure f)
    {
        const string Dark = "#2a2438 #4a4160";
        foreach (int s in sides)
        {
            // Their front is at 0.33 + 0.06 = 0.39, behind that of the eyes' white at 0.415.
            // Further forward they would cover the eyes.
            f.Ball(Skull, [0.16 * s, 1.35, 0.33], [0.29, 0.34, 0.12], Dark, [0, 18 * s, -24 * s], lined: false, count: 16);
            f.Ball(Skull, [0.32 * s, 1.66, -0.02], [0.28, 0.28, 0.16], Dark, count: 14);
        }
        f.Ball(Skull, [0, 1.22, 0.4], [0.13, 0.09, 0.08], Dark, lined: false, count: 12);
        f.Limb(Skull, Dark, [[-0.08, 1.15, 0.375, 0.012], [0, 1.13, 0.385, 0.016], [0.08, 1.15, 0.375, 0.012]], lined: false, count: 6);
        // Five petals, as 1.257 is a fifth of a full turn in radians. The first stands right above
        // the middle, at 1.68 + 0.085 = 1.765, and the others follow 72 degrees apart.
        for (int i = 0; i < 5; i++) f.Ball(Skull, [0.2 + 0.085 * Math.Sin(i * 1.257), 1.68 + 0.085 * Math.Cos(i * 1.257), 0.2], [0.1, 0.1, 0.06], "#ff6f9a #ffa3c0", count: 8);
        f.Ball(Skull, [0.2, 1.68, 0.23], [0.08, 0.08, 0.06], "#ffd84a #ffee90", lined: false, count: 8);
    }

    /// <summary>
    /// Hats hang on the skull and nod along with it. One without a case here draws nothing and
    /// raises no error. They change no hit shape: the head sphere ends at 1.73, so the tips of the
    /// horns at 1.98 cannot be hit.
    /// </summary>
    static void Wear(Figure f, Look look)
    {
        switch (look.hat)
        {
            case "moon":
                f.Shape(ShapeKind.Star, Skull, [0, 1.6, 0.38], [0.24, 0.24, 0.08], "#fff6c9 #ffffff", [-10, 0, 0]);
                f.Limb(Skull, look.cloth, [[0, 1.6, 0, 0.3], [0, 1.86, -0.08, 0.18], [0.06, 2.08, -0.22, 0.02]], count: 12);
                break;
            case "leaf":
                foreach (int s in sides) f.Limb(Skull, "#2f9447 #8fdc5a", [[0.02 * s, 1.66, 0, 0.05], [0.16 * s, 1.86, 0, 0.1], [0.34 * s, 1.92, 0, 0.01]], 0.4, count: 8);
                break;
            case "helmet":
                f.Ball(Skull, [0, 1.58, -0.02], [0.96, 0.5, 0.92], "slate grey", count: 22);
                f.Shape(ShapeKind.RoundedCylinder, Skull, [0, 1.5, -0.03], [1.12, 0.07, 1.06], "ink slate", [4, 0, 0], round: 0.03, count: 24);
                foreach (int s in sides) f.Limb(Skull, look.trim, [[0, 1.66, 0.42, 0.05], [0.16 * s, 1.84, 0.42, 0.05], [0.2 * s, 2.06, 0.38, 0.01]], 0.5, count: 8);
                break;
            case "horns":
                foreach (int s in sides) f.Limb(Skull, "#ffe9b0 #ffffff", [[0.2 * s, 1.6, 0.1, 0.1], [0.36 * s, 1.78, 0.1, 0.08], [0.38 * s, 1.98, 0.14, 0.01]], count: 9);
                f.Limb(Chest, look.trim, [[-0.3, 0.98, 0, 0.1], [0, 1.0, 0.1, 0.11], [0.3, 0.98, 0, 0.1]], count: 9);
                break;
            case "":
                // The shadow and the runner have no hat either, but only the hero carries this
                // across his back.
                if (look == hero) f.Limb(Chest, "ink slate", [[-0.3, 0.55, -0.24, 0.03], [0.1, 0.92, -0.26, 0.035], [0.3, 1.12, -0.27, 0.03]], count: 8);
                break;
        }
    }
}
