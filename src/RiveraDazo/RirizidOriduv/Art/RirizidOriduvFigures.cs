using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The player and the guards of the stealth game: one body with limp bones, in several clothes, and how it moves.</summary>
public sealed class RirizidOriduvFigures : Generator
{
    const string Folder = "riveradazo/ririzidoriduv/", Common = Folder + "art/common/", Space = "RirizidOriduv.", Bone = "mixamorig:";

    /// <summary>Figures are a good deal bigger than those of the art kit.</summary>
    const float Size = 1.5f;

    /// <summary>Half a guard's way. He turns every four seconds, and has to be there by then.</summary>
    const float Round = 3.2f;

    /// <summary>He goes to the farther end first; so that is the one before him.</summary>
    const float Ahead = 0.1f;

    /// <param name="hair">Colours, as all that follow.</param>
    sealed record Look(string hair, string shirt, string trousers, string sleeves);

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new(Common + "character.prefab", Character());
        const string signs = "mCneOfSight: $cone.RirizidOriduv.ConeOfSight, mAk47: $gun, mQuestionMark: $question, mWarnMark: $warn", gun = signs + ", mAtk: 34";
        Look plain = new("ink", "red", "slate", "red-dark");
        yield return new(Common + "enemy.prefab", Guard("Enemy", "EnemyCtrl", gun + ", coinCount: 3", plain, Round));
        yield return new(Common + "enemyshort.prefab", Guard("EnemyShort", "EnemyCtrl", gun + ", coinCount: 3", plain, 2.5f));
        yield return new(Common + "enemysniper.prefab", Guard("EnemySniper", "EnemySniper", gun + ", coinCount: 4", new("ink", "violet", "purple-dark", "violet"), 2.5f, sight: 9, angle: 36));
        yield return new(Common + "enemyvisor.prefab", Guard("EnemyVisor", "EnemyVisor", gun + ", coinCount: 5, mHp: 19", new("yellow", "orange", "brown", "orange-dark"), Round, hits: 2));
        yield return new(Common + "enemywithshield.prefab", Guard("EnemyWithShield", "EnemyWithShield", gun + ", coinCount: 5, mShield: $shield", new("slate", "teal-dark", "ink", "teal"), Round, shield: true));
        // Who runs after him is seen again and again: his shots leave time to get out of the light. He walks only to flee.
        yield return new(Common + "enemyboss.prefab", Guard("EnemyBoss", "EnemyBoss", signs + ", mAtk: 15, coinCount: 12, mHp: 29", new("pink-dark", "ink", "red-dark", "ink"), 0, sight: 7, angle: 70, size: 1.3f, arrow: true, hits: 3, speed: 9));
        foreach (GeneratedFile clip in Clips()) yield return clip;
    }

    static string Limb(string shape, string size, string at) => $"{{type: {shape}, {size}, center: {at}}}, {{type: Body, isKinematic: true, angularDrag: 1}}";
    static string Joint(string to, string axis) => $"{{type: RagdollJoint, connectedBody: ${to}.Body, axis: {axis}, swing: 50}}";
    static string Mesh(string part, params string[] hues) => $"{{type: MeshRenderer, mesh: art/figure/{part}.mesh, materials: [{string.Join(", ", hues.Select(h => "art/" + h + ".mat"))}]}}";

    /// <summary>A child, moved in as deep as it hangs.</summary>
    static string Below(int depth, string child) => string.Concat(child.ReplaceLineEndings("\n").Split('\n').Select(line => new string(' ', depth * 4 - 2) + line + "\n"));

    /// <summary>The body of a figure, from the hips on.</summary>
    static string Body(Look look, string layer, string inHand, string onChest)
    {
        const string skin = "orange-light";
        string Arm(string side, int way, string held) => Invariant($$"""
            - name: "{{Bone}}{{side}}Arm"
              layer: {{layer}}
              at: [{{way * 0.23f}}, 0.33, 0]
              turn: [0, 0, {{way * 18}}]
              components: [{{Mesh("arm", look.sleeves)}}, {{Limb("CapsuleCollider", "radius: 0.07, height: 0.46", "[0, -0.18, 0]")}}, {{Joint("chest", "[0, -1, 0]")}}]
              children:
                - name: forearm
                  at: [0, -0.2, 0]
                  components: [{{Mesh("forearm", skin)}}]
                  children: [{name: hand, at: [0, -0.18, 0], components: [{{Mesh("hand", skin)}}], children: [{{held}}]}]
            """);
        string Leg(string side, int way) => Invariant($$"""
            - name: "{{Bone}}{{side}}UpLeg"
              layer: {{layer}}
              at: [{{way * 0.11f}}, -0.04, 0]
              components: [{{Mesh("leg", look.trousers)}}, {{Limb("CapsuleCollider", "radius: 0.09, height: 0.6", "[0, -0.28, 0]")}}, {{Joint("hips", "[0, -1, 0]")}}]
              children:
                - name: shin
                  at: [0, -0.25, 0]
                  components: [{{Mesh("shin", look.trousers)}}]
                  children: [{name: foot, at: [0, -0.25, 0], components: [{{Mesh("foot", "ink")}}]}]
            """);
        return Below(1, $$"""
            - id: hips
              name: "{{Bone}}Hips"
              layer: {{layer}}
              at: [0, 0.62, 0]
              components: [{{Mesh("hips", look.trousers)}}, {{Limb("BoxCollider", "size: [0.4, 0.26, 0.28]", "[0, 0, 0]")}}]
              children:
            """) + Below(2, $$"""
            - id: chest
              name: "{{Bone}}Spine"
              layer: {{layer}}
              at: [0, 0.1, 0]
              components: [{{Mesh("chest", look.shirt)}}, {{Limb("BoxCollider", "size: [0.42, 0.42, 0.3]", "[0, 0.2, 0]")}}, {{Joint("hips", "[0, 1, 0]")}}]
              children:
            """) + Below(3, $$"""
            - name: "{{Bone}}Head"
              layer: {{layer}}
              at: [0, 0.38, 0]
              components: [{{Mesh("head", look.hair, skin, "white")}}, {{Limb("SphereCollider", "radius: 0.33", "[0, 0.33, 0]")}}, {{Joint("chest", "[0, 1, 0]")}}]
            """) + (onChest.Length > 0 ? Below(3, onChest) : "") + Below(3, Arm("Left", -1, "")) + Below(3, Arm("Right", 1, inHand)) + Below(2, Leg("Left", -1)) + Below(2, Leg("Right", 1));
    }

    /// <param name="drag">How soon a thrown one stands again.</param>
    /// <param name="radius">The slimmer, the less he catches on corners.</param>
    static string Head(string name, string tag, string layer, float size, float drag, float radius, string components) => Invariant($$"""
        name: {{name}}
        tag: {{tag}}
        layer: {{layer}}
        scale: [{{size}}, {{size}}, {{size}}]
        components:
          - {type: Body, drag: {{drag}}, freeze: [RotationX, RotationY, RotationZ]}
          - {type: CapsuleCollider, friction: 0, radius: {{radius}}, height: 1.75, center: [0, 0.875, 0]}
        {{components}}
        children:

        """);

    /// <summary>A sign above the head.</summary>
    static string Sign(string id, string name, string sprite, float y, float scale) =>
        Invariant($"  - {{id: {id}, name: {name}, at: [0, {y}, 0], scale: [{scale}, {scale}, {scale}], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png${sprite}, sortingOrder: 20}}, {{type: {Space}FaceToCamera}}]}}\n");

    static string Hearts(int count)
    {
        IEnumerable<int> all = Enumerable.Range(0, count);
        return $"  - name: hits\n    at: [0, 2.6, 0]\n    components: [{{type: {Space}HitsLeft, hearts: [{string.Join(", ", all.Select(i => $"$heart{i}.SpriteRenderer"))}]}}]\n    children:\n"
            + string.Concat(all.Select(i => Invariant($"      - {{id: heart{i}, name: heart, at: [{(i - (count - 1) / 2f) * 0.4f:0.##}, 0, 0], scale: [0.36, 0.36, 0.36], components: [{{type: SpriteRenderer, sprite: art/kit.png$heart, sortingOrder: 22}}]}}\n")));
    }

    static string Character()
    {
        const string knife = "{name: knife, at: [0, -0.05, 0.1], turn: [80, 0, 0], scale: [0.07, 0.42, 0.03], components: [{type: MeshRenderer, mesh: art/shapes/cone.mesh, materials: [art/white.mat]}]}";
        return Head("Character", "Player", "L13", Size, 0, 0.28f, $$"""
                  - {type: Animator, plan: {{Folder}}hero.animator}
                  - {type: {{Space}}PlayerCtrl}
                """) + Body(new Look("brown", "sky", "blue-dark", "white"), "L13", knife, "") + $$"""
              - {name: Target, at: [0, 0.9, 0]}
              - name: Blood
                at: [0, 1, 0]
                components: [{type: ParticleSystem, playOnStart: false, loop: false, rate: 0, bursts: [{count: 16}], lifetime: [0.3, 0.6], speed: [2, 5], size: [0.2, 0.4], gravity: 1, startColor: "#ffcd56", sprite: art/kit.png$star, shape: Sphere, radius: 0.2}]
              - name: HpBar
                at: [0, 2, 0]
                components: [{type: {{Space}}HpBar, background: $back, bar: $bar}]
                children:
                  - name: level
                    components: [{type: {{Space}}FlatToCamera}]
                    children:
                      - {id: back, name: back, scale: [3.3, 0.44, 1], components: [{type: SpriteRenderer, sprite: {{Folder}}sprites.png$bar, drawing: Sliced, size: [0.5, 0.5], color: "#1d2440", sortingOrder: 20}]}
                      # It shrinks towards its left end.
                      - id: bar
                        name: bar
                        at: [-0.775, 0, 0]
                        scale: [3.1, 0.3, 1]
                        children: [{name: fill, at: [0.25, 0, 0], components: [{type: SpriteRenderer, sprite: {{Folder}}sprites.png$bar, drawing: Sliced, size: [0.5, 0.5], color: "#44c166", sortingOrder: 21}]}]
              - name: CoinAdd
                at: [0, 2.5, 0]
                components: [{type: {{Space}}CoinAdd, mIcon: $icon, mText: $text}]
                children:
                  - {id: icon, name: icon, at: [-0.3, 0, 0], scale: [0.35, 0.35, 0.35], components: [{type: SpriteRenderer, sprite: art/kit.png$coin, sortingOrder: 22}]}
                  - {id: text, name: text, at: [0.2, 0, 0], components: [{type: TextMesh, anchor: MiddleLeft, characterSize: 0.008, fontSize: 48, color: "#ffcd56"}]}

            """;
    }

    /// <summary>On the ground, as far as a knife reaches. It goes with the sight when he falls.</summary>
    static string OpenBack(float sight)
    {
        float scale = 2 / sight;
        return Invariant($"{{name: back, at: [0, {0.27f / sight}, 0], turn: [90, 0, 0], scale: [{scale}, {scale}, {scale}], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png$back, color: \"#7dff9a\"}}]}}");
    }

    static string Guard(string name, string component, string fields, Look look, float round, float sight = 6.6f, float angle = 60, float size = 1, bool shield = false, bool arrow = false, int hits = 1, float speed = 4)
    {
        size *= Size;
        const string gun = $$"""
            - id: gun
              name: gun
              at: [0.06, 0.12, 0.3]
              components: [{type: MeshRenderer, mesh: art/gun.mesh, materials: [art/slate.mat, art/white.mat]}, {type: Animator, plan: {{Folder}}gun.animator}]
              children:
                - {name: Laser, active: false, at: [0, 0.13, 0.5], turn: [90, 0, 0], components: [{type: MeshRenderer, mesh: {{Folder}}beam.mesh, materials: [{{Folder}}beam.mat]}]}
                - {name: AimTransform, at: [0, 0.13, 0.6]}
                - {name: GunEffect, at: [0, 0.13, 0.55], components: [{type: ParticleSystem, playOnStart: false, loop: false, rate: 0, bursts: [{count: 7}], lifetime: [0.08, 0.18], speed: [1, 3], size: [0.15, 0.35], startColor: "#ffcd56", sprite: art/kit.png$star, angle: 20, radius: 0.05}]}
            """;
        string guard = Head(name, "Enemy", "L14", size, arrow ? 2.2f : 5, 0.36f, Invariant($$"""
              - {type: Animator, plan: {{Folder}}guard.animator}
              - {type: NavigationAgent, speed: {{speed}}, angularSpeed: 400}
              - {type: {{Space}}{{component}}, {{fields}}}
            """)) + Body(look, "L14", "", gun) + Invariant($$"""
              - id: cone
                name: Cone
                at: [0, {{-0.2f / size}}, 0]
                turn: [0, -90, 0]
                scale: [{{sight / size}}, {{sight / size}}, {{sight / size}}]
                components: [{type: MeshRenderer, mesh: {{Folder}}fan.mesh, materials: [{{Folder}}sight.mat]}, {type: {{Space}}ConeOfSight, CloneMat: {{Folder}}sight.mat, SightAngle: {{angle}}, MaxDistance: {{sight}}, found: $found}]
                children: [{{(shield ? OpenBack(sight) : "")}}]
              - name: PatrolEnemy
                children:
                  - {name: "1", at: [0, 0, {{(round + Ahead) / size}}]}
                  - {name: "2", at: [0, 0, {{-round / size}}]}

            """);
        float above = hits > 1 ? 3.15f : 2.6f;
        guard += Sign("question", "Question", "question", above, 0.7f) + Sign("warn", "Warn", "warn", above, 0.7f) + Sign("found", "Found", "found", above + 0.7f, 0.8f);
        if (hits > 1) guard += Hearts(hits);
        if (shield) guard += $"  - {{id: shield, name: shield, at: [0, 0.75, 0.52], scale: [0.75, 0.95, 0.08], components: [{{type: MeshRenderer, mesh: art/shapes/roundedbox.mesh, materials: [art/sky.mat]}}]}}\n";
        if (arrow) guard += Sign("arrow", "EnemyArrow", "crown", 1.95f, 0.8f);
        return guard;
    }

    const string Hips = Bone + "Hips", Chest = Hips + "/" + Bone + "Spine", LeftArm = Chest + "/" + Bone + "LeftArm", RightArm = Chest + "/" + Bone + "RightArm",
        LeftLeg = Hips + "/" + Bone + "LeftUpLeg", RightLeg = Hips + "/" + Bone + "RightUpLeg";

    /// <summary>A clip from keys like "0 -45, 0.2 40".</summary>
    static GeneratedFile Clip(string name, float length, bool loop, string events, params (string bone, string field, string keys)[] tracks)
    {
        var text = new StringBuilder(Invariant($"length: {length}\nloop: {(loop ? "true" : "false")}\n"));
        if (events.Length > 0) text.Append("events: [" + events + "]\n");
        text.Append("tracks:\n");
        foreach ((string bone, string field, string keys) in tracks)
            text.Append($"  - {{path: \"{bone}\", field: {field}, keys: [{string.Join(", ", keys.Split(", ").Select(k => "[" + k.Replace(" ", ", ") + "]"))}]}}\n");
        return new GeneratedFile(Folder + name + ".anim", text.ToString());
    }

    /// <summary>Every clip sets every limb, so that none keeps the pose of the one before.</summary>
    static (string, string, string)[] Pose(string leftArm, string rightArm, string leftLeg, string rightLeg, string chest = "0 0", string hips = "0 0.62", string turn = "0 0") =>
        [(LeftArm, "turn.x", leftArm), (RightArm, "turn.x", rightArm), (LeftLeg, "turn.x", leftLeg), (RightLeg, "turn.x", rightLeg), (Chest, "turn.x", chest), (Hips, "at.y", hips), (Chest, "turn.y", turn)];

    static IEnumerable<GeneratedFile> Clips()
    {
        yield return Clip("idle", 2, true, "", Pose("0 0, 1 6, 2 0", "0 0, 1 -6, 2 0", "0 0", "0 0", "0 0, 1 3, 2 0", "0 0.62, 1 0.605, 2 0.62"));
        yield return Clip("run", 0.5f, true, "{at: 0.1, call: StepsSound}, {at: 0.35, call: StepsSound}",
            Pose("0 50, 0.25 -55, 0.5 50", "0 -55, 0.25 50, 0.5 -55", "0 -48, 0.25 42, 0.5 -48", "0 42, 0.25 -48, 0.5 42", "0 14", "0 0.62, 0.125 0.68, 0.25 0.62, 0.375 0.68, 0.5 0.62"));
        yield return Clip("attack", 0.45f, false, "{at: 0.16, call: atkEvent}",
            Pose("0 20, 0.16 45, 0.45 0", "0 40, 0.1 60, 0.18 -115, 0.3 -100, 0.45 0", "0 -25, 0.18 -40, 0.45 0", "0 20, 0.18 35, 0.45 0", "0 0, 0.18 20, 0.45 0", turn: "0 25, 0.1 35, 0.18 -30, 0.45 0"));
        const string ready = "0 -62";
        yield return Clip("stand", 2, true, "", Pose(ready, ready, "0 0", "0 0", "0 0, 1 3, 2 0"));
        yield return Clip("walk", 0.8f, true, "", Pose(ready, ready, "0 -28, 0.4 26, 0.8 -28", "0 26, 0.4 -28, 0.8 26", "0 3", "0 0.62, 0.2 0.65, 0.4 0.62, 0.6 0.65, 0.8 0.62"));
        yield return Clip("turnround", 0.6f, true, "", Pose(ready, ready, "0 -12, 0.3 0, 0.6 -12", "0 0, 0.3 -12, 0.6 0"));
        yield return Clip("aiming", 0.2f, false, "", Pose("0 -62, 0.2 -80", "0 -62, 0.2 -80", "0 -10", "0 10", "0 6"));
        yield return Clip("shoot", 0.3f, false, "", Pose("0 -80, 0.06 -96, 0.3 -80", "0 -80, 0.06 -96, 0.3 -80", "0 -10", "0 10", "0 6, 0.06 -5, 0.3 6"));
        yield return Clip("dodge", 0.8f, false, "", Pose("0 -62, 0.15 -130, 0.8 -62", "0 -62, 0.15 -130, 0.8 -62", "0 0, 0.15 -35, 0.8 0", "0 0, 0.15 20, 0.8 0", "0 0, 0.15 -28, 0.8 0"));
        yield return new(Folder + "hero.animator", Plan(("Idle", "idle"), ("Run", "run"), ("Attack", "attack")));
        yield return new(Folder + "guard.animator", Plan(("Stand", "stand"), ("Walk", "walk"), ("Aiming", "aiming"), ("Shoot", "shoot"), ("Rotate R", "turnround"), ("Rotate L", "turnround"), ("Dodging Back", "dodge")));
    }

    static string Plan(params (string state, string clip)[] states) =>
        "layers:\n  - name: Base\n    states:\n" + string.Concat(states.Select(s => $"      - {{name: {s.state}, clip: {Folder}{s.clip}.anim}}\n"));
}
