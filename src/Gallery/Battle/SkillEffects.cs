/*
 * Plays a fixed list of skill effects by the clock, then shows the lasting buffs together, and
 * starts over. Start builds camera, stage and actors; Update works out which slot the time falls
 * in and acts when that slot changes. Skill slots go through Play, which builds a timeline for the
 * shared director, while the last slot hands its effects to buffFx. Both are emptied at each
 * change, so nothing runs on into the next slot.
 */
using Ostrel.Base;
using Ostrel.Battle;

namespace Gallery;

/// <summary>The effects of skills one after the other, each from its caster to its targets, then those of lasting buffs.</summary>
public sealed class SkillEffects : Demo
{
    /// <summary>Seconds for each.</summary>
    public const float Each = 2.5f;

    static readonly (string effect, int caster, int[] targets)[] shown =
    [
        ("slash", 0, [7]), ("arrow", 1, [6, 8]), ("orb", 2, [7]), ("explosion", 2, [7]), ("heal", 4, [0, 4]), ("shield", 4, [0, 1]), ("lightning", 2, [6, 7, 8]), ("quake", 0, [7]),
    ];

    /// <summary>
    /// The names are joined to the buffs folder, so the one with "../" leads out of it, to
    /// art/effects/prefabs/characters_common.
    /// </summary>
    static readonly (string buff, int actor)[] buffs = [("burning", 6), ("rage", 0), ("dome", 1), ("embers", 2), ("poison", 8), ("rage", 7), ("../characters_common/skill_common_shifang", 4)];

    /// <summary>
    /// Indexed by position: 0 to 5 are the near side, 6 to 11 the far one. Positions without a hero
    /// stay null, so the two tables above may name filled positions only: 0, 1, 2, 4, 6, 7 and 8.
    /// </summary>
    readonly BattleActorNode[] nodes = new BattleActorNode[12];
    BattleActorManager stage;
    TimelineDirector director;
    BattleFxManager buffFx;
    /// <summary>
    /// No slot has the number -1, so the first Update starts slot 0.
    /// </summary>
    int turn = -1;

    public override void Start()
    {
        if (GameObjectPool.GetPrefabPool() is null) GameObjectPool.Initialize();
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Palette.Get("lime-light"), true, 6.4f);
        Rotation down = Rotation.Euler(38, 0, 0);
        camera.transform.SetPose(down * new Vector3(0, 0, -30) + new Vector3(0, 0.8f, 0), down);
        Copy(HeroStage.Load<GameObject>("art/maps/battle/background/moonlight.prefab")).transform.SetPose(down * new Vector3(0, 0.52f, 20), down);

        // As on every stage; the lamps of effects come on top.
        new GameObject("Sun").AddComponent<Light>().transform.eulerAngles = new Vector3(50, -30, 0);
        stage = new GameObject("Stage").AddComponent<BattleActorManager>();
        stage.center = stage.transform;
        buffFx = stage.gameObject.AddComponent<BattleFxManager>();
        director = stage.gameObject.AddComponent<TimelineDirector>();
        string[] heroes = ["bram", "fenn", "ilva", null, "mia", null, "kip", "toro", "fenn", null, null, null];
        for (int i = 0; i < nodes.Length; i++)
            if (heroes[i] is { } hero) nodes[i] = Stand(i, hero);
    }

    BattleActorNode Stand(int position, string hero)
    {
        var node = new GameObject("Place " + position).AddComponent<BattleActorNode>();
        float away = position % 6 < 3 ? 2.4f : 5;
        // The remainder by 3 gives the column, and the first three of each six stand in the front
        // row. Position 7 lands at x 0, z 2.4; position 4 at x 0, z -5.6, as the near side stands
        // 0.6 further off.
        node.transform.SetPose(new Vector3((position % 3 - 1) * 2.6f, 0, position < 6 ? -away - 0.6f : away), Rotation.Euler(0, position < 6 ? 0 : 180, 0));
        (node.manager, node.order, node.Position) = (stage, position, position);
        node.AttachActor(HeroStage.Make(hero, null), false, false);
        return node;
    }

    public override void Update()
    {
        // Eight effects and one slot for the buffs make nine, a round of 22.5 seconds. At 6
        // seconds 6 / 2.5 is cut to 2, the orb.
        int now = (int)(Clock.timeSinceSceneLoaded / Each) % (shown.Length + 1);
        if (now == turn) return;
        turn = now;
        director.Stop();
        buffFx.Clear();
        if (turn < shown.Length) Play(shown[turn].effect, nodes[shown[turn].caster], shown[turn].targets.Select(t => nodes[t]).ToList());
        else
            for (int i = 0; i < buffs.Length; i++) buffFx.AddBuffFx(nodes[buffs[i].actor], i, 1, HeroStage.Load<GameObject>("art/effects/prefabs/buffs/" + buffs[i].buff + ".prefab"));
    }

    /// <summary>
    /// Builds a new timeline for each effect, so no track or target is left over from the one
    /// before.
    /// </summary>
    void Play(string effect, BattleActorNode caster, List<BattleActorNode> targets)
    {
        var timeline = new Timeline();
        ParticleAttackTrack track = timeline.Add(new ParticleAttackTrack { source = caster, dest = targets });
        var clip = new ParticleAttackClip();
        clip.template.prefab = HeroStage.Load<GameObject>("art/effects/prefabs/skills/" + effect + ".prefab");
        // The clip gets 2.4 of the slot's 2.5 seconds and so is through before Update stops the
        // director.
        track.Add(clip, 0, Each - 0.1f);
        director.timeline = timeline;
        // The binding is keyed by the track, so it has to be the very one in the timeline just
        // assigned, and be set before Play.
        director.SetBinding(track, caster.transform);
        director.Play();
        caster.card.GetComponent<Animator>().SetTrigger("Ability");
    }
}
