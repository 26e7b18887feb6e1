namespace RiveraDazo.Kits.Teleport;

/// <summary>A boss's life, and what he does next.</summary>
public class EnemyBossStateMachine : Component
{
    /// <summary>To look at.</summary>
    [NotStored] public EnemyBossState currentState;
    [NotStored] public EnemyBossBase enemyBossBase;
    WatchfulStates<EnemyBossState> fsm;
    GameTimer timer;

    /// <summary>Kept: never set. After the last hit he cannot be hurt any more, which is as good.</summary>
    [NotStored] public bool isDead;
    [NotStored] public bool canHurt;

    /// <summary>How many hits he stands; the panel shows as many marks.</summary>
    public int healtlh = 3;

    public override void Awake()
    {
        enemyBossBase = GetComponent<EnemyBossBase>();
        timer = new GameTimer();
    }

    public override void Start()
    {
        EnemyBossBase boss = enemyBossBase;
        fsm = new WatchfulStates<EnemyBossState>();
        fsm.Add(EnemyBossState.Idle, new EnemyBossIdle(boss, this));
        fsm.Add(EnemyBossState.Attack, new EnemyBossAttack(boss, this));
        fsm.Add(EnemyBossState.Dead, new EnemyBossDead(boss));
        fsm.Add(EnemyBossState.Hurt, new EnemyBossHurt(boss, this), waits: true);
        fsm.LeadOn("Die", null, EnemyBossState.Dead);
        fsm.Lead(EnemyBossState.Idle, EnemyBossState.Attack, SeesHero);
        fsm.Lead(EnemyBossState.Attack, EnemyBossState.Idle, () => timer.seconds > 0.2f && boss.CheckCurrentIsBeyondOne("Attack"));
        fsm.LeadOn("Hurt", EnemyBossState.Idle, EnemyBossState.Hurt);
        fsm.LeadOn("Hurt", EnemyBossState.Attack, EnemyBossState.Hurt);
        fsm.Lead(EnemyBossState.Hurt, EnemyBossState.Idle, () => boss.CheckCurrentIsBeyondOne("Angry2"));
        fsm.Lead(EnemyBossState.Hurt, EnemyBossState.Attack, SeesHero);
        fsm.Start();
        (isDead, canHurt) = (false, true);
    }

    bool SeesHero() => enemyBossBase.LongRangeDetectPlayer() && timer.seconds > 0.1f;

    public override void Update()
    {
        fsm.OnLogic();
        currentState = fsm.active;
    }

    public void ResetTimer() => timer.Restart();
    internal void MayRise() => fsm.MayEnd();

    /// <summary>One hit. Where it came from does not matter.</summary>
    public void GetHurt(Vector3 dir, Vector3 hitPos, float force)
    {
        if (!canHurt) return;
        canHurt = false;
        if (--healtlh > 0)
        {
            enemyBossBase.Bleed();
            fsm.Trigger("Hurt");
            return;
        }
        fsm.Trigger("Die");
        GameManager.Instance.EnemyKilled();
    }
}
