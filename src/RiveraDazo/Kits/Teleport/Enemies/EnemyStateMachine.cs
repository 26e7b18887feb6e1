/*
 * Chooses a guard's next state from a timer, his clips and what he sees. EnemyBase calls the one
 * Init method that fits his kind; it builds the states, adds the ways between them and starts in
 * Idle. Update then asks the ways out of the running state, in the order in which they were added,
 * and the first that holds is taken. An Init method must have run before the first Update, because
 * an empty fsm has no state to run.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>What an enemy does next.</summary>
public class EnemyStateMachine : Component
{
    /// <summary>To look at.</summary>
    [NotStored] public EnemyState currentState;
    [NotStored] public EnemyBase enemyBase;
    WatchfulStates<EnemyState> fsm = new();
    float[] xRange;

    /// <summary>The end of his ground that he walks to next: 0 on the left, 1 on the right.</summary>
    [NotStored] public int currentIndex;
    GameTimer timer;

    public override void Awake()
    {
        enemyBase = GetComponent<EnemyBase>();
        timer = new GameTimer();
    }

    public override void Update()
    {
        fsm.OnLogic();
        currentState = fsm.active;
    }

    public void ResetTimer() => timer.Restart();
    public void OnCurrentIndexChanged() => currentIndex = (currentIndex + 1) % 2;
    public Vector3 CheckDir() => currentIndex == 0 ? Vector3.left : Vector3.right;
    /// <summary>
    /// In a machine without Die this finds no way, and nothing happens.
    /// </summary>
    public void EnemyDead() => fsm.Trigger("Die");

    bool HasStruck(float seconds) => timer.seconds >= seconds && enemyBase.CheckCurrentIsBeyondOne("Attack");

    /// <summary>
    /// The first state given is the one that starts, so Idle is named first.
    /// </summary>
    void Begin(params EnemyState[] states)
    {
        fsm = new WatchfulStates<EnemyState>();
        foreach (EnemyState state in states)
            fsm.Add(state, state switch
            {
                EnemyState.Idle => new EnemyIdle(enemyBase), EnemyState.Walk => new EnemyWalk(enemyBase), EnemyState.Attack => new EnemyAttack(enemyBase),
                EnemyState.Ready => new EnemyReady(enemyBase), _ => new EnemyDead(),
            });
        // Leads there from any state. No way leads out again, so death is final.
        if (states.Contains(EnemyState.Die)) fsm.LeadOn("Die", null, EnemyState.Die);
    }

    public void InitIdleStateMachine()
    {
        Begin(EnemyState.Idle, EnemyState.Die);
        fsm.Start();
    }

    public void InitLongRangeStateMachine()
    {
        Begin(EnemyState.Idle, EnemyState.Die, EnemyState.Attack);
        fsm.Lead(EnemyState.Idle, EnemyState.Attack, enemyBase.LongRangeDetectPlayer);
        fsm.Lead(EnemyState.Attack, EnemyState.Idle, () => HasStruck(0.1f));
        fsm.Start();
    }

    public void InitShortRangeStateMachine()
    {
        Begin(EnemyState.Idle, EnemyState.Die, EnemyState.Attack, EnemyState.Ready);
        fsm.Lead(EnemyState.Idle, EnemyState.Ready, () => enemyBase.ShortRangeDetectPlayer() && timer.seconds >= 0.1f);
        fsm.Lead(EnemyState.Ready, EnemyState.Attack, () => timer.seconds >= 0.1f);
        fsm.Lead(EnemyState.Attack, EnemyState.Idle, () => HasStruck(0.1f));
        fsm.Start();
    }

    /// <param name="xrange">Both ends of his ground; without any he stays where he is.</param>
    public void InitSheildStateMachine(float[] xrange)
    {
        xRange = xrange;
        Begin(EnemyState.Idle, EnemyState.Walk, EnemyState.Die, EnemyState.Attack);
        if (enemyBase.canMove && xRange is not null)
        {
            fsm.Lead(EnemyState.Idle, EnemyState.Walk, () => timer.seconds > 2);
            // With a range of -3.2 to 5.2 the first walk goes left and ends once x is within 0.1
            // of -3.2. Leaving Walk sets currentIndex to 1, so the next goes right.
            fsm.Lead(EnemyState.Walk, EnemyState.Idle, () => MathF.Abs(transform.position.x - xRange[currentIndex]) < 0.1f);
            fsm.Lead(EnemyState.Walk, EnemyState.Attack, enemyBase.ShortRangeDetectPlayer);
        }
        // For one who walks this is asked after the way to Walk, so past 2 seconds he sets off
        // first and strikes from there.
        fsm.Lead(EnemyState.Idle, EnemyState.Attack, () => enemyBase.ShortRangeDetectPlayer() && timer.seconds >= 1);
        fsm.Lead(EnemyState.Attack, EnemyState.Idle, () => HasStruck(0.4f));
        fsm.Start();
    }

    /// <summary>He has no way to die here; but dead he neither stands nor aims, so nothing leads on.</summary>
    public void InitRocketStateMachine()
    {
        Begin(EnemyState.Idle, EnemyState.Attack);
        // The search comes last because it can turn him: he faces the hero only when he is ready
        // to fire.
        fsm.Lead(EnemyState.Idle, EnemyState.Attack, () => timer.seconds >= 1 && enemyBase.CheckCurrentIsBeyondOne("Idle") && enemyBase.LongRangeDetectPlayer());
        // With 0 seconds the clip alone decides.
        fsm.Lead(EnemyState.Attack, EnemyState.Idle, () => HasStruck(0));
        fsm.Start();
    }
}
