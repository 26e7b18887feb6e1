using Ostrel.Battle;

/// <summary>Plays the effects of one hit; may start the scene of an ultimate skill and move the caster too.</summary>
public partial class ParticleAttackBehaviour : TimelineBehaviour
{
    public enum m_state { forward, back }

    /// <summary>The effect that each target gets.</summary>
    public GameObject prefab;

    /// <summary>Kept for authors' tools.</summary>
    public string particleSystemAbName = "";

    /// <summary>The scene of an ultimate skill.</summary>
    public GameObject outsideSkillPrefab;

    /// <summary>The same by its bundle; wins.</summary>
    public string outsideSkillPrefabAbName = "";
    public float AlphaOffset;

    /// <summary>One more such scene, which takes the place of the first.</summary>
    public GameObject outsideSkillPrefabFromAutoCreate;

    /// <summary>Rolls the flying parts of each n-th effect, n being <see cref="needReverseMultiple"/>.</summary>
    public bool IsFlyEffectNeedReverse;
    public int needReverseMultiple = 2;
    public SkillHitType skillType;

    /// <summary>For a chain: the leap that is shown, from 1.</summary>
    public int hitIndexRound;

    [NotStored] public Transform parent;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest, rootSources;
    [NotStored] public BattleOutsideSkillManager manager;
    [NotStored] public List<ParticleSystemDriver> drivers = new();

    /// <summary>Scenes of ultimate skills show only for casters at <see cref="listCanPlayPos"/>.</summary>
    public static bool isOpenPosCheck;
    public static List<int> listCanPlayPos = [-1, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

    public static void ClearListCanPlayPos() => listCanPlayPos.Clear();
    public static void AddCanPlayPos(int position) => listCanPlayPos.Add(position);

    bool hasTargets => dest is { Count: > 0 };

    public override void OnGraphStart(Playable playable)
    {
        int count = hasTargets ? dest.Count : source != null || parent != null ? 1 : 0;
        for (int i = 0; i < count; i++)
        {
            var driver = new ParticleSystemDriver(prefab);
            if (!hasTargets && source == null) driver.Attach(parent, Vector3.zero);
            driver.PrepareParticleSystem((float)playable.duration);
            drivers.Add(driver);
        }
    }

    public override void OnPlay(Playable playable)
    {
        BattleActorNode target = PlayEffects();
        if (source == null) return;
        if (manager != null && (!isOpenPosCheck || listCanPlayPos.Contains(source.Position))) PlayScenes();
        if (isOpenMove) BeginMove(target);
    }

    /// <returns>What the caster moves to.</returns>
    BattleActorNode PlayEffects()
    {
        BattleActorNode target = null;
        for (int i = 0; i < drivers.Count; i++)
        {
            ParticleSystemDriver driver = drivers[i];
            if (IsFlyEffectNeedReverse && driver.config_new != null) driver.config_new.flyEffectNeedReverse = needReverseMultiple != 0 && (i + 1) % needReverseMultiple == 0;
            (BattleActorNode from, BattleActorNode to) = (source, hasTargets ? dest[i] : source);
            if (hasTargets && skillType == SkillHitType.LightChainSkill && hitIndexRound > 0 && hitIndexRound < rootSources?.Count)
            {
                (from, to) = (rootSources[hitIndexRound - 1], rootSources[hitIndexRound]);
                target = to;
            }
            else if (hasTargets) target = dest[0];
            if (from != null) driver.Attach(from, to, i);
            driver.Play();
        }
        return target;
    }

    void PlayScenes()
    {
        bool byName = !string.IsNullOrEmpty(outsideSkillPrefabAbName);
        if (byName || outsideSkillPrefab != null)
        {
            manager.pretemp = AlphaOffset;
            if (byName) manager.TryLoadSkill(outsideSkillPrefabAbName, _ => BeginScene(true));
            else
            {
                HandNodesTo(outsideSkillPrefab);
                manager.TryLoadSkill(outsideSkillPrefab, _ => BeginScene(true));
            }
        }
        if (outsideSkillPrefabFromAutoCreate == null) return;
        manager.pretemp = AlphaOffset;
        OutSideEffectControl control = HandNodesTo(outsideSkillPrefabFromAutoCreate);
        manager.TryLoadSkill(outsideSkillPrefabFromAutoCreate, _ => BeginScene(control == null ? null : control.lightPrefab == null));
    }

    /// <summary>Written on the template, from where each instance takes them.</summary>
    OutSideEffectControl HandNodesTo(GameObject scene)
    {
        OutSideEffectControl control = scene.GetComponent<OutSideEffectControl>();
        if (control != null) (control.source, control.dest) = (source, dest);
        return control;
    }

    /// <param name="lit">Whether the battle's lights for ultimate skills go on; null leaves them.</param>
    void BeginScene(bool? lit)
    {
        manager.BegainPlay();
        if (BattlePlayer.Instance == null || !BattlePlayer.Instance.lightController.Exists(out LightController lights)) return;
        if (lit == true) lights.SwitchLight(0);
        else if (lit == false) lights.TurnOffLight(0);
    }

    public override void OnFrame(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Simulate((float)playable.time, (float)playable.duration);
        if (isOpenMove) Move((float)playable.time, (float)playable.duration);
    }

    public override void OnPause(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Clear();
    }

    public override void OnGraphStop(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Destroy();
        drivers.Clear();
    }
}
