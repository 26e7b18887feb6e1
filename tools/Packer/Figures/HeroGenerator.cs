/*
 * Writes the files that put the actors into the game: shared materials and a show effect first,
 * then a folder of meshes, clips, animator and prefabs for each Hero. Make draws the figure once
 * in full and once simplified, and hands the full one to ClipText, Template and Skin, so bones and
 * clips agree. Animator writes the state machine as text and asks Carried how the runs move the
 * card. The files refer to each other by path and by $id, so a changed name or path must be
 * changed wherever it is written.
 */
namespace Packer.Figures;

/// <summary>The actors of the battle: art/heroes/NAME.prefab, with mesh, clips and animator in a folder beside it.</summary>
sealed class HeroGenerator : Generator
{
    /// <summary>
    /// An actor is generated by standing in this list. Names must differ, since folder and prefab
    /// are called after them and a second one would yield the same paths.
    /// </summary>
    internal static readonly Hero[] all = [new Knight(), new Archer(), new Witch(), new Bruiser(), new Healer(), new Fox(), new Golem()];

    /// <summary>
    /// An iterator: figures are drawn while the caller walks through the result, not when Make is
    /// called.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new("art/heroes/body.mat", "shader: Figure\n");
        // Code knows shadows by this word in the material's name, which is that of the file.
        yield return new("art/heroes/Shadow.mat", "shader: Flat Shadow\n");
        // Used by the show effect below and by the stand effects.
        yield return new("art/heroes/glimmer.mat", "shader: Effect\nvalues: {_DstBlend: 1}\n");
        yield return new("art/heroes/show.prefab", """
            name: show
            components:
              - {type: ParticleSystem, loop: false, rate: 0, duration: 1, bursts: [{time: 0, count: 16}], shape: Cone, angle: 50, radius: 0.5, lifetime: [0.6, 1], speed: [2, 4.5], gravity: 0.5, size: [0.18, 0.4], turn: [0, 360], spin: [-200, 200], sprite: art/kit.png$star, startColor: "#ffe27a", materials: [art/heroes/glimmer.mat], sizeOverLife: [[0, 0], [0.2, 1], [1, 0]]}
            turn: [-90, 0, 0]
            """);
        foreach (Hero hero in all)
        {
            string folder = "art/heroes/" + hero.Name + "/";
            // Kept for the whole round, because the mesh, the clips, both prefabs and their bone
            // lists have to come from the same skeleton.
            Figure figure = hero.Make();
            yield return new(folder + "body.mesh", figure.Mesh());
            // Drawn anew at half the detail. CardMeshSimplify gets it beside the full mesh while
            // the renderer keeps one bone list, so detail must not change which bones there are or
            // their order.
            yield return new(folder + "simple.mesh", hero.Make(0.5).Mesh());
            // The clip names must cover those that Animator refers to, such as idle, forward, back
            // and rise. Stance and motions both follow from the actor's Moves.
            foreach ((string name, string text) in ClipText.Write(figure, Motions.Stance(hero.Moves), Motions.Of(hero.Moves))) yield return new(folder + name + ".anim", text);
            yield return new(folder + hero.Name + ".animator", Animator(hero, folder));
            yield return new("art/heroes/" + hero.Name + ".prefab", Template(hero, figure, folder));
            // The figure alone, with neither card nor animator. Skin and Tree bring their own
            // indentation, so the lines above them must keep this depth.
            yield return new(folder + "figure.prefab", $"name: {hero.Name}\nchildren:\n  - id: body\n    name: body\n    components:\n{Skin(figure, folder)}\n{figure.Tree()}\n");
            // The same test stands in Template for standEffectPath; if the two differed, a card
            // could name an effect that was not written.
            if (hero.Glimmer.Length > 0)
                yield return new(folder + "stand.prefab", $$"""
                    name: stand
                    turn: [-90, 0, 0]
                    components:
                      - {type: ParticleSystem, rate: 7, lifetime: [1.2, 2.2], speed: [0.3, 0.9], size: [0.08, 0.2], shape: Cone, angle: 8, radius: 0.75, sprite: art/kit.png$glow, startColor: "{{hero.Glimmer}}", materials: [art/heroes/glimmer.mat], sizeOverLife: [[0, 0], [0.25, 1], [1, 0]]}
                    """);
        }
    }

    static string Template(Hero hero, Figure figure, string folder)
    {
        // For a Height of 1.75 these are y 1.9 and 0.875. The first serves as anchor and head
        // point for buffs, the second wherever the middle of the body is wanted.
        string top = Figure.Text([0, hero.Height + 0.15, 0]), middle = Figure.Text([0, hero.Height * 0.5, 0]);
        return $$"""
            name: {{hero.Name}}
            components:
              - {type: Animator, plan: {{folder}}{{hero.Name}}.animator}
              - {type: Ostrel.Battle.Card, isOffline: true}
              - type: Ostrel.Battle.CardConfig
                size: {{Figure.Text(hero.Size)}}
                AttackRangeFixed: {{Figure.Text(hero.Range)}}
                anchor: {{top}}
                center: {{middle}}
                shifaPoint: {{Figure.Text([0, hero.Height * 0.5, 0.4])}}
                shoujiPoint: {{middle}}
                buffHeadPoint: {{top}}
                buffCenterPoint: {{middle}}
                standEffectPath: {{(hero.Glimmer.Length > 0 ? folder + "stand.prefab" : "\"\"")}}
                cardShowEffectPath: art/heroes/show.prefab
                cardMeshSimplifys: [$body.Ostrel.Battle.CardMeshSimplify]
                frontPosition: {{Figure.Text([0, hero.Height * 0.5, hero.Range])}}
            children:
              - id: body
                name: body
                components:
                  - {type: Ostrel.Battle.CardMeshSimplify, originalMesh: {{folder}}body.mesh, simplifyMesh: {{folder}}simple.mesh}
            {{Skin(figure, folder)}}
            {{figure.Tree()}}
            """;
    }

    /// <summary>
    /// The six leading spaces are part of the result, since an inserted string is not indented by
    /// the raw string around it. The bones are listed in the order of figure.Bones, with a $ before
    /// each name to refer to the tree's ids.
    /// </summary>
    static string Skin(Figure figure, string folder) =>
        $"      - {{type: SkinnedMeshRenderer, mesh: {folder}body.mesh, materials: [art/heroes/body.mat, art/heroes/Shadow.mat], rootBone: $hips, bones: [{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}]}}";

    /// <summary>
    /// An ability runs to its target first when "CanMove" is set, and comes home after it. "Skill" chooses the blow. What hits
    /// the dead changes nothing: only "Revive" gets them up. "Move" and "Return" are for timelines, which carry the card themselves.
    /// </summary>
    static string Animator(Hero hero, string folder)
    {
        const string Hit = "{state: hit, when: [Hit], fade: 0.03}", Death = "{state: death, when: [Death], fade: 0.05}", Stone = "{state: stun, when: [Stone], fade: 0.15}";
        // From narrow to wide: an Ability with Skill at 2 meets the conditions of both the second
        // and the third entry, so the skill has to stand before the attack, which asks for less.
        const string Blow = "{state: special, when: [SpecialAbility], fade: 0.06}, {state: skill, when: [Ability, Skill > 0], fade: 0.06}, {state: attack, when: [Ability], fade: 0.06}";
        // The way back is listed first because the step to idle has no condition but the clip's
        // end and would fit a card that ran as well.
        const string Home = "{state: back, after: 1, when: [CanMove], fade: 0.05}, {state: idle, after: 1, fade: 0.12}";
        const string ComeHome = "behaviours: [{type: Ostrel.Battle.AnimMoveBehaviour}]";
        // Idle lists forward before the blows, as CanMove with Ability would meet theirs too. The
        // states move and return borrow the clips of forward and back but get no Carried
        // behaviour. Death leads nowhere but to rise, and show cannot be broken off by a hit or
        // death. "!Stone" is quoted because a bare ! starts a tag in YAML.
        return $$"""
            parameters: {Show: false, Stone: false, CanMove: false, IsHuman: false, Skill: 0, Ability: trigger, SpecialAbility: trigger, Move: trigger, Return: trigger, ShowTrigger: trigger, SkillStart: trigger, Hit: trigger, Death: trigger, Revive: trigger}
            layers:
              - name: Base
                states:
                  - {name: idle, clip: {{folder}}idle.anim, to: [{{Death}}, {{Stone}}, {{Hit}}, {state: forward, when: [CanMove, Ability], fade: 0.04}, {{Blow}}, {state: move, when: [Move], fade: 0.04}, {state: return, when: [Return], fade: 0.04}, {state: ready, when: [SkillStart], fade: 0.08}, {state: show, when: [ShowTrigger], fade: 0.12}]}
                  - {name: forward, clip: {{folder}}forward.anim, {{Carried(hero, "forward")}}, to: [{{Death}}, {state: attack, after: 1, when: [CanMove, Skill = 0], fade: 0.05}, {state: skill, after: 1, when: [CanMove], fade: 0.05}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: attack, clip: {{folder}}attack.anim, to: [{{Death}}, {{Home}}]}
                  - {name: skill, clip: {{folder}}skill.anim, to: [{{Death}}, {{Home}}]}
                  - {name: special, clip: {{folder}}special.anim, to: [{{Death}}, {{Home}}]}
                  - {name: back, clip: {{folder}}back.anim, {{Carried(hero, "back")}}, to: [{{Death}}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: move, clip: {{folder}}forward.anim, to: [{{Death}}, {{Blow}}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: return, clip: {{folder}}back.anim, to: [{{Death}}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: hit, clip: {{folder}}hit.anim, to: [{{Death}}, {{Hit}}, {{Stone}}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: stun, clip: {{folder}}stun.anim, to: [{{Death}}, {state: idle, when: ["!Stone"], fade: 0.2}]}
                  - {name: ready, clip: {{folder}}ready.anim, to: [{{Death}}, {{Hit}}, {state: forward, when: [CanMove, Ability], fade: 0.04}, {{Blow}}, {state: idle, after: 1, fade: 0.1}]}
                  - {name: show, clip: {{folder}}show.anim, {{ComeHome}}, to: [{state: idle, after: 1, when: ["!Show"], fade: 0.15}]}
                  - {name: death, clip: {{folder}}death.anim, to: [{state: rise, when: [Revive], fade: 0.05}]}
                  - {name: rise, clip: {{folder}}rise.anim, {{ComeHome}}, to: [{{Death}}, {state: idle, after: 1, fade: 0.1}]}
            """;
    }

    /// <summary>
    /// How a card gets to its target and back: it moves while the clip has its feet off the ground. The leap is in the clip, so
    /// that the shadow stays below. The curve is read backwards on the way home. The heavy stay as large as they are.
    /// </summary>
    static string Carried(Hero hero, string state)
    {
        // Forward stays at 0 until 0.2 of the way through and reaches 1 at 0.84; back waits until
        // 0.3. These times have to fit the leaps in the clips, or the card slides with its feet on
        // the ground.
        string way = $"[[0, 0, 0, 0], [{(state == "forward" ? "0.2" : "0.3")}, 0, 0, 0], [0.84, 1, 0, 0]]";
        // The two behaviours take the same curve under different keys, moveCurve and horMoveCurve,
        // so the type cannot be swapped alone.
        return hero.Moves == HeroMoves.Slam
            ? $$"""behaviours: [{type: ControlBattleBehaviour, moveState: {{state}}, moveCurve: {{way}}}]"""
            : $$"""behaviours: [{type: ControlBattleBehaviourNew, moveState: {{state}}, horMoveCurve: {{way}}}]""";
    }
}
