namespace ZorarEve;

/// <summary>
/// Walks a bot to the base of some rival team, and after what it meets on its way. It never aims: its fighter turns to rivals by
/// itself and always sprays.
/// </summary>
public class AIController : Component
{
    /// <summary>Setting a destination means looking for a way, so not in every frame.</summary>
    const float ChooseEvery = 0.5f;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 360;

    /// <summary>Where it walks.</summary>
    public Transform target;
    [NotStored] public Animator ani;
    int _animSpeedHash;
    [NotStored] public CharacterFireController characterFireController;
    [NotStored] public NavigationAgent aiPath;
    public AIState _aiState;
    public float detectEnemyRange = 5, moveSpeed = 2;
    [NotStored] public Collider[] nearEnemys = new Collider[10];

    float chosenAgo = ChooseEvery;

    static GameManager manager => GameManager.Instance;

    public override void Awake()
    {
        aiPath = GetComponent<NavigationAgent>();
        // Smaller than its body, or nobody could ever bump into it.
        aiPath.radius = 0.1f;
        _animSpeedHash = Animator.Hash("Speed");
        ani = GetComponentInChildren<Animator>(true);
        characterFireController = GetComponent<CharacterFireController>();
    }

    public override void Start()
    {
        manager.OnGameOver += _ => Stand();
        manager.onGameTimeOver += Stand;
        characterFireController.onResurrection += () => ChangeState(AIState.FindTargetTeam);
        characterFireController.onDie += ComeBackLater;
        TeamManager.Instance.RegisterOnInit(() => ChangeState(AIState.FindTargetTeam));
    }

    void Stand()
    {
        aiPath.enabled = false;
        ani.SetFloat(_animSpeedHash, 0);
    }

    void ComeBackLater()
    {
        ChangeState(AIState.Die);
        // On the level, which goes on while the bot is hidden.
        GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().NewDelay(Chance.Range(20, 30), () =>
        {
            if (!manager.IsTutorialLevel && !characterFireController.teamController.bePreempted) characterFireController.Resurrection();
        });
    }

    public void ChangeState(AIState aiState)
    {
        if (_aiState == AIState.FindPlayer) return;
        _aiState = aiState;
        if (aiState == AIState.FindPlayer) target = manager.player.transform;
        else if (aiState == AIState.FindTargetTeam) ChooseTeam();
    }

    void ChooseTeam()
    {
        List<TeamController> rivals = TeamManager.Instance.teamControllers.FindAll(team => team.teamColorIndex != characterFireController.characterTeamIndex);
        if (rivals.Count == 0)
        {
            Log.Info("所有敌方基地已经被摧毁了");
            return;
        }
        TeamController chosen = rivals[Chance.Range(0, rivals.Count)];
        target = chosen.towerController != null ? chosen.towerController.transform : manager.player.transform;
        ChangeState(AIState.GoToTargetTeam);
    }

    public void UpdateState()
    {
        switch (_aiState)
        {
            case AIState.FindPlayer: GoThere(); break;
            case AIState.GoToTargetTeam:
                if (target != null && target.TryGetComponent(out TowerController tower) && tower.hadBeBePreempted) ChangeState(AIState.FindTargetTeam);
                GoThere();
                if (!characterFireController.nearIsHaveEnemy) Scan();
                break;
            case AIState.GoToTargetEnemy:
                GoThere();
                if (IsDone()) ChangeState(AIState.FindTargetTeam);
                break;
        }
    }

    /// <summary>The first rival thing around takes it off its way.</summary>
    void Scan()
    {
        int found = Physics.Overlap(Probe.Sphere(transform.position, detectEnemyRange), nearEnemys, CharacterFireController.Bodies);
        for (int i = 0; i < found; i++)
        {
            if (CharacterFireController.TargetOf(nearEnemys[i]) is not { } rival || IsSettled(rival)) continue;
            target = rival.myTransform;
            ChangeState(AIState.GoToTargetEnemy);
            characterFireController.characterSwimmingBtnDown = false;
            return;
        }
    }

    bool IsDone() => target == null || (target.GetComponent<ICanBeAttackedByColor>() is { } thing && IsSettled(thing));

    /// <summary>It is its own team's, or dead, or a base that has fallen: nothing more can be done there.</summary>
    bool IsSettled(ICanBeAttackedByColor thing) =>
        thing.teamIndex == characterFireController.characterTeamIndex || thing is CharacterFireController { isDie: true } or TowerController { hadBeBePreempted: true };

    /// <summary>To some place around the target, so that bots spread.</summary>
    void GoThere()
    {
        if (target == null || (chosenAgo += Clock.deltaTime) < ChooseEvery) return;
        chosenAgo = 0;
        Vector2 aside = Chance.insideUnitCircle;
        aiPath.destination = target.position + new Vector3(aside.x, 0, aside.y);
    }

    public override void Update()
    {
        if (manager.IsPauseGame())
        {
            // It would walk on by itself.
            aiPath.speed = 0;
            ani.SetFloat(_animSpeedHash, 0);
            return;
        }
        UpdateState();
        ani.SetFloat(_animSpeedHash, Maths.Lerp(ani.GetFloat(_animSpeedHash), aiPath.velocity.magnitude, Clock.deltaTime * 10));
        aiPath.speed = characterFireController.isFaceToFace ? 0 : moveSpeed;
        bool isFree = !characterFireController.nearIsHaveEnemy;
        if (isFree) characterFireController.model.localRotation = Rotation.identity;
        aiPath.angularSpeed = isFree ? TurnSpeed : 0;
    }
}
