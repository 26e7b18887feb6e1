/*
 * Builds a prefab for each foe in the list, then the clips and the one animator plan that they
 * share. Template turns a Foe into text: a Body with hat and held things, and around it the
 * AIEnemy component, the cone of vision, the bar, the muzzle points and the trigger box. These
 * refer to one another by ids such as $turn and $cone, so an id and its references must change
 * together. The states named in Moves must be among those that Clips puts into the plan.
 */
using static System.FormattableString;

namespace Art;

/// <summary>The templates of all who walk on the boards, by the numbers of their kinds, and how they move. Hats tell them apart from above.</summary>
sealed class AssassinFoes : BodyClips
{
    const string Space = "DovoriDozezoriEnter.", Own = Folder + "enemies/";

    /// <summary>One kind.</summary>
    /// <param name="Id">Its name among the kinds; the place in the list is its number.</param>
    /// <param name="Hat">A mesh.</param>
    /// <param name="Size">A boss is larger.</param>
    /// <param name="Moves">The states that the game asks for, where they are not the usual ones.</param>
    sealed record Foe(string Id, string Hat, string Coat, string Legs, string Right = "", string Left = "", float Size = 0.64f, string Moves = "")
    {
        /// <summary>
        /// Told by size alone, not by name: aiEnemy3 at 0.72 and aiEnemy7 at 0.9 count as well. It
        /// widens the trigger box from 0.6 to 0.8 and gives the bar something to show, so raising a
        /// Size past 0.7 changes more than the looks.
        /// </summary>
        public bool isBoss => Size > 0.7f;
        /// <summary>
        /// The bomb is not put into the hand of the body. Template hangs it beside the model with
        /// an id of its own and gives it to AIEnemy as grenade.
        /// </summary>
        public bool throws => Left == "bomb";
    }

    /// <summary>
    /// Settings for fields of AIEnemy, which Template appends as they stand. Several in one Moves
    /// need a comma between them, but none at the start or the end.
    /// </summary>
    const string Shoots = "atkAnimName: AiAttack_Gun1", Stands = "walkAnimName: Idle";

    /// <summary>By number; null for things that break, which stand elsewhere.</summary>
    static readonly Foe[] foes =
    [
        new("aiEnemy0", "helmet", "orange", "slate", "rifle", Moves: Shoots),
        new("aiEnemy1", "helmet", "yellow-dark", "slate", "rifle", Moves: Shoots),
        new("aiEnemy2", "helmet", "brown", "slate", "rifle", Moves: Shoots),
        new("aiEnemy3", "scarf", "purple", "violet-dark", Left: "bomb", Size: 0.72f),
        new("boss1", "horns", "teal", "teal-dark", "tube", Size: 0.95f, Moves: "atkAnimName: StartAiAttack"),
        new("aiEnemy4", "helmet", "lime-dark", "slate", "rifle", Moves: Shoots),
        new("aiEnemy5", "helmet", "sky-dark", "slate", "rifle", Moves: Shoots),
        new("aiEnemy6", "helmet", "pink-dark", "slate", "rifle", Moves: Shoots),
        new("aiEnemy7", "helmet", "violet", "violet-dark", "rifle", "rifle", 0.9f, "atkAnimName: AIEnemy7Atk, walkAnimName: AIEnemy7Walk"),
        new("boss2", "horns", "orange", "orange-dark", "rifle", "rifle", 0.95f, "atkAnimName: Boss02Atk"),
        null, null, null,
        new("aiEnemy13", "straw", "sky-dark", "blue-dark", "spear", Moves: Stands),
        new("aiEnemy14", "straw", "green", "green-dark", "lantern"),
        new("aiEnemy15", "cloth", "red", "slate", "katana"),
        new("aiEnemy16", "powder", "slate", "ink", Moves: Stands),
        new("boss17", "horns", "lime", "lime-dark", "katana", "bomb", 0.95f, "idleAnimName: AI17_Idle, walkAnimName: AI17_Walk, atkAnimName: AI17_ATK, atkAnimName2: AI17_ATK_Shooting"),
        new("boss18", "horns", "sky", "blue-dark", "katana", "katana", 0.95f),
    ];

    /// <summary>
    /// One key each, with the value 0: this pair does not move during the clip.
    /// </summary>
    static readonly (string, string) still = ("0 0", "0 0");

    /// <summary>
    /// The nulls are left out here, so numbers 10 to 12 give no file; in the list they keep
    /// aiEnemy13 at place 13.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() => foes.Where(f => f is not null).Select(Template).Concat(Clips());

    /// <summary>
    /// The place goes in unchanged, so it must be empty or end with a comma and a space; otherwise
    /// it would run into the components key. The mesh name serves as the name of the child too.
    /// </summary>
    static string Thing(string mesh, string place = "", string material = "art/white.mat") => $"{{name: {mesh}, {place}components: [{{type: MeshRenderer, mesh: {Own}{mesh}.mesh, materials: [{material}]}}]}}";

    /// <summary>
    /// Works in three steps: the body, the fields of AIEnemy, then the text that takes in both. In
    /// that text single braces are literal and double ones are filled in. Size scales the model
    /// and, times 1.6, its shadow: 0.64 gives 1.024. The file is named by the Id in lower case, not
    /// by the number.
    /// </summary>
    static GeneratedFile Template(Foe foe)
    {
        string held = "at: [0, -0.08, 0.05], ";
        // An empty Right or Left leaves that hand empty. The powder hat brings the fuse along as a
        // second child, hence the comma between them.
        var body = new Body(foe.Coat, foe.Coat, foe.Legs, "orange-light")
        {
            OnHead = Thing(foe.Hat) + (foe.Hat == "powder" ? ", " + Fuse() : ""),
            InRight = foe.Right == "" ? "" : Thing(foe.Right, held),
            InLeft = foe.Left is "" or "bomb" ? "" : Thing(foe.Left, held),
        };
        // Each $name must match an id in the text below, on a child that bears the component after
        // the dot. The bomb is there only for who throws, so grenade is set under the same
        // condition; without that it would point to nothing.
        string own = $"type: {Space}AIEnemy, aiEnemyItemInfo: {{aiEnemyId: {foe.Id}}}, aiAnim: $model.Animator, rotateObj: $turn.Transform, myEnemyVision: $cone.{Space}MyEnemyVision, enpcHealthBar: $bar.{Space}HealthBar, " +
            $"bulletPoint: $muzzle.Transform, bulletPoint2: $hand.Transform, bulletEndPoint: $aim.Transform, icePoint: $turn.Transform, boss01Fire: $fire.ParticleSystem, atkFire2: $fire2.ParticleSystem" +
            (foe.throws ? ", grenade: $bomb" : "") + (foe.Moves == "" ? "" : ", " + foe.Moves);
        // Both start inactive and with playOnStart off, so nothing flashes until the game switches
        // one on and plays it. They differ only in id and side: 0.2 for fire and -0.2 for fire2.
        string fire(string id, float x) => Invariant($"{{id: {id}, name: {id}, active: false, at: [{x}, 0, 0.75], components: [{{type: ParticleSystem, playOnStart: false, loop: false, rate: 0, bursts: [{{count: 9}}], lifetime: [0.1, 0.2], speed: [1, 3], size: [0.2, 0.4], colors: [\"#ffe27a\", \"#ff9a3c\"], sprite: art/kit.png$glow}}]}}");
        // All hang half a metre above the ground, where the game moves them; bodies reach down to where others look.
        return Text($"enemies/{foe.Id.ToLowerInvariant()}.prefab", Invariant($$"""
            name: {{foe.Id}}
            components: [{{{own}}}]
            children:
              - {from: {{Folder}}run/shadow.prefab, at: [0, -0.48, 0], scale: [{{foe.Size * 1.6f}}, {{foe.Size * 1.6f}}, 1]}
              - id: turn
                name: turn
                children:
                  - {id: model, name: model, at: [0, -0.5, 0], scale: [{{foe.Size}}, {{foe.Size}}, {{foe.Size}}], components: [{type: Animator, plan: {{Own}}foe.animator}, {type: {{Space}}AIFrameEvent, aiEnemy: $root.{{Space}}AIEnemy}], children: [{{body}}]}
                  - {id: muzzle, name: muzzle, at: [0.2, 0, 0.6]}
                  - {id: hand, name: hand, at: [-0.2, 0.2, 0.4]}
                  - {id: aim, name: aim, at: [0.2, 0, 3]}
                  - {id: eye, name: eye, at: [0, -0.44, 0]}
                  - {{fire("fire", 0.2f)}}
                  - {{fire("fire2", -0.2f)}}
            {{(foe.throws ? "      - " + Thing("bomb", "id: bomb, at: [-0.3, 0.05, 0.3], ") : "")}}
              - {name: body, tag: AIEnemy, layer: L14, at: [0, -0.5, 0], components: [{type: BoxCollider, size: [{{(foe.isBoss ? 0.8f : 0.6f)}}, 1.2, {{(foe.isBoss ? 0.8f : 0.6f)}}], center: [0, 0.5, 0], isTrigger: true}]}
              - {id: cone, name: cone, active: false, components: [{type: MeshRenderer, materials: [{{Own}}cone.mat]}, {type: {{Space}}MyEnemyVision, aiEnemy: $root.{{Space}}AIEnemy, target: $eye.Transform, obstacle_mask: [Default], precision: 22}]}
              - {id: bar, name: bar, components: [{type: {{Space}}HealthBar{{(foe.isBoss ? ", fill: $fill.Transform" : "")}}}]{{(foe.isBoss ? ", children: [" + Bar() + "]" : "")}}}

            """));
    }

    /// <summary>Blinks between ink and the colour of danger.</summary>
    static string Fuse() =>
        $"{{id: fuse, name: fuse, components: [{{type: MeshRenderer, mesh: {Own}powderlit.mesh, materials: [art/red.mat]}}, {{type: {Space}ChangeColor, changeTime: 20, mesh: $fuse.MeshRenderer, MaterialList: [art/red.mat, art/yellow.mat]}}]}}";

    /// <summary>Only who takes several blows shows how many are left.</summary>
    static string Bar() =>
        "{name: frame, at: [0, 1.1, 0.5], turn: [67, 0, 0], scale: [1.12, 0.2, 1], components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [art/ink.mat]}]}, " +
        "{id: fill, name: fill, at: [-0.5, 1.12, 0.49], turn: [67, 0, 0], children: [{name: strength, at: [0.5, 0, 0], scale: [1, 0.11, 1], components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [art/pink.mat]}]}]}";

    /// <summary>
    /// The strings hold pairs of time and value: "0 28, 0.35 -24, 0.7 28" starts at 28, reaches -24
    /// halfway and is back at 0.7, the length of the clip. Looping clips end as they began, or a
    /// full turn further, so that the seam does not show. A call has a time of its own and does not
    /// follow when the keys are moved.
    /// </summary>
    static IEnumerable<GeneratedFile> Clips()
    {
        // Texts with a single key hold one value for the whole clip. The two sides of steps run
        // against each other: at 0.35 one is at 30 while the other is at -32.
        const string down = "0 -12", ready = "0 -40";
        (string, string) steps = ("0 -32, 0.35 30, 0.7 -32", "0 30, 0.35 -32, 0.7 30"), stand = ("0 -10", "0 12");
        yield return Clip("enemies/stand", 1.8f, true, ("0 4, 0.9 9, 1.8 4", "0 -32, 0.9 -28, 1.8 -32"), still, "0 2, 0.9 5, 1.8 2", height: "0 0.62, 0.9 0.608, 1.8 0.62");
        // The body is highest at 0.175 and 0.525, midway between the ends of the strides, so it
        // rises once for each step.
        yield return Clip("enemies/walk", 0.7f, true, ("0 28, 0.35 -24, 0.7 28", "0 -42, 0.35 -30, 0.7 -42"), steps, "0 6", height: "0 0.6, 0.175 0.65, 0.35 0.6, 0.525 0.65, 0.7 0.6");
        yield return Clip("enemies/run", 0.4f, true, (ready, ready), ("0 -50, 0.2 46, 0.4 -50", "0 46, 0.2 -50, 0.4 46"), "0 30", height: "0 0.56, 0.1 0.64, 0.2 0.56, 0.3 0.64, 0.4 0.56");
        // The thrust is at its furthest at 0.1, exactly when PlayerHit is called; move both
        // together. AttackBack comes just before the end at 0.6.
        yield return Clip("enemies/stab", 0.6f, false, (down, "0 30, 0.1 -80, 0.3 -76, 0.6 -30"), stand, "0 -10, 0.1 34, 0.3 30, 0.6 4", "0 40, 0.1 -40, 0.3 -36, 0.6 0", calls: "{at: 0.1, call: PlayerHit}, {at: 0.58, call: AttackBack}");
        // The first shot warns; the second one hurts.
        yield return Clip("enemies/shoot", 0.9f, false, ("0 -70", "0 -82, 0.1 -100, 0.3 -82, 0.4 -100, 0.6 -82"), stand, "0 4, 0.1 -4, 0.3 4, 0.4 -4, 0.6 4",
            calls: "{at: 0.08, call: StartCreatBullet}, {at: 0.08, call: AiAttack_Gun1}, {at: 0.38, call: CreatBullet}, {at: 0.38, call: AiAttack_Gun1}, {at: 0.88, call: AttackBack}");
        yield return Toss("toss", "{at: 0.3, call: CreatGrenade}, {at: 0.78, call: ShowGrenade}");
        // The same throw as toss, but with other calls, and AttackBack among them.
        yield return Toss("tossahead", "{at: 0.3, call: CreatGrenade2}, {at: 0.76, call: ShowGrenade2}, {at: 0.78, call: AttackBack}");
        // Serves two states, StartAiAttack and AI17_ATK_Shooting, so new times here reach both
        // boss1 and boss17.
        yield return Clip("enemies/volley", 1.2f, false, ("0 -60", "0 -60, 0.3 -110, 0.5 -120, 0.9 -60"), stand, "0 10, 0.3 -14, 0.5 -16, 0.9 4", calls: "{at: 0.4, call: CreatBoss1Bullet}, {at: 1.1, call: PlayTweener}");
        // Both arms are up at -170 until 0.2 and down at -40 by 0.3, the moment of
        // Boss1AttackFront.
        yield return Clip("enemies/slam", 0.7f, false, ("0 -160, 0.2 -170, 0.3 -40, 0.7 -10", "0 -160, 0.2 -170, 0.3 -40, 0.7 -10"), stand, "0 -16, 0.2 -20, 0.3 40, 0.7 4", calls: "{at: 0.3, call: Boss1AttackFront}, {at: 0.68, call: AttackBack}");
        // The arms kick one after the other, at 0.15 and 0.35, with an Atk for each kick. In the
        // next clip both kick at 0.15 with a single Atk.
        yield return Clip("enemies/salvo", 0.8f, false, ("0 -82, 0.15 -100, 0.3 -82", "0 -82, 0.35 -100, 0.5 -82"), stand, "0 4", calls: "{at: 0.15, call: Atk}, {at: 0.35, call: Atk}, {at: 0.78, call: AttackBack}");
        yield return Clip("enemies/single", 0.8f, false, ("0 -82, 0.15 -100, 0.3 -82", "0 -82, 0.15 -100, 0.3 -82"), stand, "0 4", calls: "{at: 0.15, call: Atk}, {at: 0.78, call: AttackBack}");
        // Tumbles in a loop and calls nothing, so the clip itself gives no sign of an end.
        yield return Clip("enemies/hit", 0.6f, true, ("0 -150", "0 -130"), ("0 -40, 0.3 -10, 0.6 -40", "0 -10, 0.3 -40, 0.6 -10"), "0 -24", height: "0 0.8", fall: "0 -50", spin: "0 0, 0.6 360", spread: "0 70");
        // The body is down at 0.3 and lies still until Die is called at 0.58, inside the length of
        // 0.6.
        yield return Clip("enemies/down", 0.6f, false, ("0 -130", "0 -130"), ("0 -10", "0 8"), "0 0", height: "0 0.5, 0.3 0.14", fall: "0 -30, 0.3 -90", spread: "0 60", calls: "{at: 0.58, call: Die}");
        // On the left are the states, on the right the clips, and several states may share one:
        // stab serves both AiAttack and AI17_ATK. Every foe's Animator uses this plan, so a state
        // removed here is gone for all of them.
        yield return Plan("enemies/foe", "", ("Idle", "enemies/stand"), ("AiWalk", "enemies/walk"), ("AiAttack", "enemies/stab"), ("AIHit", "enemies/hit"), ("AIDie", "enemies/down"), ("Run", "enemies/run"),
            ("AiAttack_Gun1", "enemies/shoot"), ("AIGrenade", "enemies/toss"), ("AIGrenadeWalk", "enemies/walk"), ("AIGrenade2", "enemies/tossahead"), ("StartAiAttack", "enemies/volley"), ("Boss1AttackFront", "enemies/slam"),
            ("Boss02Atk", "enemies/salvo"), ("AIEnemy7Atk", "enemies/single"), ("AIEnemy7Walk", "enemies/walk"), ("AI17_Idle", "enemies/stand"), ("AI17_Walk", "enemies/walk"), ("AI17_ATK", "enemies/stab"), ("AI17_ATK_Shooting", "enemies/volley"));
    }

    /// <summary>
    /// The arm is drawn back to -170 at 0.2 and has swung to -60 by 0.32, so a call at 0.3 falls at
    /// the end of the swing. Only the name and the calls differ between the throws.
    /// </summary>
    static GeneratedFile Toss(string name, string calls) =>
        Clip("enemies/" + name, 0.8f, false, ("0 60, 0.2 -170, 0.32 -60, 0.8 -10", "0 -20"), ("0 -10", "0 12"), "0 -14, 0.2 -18, 0.32 26, 0.8 4", "0 -30, 0.32 30, 0.8 0", calls: calls);
}
