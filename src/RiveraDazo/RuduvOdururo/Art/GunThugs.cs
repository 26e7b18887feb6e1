using System.Text;

namespace Art;

/// <summary>Whoever stands on the roads: thugs in coats of nine colours, two bosses and their hostages, and what is left of them.</summary>
sealed class GunThugs : Generator
{
    const string Folder = "riveradazo/ruduvodururo/thugs/", Space = "RuduvOdururoEnter.";

    /// <summary>Of thugs, then of hostages.</summary>
    static readonly string[] coats = ["#e2574f", "#e08a2c", "#7b57d0", "#2f9d6b", "#3d86e0", "#c44f9a", "#8a6a4a", "#5b6480", "#c8a52e"], dresses = ["#ffd24a", "#7fd0ff", "#ff9ab4"];

    /// <summary>A sort of people: what belongs to the coat is white and gets its colour from the material.</summary>
    sealed record Folk(string Name, Action<Figure> Coat, Action<Figure> Rest, double Size = 1);

    static readonly Folk[] folk =
    [
        new("thug", f => GunFolk.Suit(f, "#d9d9d9 #ffffff", "#bdbdbd #e6e6e6", 1.15), f =>
        {
            GunFolk.Limbs(f);
            GunFolk.Head(f);
            GunFolk.Eyes(f, -0.03);
            GunFolk.Grin(f);
            GunFolk.Hat(f, "#3a3350 #5b5278", "#191327");
            f.Limb("chest", "#191327", [[-0.1, 1.2, 0.15, 0.02], [0, 1.16, 0.18, 0.02], [0.1, 1.2, 0.15, 0.02]], lined: false, count: 6);
        }),
        new("boss1", f => GunFolk.Suit(f, "#d9d9d9 #ffffff", "#bdbdbd #e6e6e6", 1.5), f =>
        {
            GunFolk.Limbs(f);
            GunFolk.Head(f, "#e8a070 #f6bd8e");
            GunFolk.Eyes(f, -0.035);
            GunFolk.Grin(f);
            GunFolk.Hat(f, "#c9962a #ffe07a", "#d0484e", tall: 0.3);
            f.Ball("chest", [0, 1.1, 0.17], [0.2, 0.2, 0.05], "#c9962a #ffe07a", count: 14);
        }, 1.45),
        new("boss2", f => GunFolk.Suit(f, "#d9d9d9 #ffffff", "#bdbdbd #e6e6e6", 1.3), f =>
        {
            GunFolk.Limbs(f, "#6b7390 #a3acc8");
            GunFolk.Head(f, "#6b7390 #a3acc8");
            f.Limb("head", "#d0484e #ff7a6a", [[-0.14, 1.66, 0.15, 0.05], [0, 1.66, 0.2, 0.055], [0.14, 1.66, 0.15, 0.05]], lined: false, count: 8);
            foreach (int s in new[] { -1, 1 }) f.Limb("head", GunFolk.White, [[0.17 * s, 1.76, 0, 0.06], [0.32 * s, 1.86, 0, 0.045], [0.34 * s, 2.04, 0.02, 0.008]], count: 8);
        }, 1.45),
        new("hostage", f => f.Limb("hips chest", "#d9d9d9 #ffffff", [[0, 0.42, 0, 0.27], [0, 0.84, 0, 0.16], [0, 1.16, 0, 0.17], [0, 1.34, 0, 0.15], [0, 1.42, 0, 0.07]], 0.85, count: 16), f =>
        {
            GunFolk.Limbs(f, shoes: "#d0484e #f47c6c");
            foreach (int s in new[] { -1, 1 })
            {
                string side = s < 0 ? "_left" : "_right";
                f.Limb("arm" + side + " forearm" + side, GunFolk.Skin, [[0.15 * s, 1.34, 0, 0.06], [0.26 * s, 1.09, 0, 0.05], [0.305 * s, 0.92, 0.01, 0.05]], count: 9);
                f.Limb("leg" + side + " shin" + side, GunFolk.Skin, [[0.085 * s, 0.84, 0, 0.07], [0.115 * s, 0.48, 0.01, 0.06], [0.12 * s, 0.1, 0, 0.05]], count: 9);
            }
            GunFolk.Head(f);
            GunFolk.Eyes(f, 0.035);
            f.Ball("head", [0, 1.69, -0.05], [0.48, 0.42, 0.44], "#b3621c #f0a040", [-14, 0, 0], count: 18);
            f.Limb("head", "#b3621c #f0a040", [[0, 1.8, -0.18, 0.09], [0, 1.7, -0.36, 0.1], [0, 1.4, -0.42, 0.02]], count: 8);
            // Two turns of rope, and tape over the mouth.
            foreach (double y in new[] { 1.08, 1.2 }) f.Limb("chest", "#b98a4a #e8c48a", [[-0.2, y, 0, 0.025], [0, y, 0.17, 0.025], [0.2, y, 0, 0.025], [0, y, -0.17, 0.025], [-0.2, y, 0, 0.025]], count: 6);
            f.Shape(Engine.ShapeKind.RoundedBox, "head", [0, 1.52, 0.185], [0.17, 0.07, 0.03], "#e9e6f2", round: 0.01);
        }),
    ];

    const string Aim = "arm_right -84 0 0; forearm_right -6 0 0; arm_left -52 0 18; forearm_left -40 0 30; leg_left 0 0 -9; leg_right 0 0 10; chest 0 8 0";
    const string Kneel = "hips+ 0 -0.34 0; hips 6 0 0; leg_left -84 0 -6; shin_left 86 0 0; leg_right -6 0 8; shin_right 92 0 0; foot_right 40 0 0; arm_right -84 0 0; forearm_right -6 0 0; arm_left -60 0 14; forearm_left -40 0 20";
    const string Hang = "hips+ 0 0.5 0; hips 180 0 0; head 20 0 0; leg_left 0 0 -4; leg_right -30 0 4; shin_right 80 0 0; arm_right 100 0 0; arm_left 10 0 -60";
    const string Bound = "arm_left 44 0 24; forearm_left -20 0 30; arm_right 44 0 -24; forearm_right -20 0 -30; leg_left 0 0 -4; leg_right 0 0 4";
    const string Hurt = "chest -26 0 0; head -20 0 0; arm_right -120 0 50; arm_left -60 0 -60";
    const string Flung = "hips -30 0 0; chest -30 0 0; head 26 0 0; arm_left -120 0 -50; arm_right -130 0 50; leg_left -50 0 -16; shin_left 20 0 0; leg_right -20 0 18; shin_right 50 0 0";
    const string Lie = "arm_left 0 0 -70; forearm_left -10 0 0; arm_right 0 0 40; leg_left 0 0 -14; leg_right -8 0 10; shin_right 14 0 0";

    static Motion Once(string name, params (double, string)[] frames) => new(name, false, frames);
    static Motion Round(string name, params (double, string)[] frames) => new(name, true, frames);

    static readonly Motion[] moves =
    [
        Round("aim", (0, Aim), (0.7, Aim + "; hips+ 0 -0.02 0; head 4 6 0"), (1.4, Aim)),
        Round("kneel", (0, Kneel), (0.8, Kneel + "; chest 4 0 0"), (1.6, Kneel)),
        Round("hang", (0, Hang + "; hips 176 0 0"), (0.9, Hang + "; hips 184 0 0"), (1.8, Hang + "; hips 176 0 0")),
        Round("bound", (0, Bound), (0.3, Bound + "; chest 0 10 0; head 0 -14 0; hips+ 0 -0.04 0"), (0.6, Bound + "; chest 0 -10 0; head 0 14 0"), (0.9, Bound)),
        Once("hurt", (0, Aim), (0.08, Aim + "; " + Hurt), (0.4, Aim + "; " + Hurt), (0.6, Aim)),
        Once("hurtkneel", (0, Kneel), (0.08, Kneel + "; " + Hurt), (0.4, Kneel + "; " + Hurt), (0.6, Kneel)),
        Once("hurthang", (0, Hang), (0.08, Hang + "; chest 30 0 0"), (0.4, Hang + "; chest 30 0 0"), (0.6, Hang)),
        Round("flung", (0, Flung), (0.15, Flung + "; arm_left -60 0 -80; arm_right -90 0 70; leg_left 0 0 -20; leg_right -70 0 12"), (0.3, Flung)),
        Once("lie", (0, Lie), (0.5, Lie)),
    ];

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("skin.mat", "shader: Figure\nvalues: {_Outline: 0.016}\n");
        yield return File("flash.mat", "shader: Figure\nvalues: {_Outline: 0.016, _TintColor: \"#ffffffe0\"}\n");
        foreach ((int i, string hue) in coats.Concat(dresses).Index()) yield return File("coat" + i + ".mat", $"shader: Figure\nvalues: {{_Outline: 0.016, _Color: \"{hue}\"}}\n");
        foreach ((string name, string text) in ClipText.Write(GunFolk.Bare(), "", moves))
            yield return File("clips/" + name + ".anim", text + (name.StartsWith("hurt", StringComparison.Ordinal) ? "events: [{at: 0.58, call: SetIkStatus, with: 1}]\n" : ""));
        foreach (string pose in new[] { "aim", "kneel", "hang", "bound" }) yield return File(pose + ".animator", Plan(pose));
        foreach (Folk one in folk)
        {
            (Figure coat, Figure rest) = (GunFolk.Bare(), GunFolk.Bare());
            one.Coat(coat);
            one.Rest(rest);
            yield return File(one.Name + "coat.mesh", coat.Mesh());
            yield return File(one.Name + ".mesh", rest.Mesh());
        }
        yield return File("enemystandik.prefab", Enemy("Enemy_StandIK", folk[0], "aim", 3));
        yield return File("enemyslantik.prefab", Enemy("Enemy_SlantIK", folk[0], "kneel", 8, high: 1.4));
        yield return File("enemyhangik.prefab", Enemy("Enemy_HangIK", folk[0], "hang", 3));
        yield return File("enemyboss1ik.prefab", Enemy("Enemy_Boss1IK", folk[1], "aim", 5));
        yield return File("enemyboss2ik.prefab", Enemy("Enemy_Boss2IK", folk[2], "aim", 3));
        yield return File("enemybossik.prefab", Enemy("Enemy_BossIK", folk[1], "aim", 5));
        yield return File("enemyrenzhi.prefab", Enemy("Enemy_Renzhi", folk[3], "bound", 0));
        for (int i = 0; i < coats.Length; i++) yield return File($"corpse{i}.prefab", Corpse(folk[0], i));
        yield return File("corpse9.prefab", Corpse(folk[1], 0));
        yield return File("corpse10.prefab", Corpse(folk[2], 7));
        for (int i = 0; i < dresses.Length; i++) yield return File($"corpse{11 + i}.prefab", Corpse(folk[3], coats.Length + i));
    }

    static string Plan(string pose)
    {
        string hurt = pose switch { "kneel" => "hurtkneel", "hang" => "hurthang", _ => "hurt" };
        var text = new StringBuilder($"layers:\n  - name: Base\n    states:\n      - {{name: idle, clip: {Folder}clips/{pose}.anim}}\n");
        // Nobody reels who holds no gun.
        if (pose != "bound")
            foreach (string state in new[] { "woundNew", "woundSlant", "woundHang" }) text.Append($"      - {{name: {state}, clip: {Folder}clips/{hurt}.anim, to: [{{state: idle, after: 1, fade: 0.1}}]}}\n");
        return text.ToString();
    }

    static string Skins(Folk who, string coat)
    {
        string bones = string.Join(", ", GunFolk.Bare().Bones.Select(b => "$" + b.name));
        string Skin(string id, string mesh, string material) => $"      - {{id: {id}, name: {id}, components: [{{type: SkinnedMeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [{Folder}{material}.mat], rootBone: $hips, bones: [{bones}]}}]}}\n";
        return Skin("coat", who.Name + "coat", coat) + Skin("body", who.Name, "skin");
    }

    /// <param name="gun">Its rank; 0 for bare hands.</param>
    static string Enemy(string name, Folk who, string pose, int gun, double high = 1.78)
    {
        bool isArmed = gun > 0, isBoss = who.Size > 1;
        string size = Figure.Text(who.Size);
        string tree = GunFolk.Bare().Tree(indent: "      ");
        // The muzzle looks along its x axis, as bullets fly.
        if (isArmed)
            tree = GunFolk.Put(tree, "hand_right", $"{{id: gun, name: gun, at: [0, -0.05, 0.02], turn: [0, -90, -90], components: [{{type: MeshRenderer, mesh: riveradazo/ruduvodururo/hero/guns/{gun}.mesh, materials: [{Folder}skin.mat]}}], " +
                $"children: [{{id: muzzle, name: muzzle, at: [{Figure.Text(GunPlan.Of(gun).Length)}, 0.09, 0]}}]}}");
        string aims = isArmed
            ? $", {{type: {Space}EnemyAimControl, aimIK: $pistol.BoneAim, lookAtIk: $eyes.BoneAim}}"
            : "";
        string helpers = isArmed
            ? "      - {id: pistol, name: pistol, components: [{type: BoneAim, bones: [$chest, $arm_right], aimed: $muzzle.Transform, axis: [1, 0, 0], limit: 110}]}\n      - {id: eyes, name: eyes, components: [{type: BoneAim, bones: [$head], aimed: $head, limit: 60}]}\n"
            : "";
        return $$"""
            name: {{name}}
            tag: Enemy
            components:
              - {type: BoxCollider, size: [{{Figure.Text(0.72 * who.Size)}}, {{Figure.Text(high * who.Size)}}, 0.8], center: [0, {{Figure.Text(high * who.Size / 2)}}, 0]}
              - {type: Body, isKinematic: true, useGravity: false}
              - {type: {{Space}}HitChangeColor, obj: [$coat], materialList: [{{Folder}}{{(isBoss ? "coat" + (who.Name == "boss1" ? 0 : 7) : "skin")}}.mat, {{Folder}}flash.mat]}
              - type: {{Space}}EnemyItem
                _hitColor: $root.{{Space}}HitChangeColor
                Head: $crown.Transform
                {{(isBoss ? "matIndex: 0" : "_mesh: $coat")}}
                {{(isArmed ? "gun: $gun.Transform\n    rotate: $model.Transform\n    shoot: $muzzle.Transform" : "rotate: $model.Transform")}}
            children:
              - id: model
                name: Model
                scale: [{{size}}, {{size}}, {{size}}]
                turn: [0, -90, 0]
                components: [{type: Animator, plan: {{Folder}}{{pose}}.animator}{{aims}}]
                children:
            {{Skins(who, isBoss ? "coat" + (who.Name == "boss1" ? 0 : 7) : "coat0")}}{{helpers}}{{tree}}
                  - {id: crown, name: crown, at: [0, {{(pose == "kneel" ? "1.28" : pose == "hang" ? "0.3" : "1.62")}}, 0]}
              - {name: jianxue_Con, active: false, at: [0, {{Figure.Text(1.2 * who.Size)}}, -0.4], components: [{type: ParticleSystem, loop: true, rate: 5, lifetime: [0.4, 0.7], speed: [0.6, 1.2], size: [0.1, 0.18], gravity: 0.6, colors: ["#ffe27a", "#ffb03c"], sprite: art/kit.png$star}]}

            """.Replace("\r", "");
    }

    /// <summary>Of a body, above the feet.</summary>
    const double Middle = 0.9;

    /// <summary>Flies off, arms and legs everywhere, and stays on the roof where he falls.</summary>
    static string Corpse(Folk who, int coat) => $$"""
        name: corpse
        scale: [{{Figure.Text(who.Size)}}, {{Figure.Text(who.Size)}}, {{Figure.Text(who.Size)}}]
        layer: Ignore Raycast
        # He turns about his middle, and touches nothing.
        components: [{type: Body, useGravity: true, hasContacts: false}, {type: BoxCollider, size: [0.4, 1.5, 0.4], center: [0, {{Figure.Text(Middle)}}, 0]}, {type: {{Space}}DeathDes}, {type: {{Space}}Tumble}]
        children:
          - name: model
            components: [{type: ClipPlayer, clip: {{Folder}}clips/flung.anim, clips: [{{Folder}}clips/flung.anim, {{Folder}}clips/lie.anim]}]
            children:
        {{Skins(who, "coat" + coat)}}{{GunFolk.Bare().Tree(indent: "      ")}}
        """;
}
