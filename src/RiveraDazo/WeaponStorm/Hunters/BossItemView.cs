/*
 * Runs the boss from his hidden start to his fall. The constructor switches him off and registers
 * for messages; ShowBoss wakes him and starts the timers, and m_Update then drives ChasePlayer
 * frame by frame. BossAttacked messages wear down curHP until Fall slows the game, reports the win
 * and calls Clear. isDead stops the chase and any blow still pending, and lastAnimName keeps the
 * animation triggers in order.
 */
namespace WeaponStormEnter;

/// <summary>The boss: a hundred swords bring him down, and one touch of his ends the run.</summary>
public class BossItemView
{
    /// <summary>
    /// WAIT_TIME must stay above WalkTime: the agent is switched on at 2.9 seconds, and the first
    /// SetDestination follows at 3.
    /// </summary>
    const float WAIT_TIME = 3, MAX_HP = 100, MOVE_SPEED = 2;

    /// <summary>Seconds from his gate until he walks, and until his bar shows.</summary>
    const float WalkTime = 2.9f, BarTime = 3;

    /// <summary>Metres: he reaches out. Seconds until the blow.</summary>
    const float Reach = 0.5f, BlowTime = 0.2f;

    /// <summary>The pace of his fall, and how long it lasts in the game's own time.</summary>
    const float SlowPace = 0.3f, FallTime = 1.2f;

    public GameObject ItemGO;
    public NavigationAgent agent;
    public Animator animator;
    public Collider collider;

    /// <summary>Of his limbs.</summary>
    public List<Collider> colliderList = new();

    /// <summary>Where his bar is drawn.</summary>
    public Transform HPRootTF;

    public Transform weaponRoot;
    public float curHP = MAX_HP;
    public bool isDead;

    /// <summary>Seconds since he came.</summary>
    public float waitTimer;

    public string lastAnimName = "";

    /// <summary>His blow that is under way.</summary>
    public RunningTask coRun;

    /// <summary>
    /// Looked up anew at each use and null once the hero is gone, so delayed actions have to test
    /// it again.
    /// </summary>
    static Transform player => PlayerMgr.Instance.ItemView is { ItemGO: var hero } && hero != null ? hero.transform : null;

    public BossItemView(GameObject boss)
    {
        ItemGO = boss;
        boss.SetActive(false);
        agent = Util.AddMissingComponent<NavigationAgent>(boss);
        agent.enabled = false;
        animator = Util.GetChildControl<Animator>(boss, "liemoren");
        collider = boss.GetComponent<Collider>();
        // The boss was switched off just above, so inactive parts must be asked for. The search
        // also finds his own collider, which is left out so that it is not told to ignore itself.
        colliderList.AddRange(boss.GetComponentsInChildren<Collider>(true).Where(part => part != collider));
        foreach (Collider part in colliderList) Physics.Ignore(collider, part);
        HPRootTF = boss.transform.Find("HPPos");
        weaponRoot = TransformHelper.FindChildByRecursion(boss.transform, "EnemyWeaponRoot");
        Send.RegisterMsg(SendType.BossAttacked, OnBossAttacked);
        Send.RegisterMsg(SendType.EnemyWin, OnEnemyWin);
    }

    public void ShowBoss()
    {
        ItemGO.SetActive(true);
        DelayProxy.Later(WalkTime, SetChasePlayer);
        // The run may end within these three seconds, and then the bar stays hidden.
        DelayProxy.Later(BarTime, () =>
        {
            if (!LevelMgr.Instance.curLevelInfo.IsOver) Send.SendMsg(SendType.ShowBossHP, true);
        });
    }

    /// <summary>
    /// The share that is left, from 1 down to 0: after 25 hits it is 75 / 100 = 0.75.
    /// </summary>
    public float GetBossBlood() => curHP / MAX_HP;

    public void SetAnim(string trigger)
    {
        // A repeated trigger is dropped, so ChasePlayer may ask for "Attack" in frame after frame.
        // "Victory" is final.
        if (trigger == lastAnimName || lastAnimName == "Victory") return;
        // A trigger not yet used up would stay set and could fire later, after the new one.
        if (lastAnimName.Length > 0) animator.ResetTrigger(lastAnimName);
        animator.SetTrigger(trigger);
        lastAnimName = trigger;
    }

    public void SetChasePlayer()
    {
        if (isDead) return;
        agent.enabled = true;
        agent.speed = MOVE_SPEED;
        SetAnim("Walk");
    }

    public void m_Update()
    {
        // Time counts only while he is active, so waitTimer stands still until ShowBoss.
        if (isDead || ItemGO == null || !ItemGO.activeInHierarchy) return;
        waitTimer += Clock.deltaTime;
        if (waitTimer >= WAIT_TIME) ChasePlayer();
    }

    public void ChasePlayer()
    {
        if (isDead || player == null) return;
        // The screen point carries the distance from the camera in z, which the flat bar has no
        // use for.
        BattleWindow.Instance.HPRT.position = LevelMgr.Instance.mainCamera.WorldToScreenPoint(HPRootTF.position) with { z = 0 };
        agent.SetDestination(player.position);
        if (Vector3.Distance(ItemGO.transform.position, player.position) >= Reach) return;
        SetAnim("Attack");
        coRun = DelayProxy.Later(BlowTime, () =>
        {
            // He or the player may have fallen during the 0.2 seconds since he reached out.
            if (isDead || ItemGO == null || curHP <= 0 || player == null) return;
            Send.SendMsg(SendType.EnemyAttack);
            SetAnim("Walk");
            coRun = null;
        });
    }

    void OnBossAttacked(object[] _)
    {
        // Swords that still fly change nothing once the player has fallen.
        if (LevelMgr.Instance.curLevelInfo.IsOver) return;
        curHP--;
        PlayFxProxy.Instance.PlayFx("FX_Blood_violet", ItemGO.transform.position, 0.5f).transform.localScale = new Vector3(2, 2, 2);
        Send.SendMsg(SendType.BossHPChange, GetBossBlood());
        if (curHP <= 0 && ItemGO != null && agent != null && player != null) Fall();
    }

    void Fall()
    {
        LevelMgr.Instance.curLevelInfo.SetSucceed(true);
        Send.SendMsg(SendType.CameraFocus, ItemGO.transform.position, 0.8f);
        ChangeTimeScale(SlowPace, 0.1f);
        Send.SendMsg(SendType.ChangePlayerState, PlayerState.Idle);
        isDead = true;
        agent.enabled = false;
        SetAnim("Death");
        Send.SendMsg(SendType.ShowBossHP, false);
        // This counts slowed game time: 1.2 seconds at a pace of 0.3 last about 4 real seconds.
        DelayProxy.Later(FallTime, () =>
        {
            ChangeTimeScale(1, 0.03f);
            Send.SendMsg(SendType.PlayerWin);
            Send.SendMsg(SendType.AddDefeatEnemy);
            Clear();
        });
    }

    public void ChangeTimeScale(float target, float seconds) => Tweens.To(() => Clock.timeScale, scale => Clock.timeScale = scale, target, seconds);

    void OnEnemyWin(object[] _)
    {
        // A blow already begun must not land after the run is lost.
        coRun?.Stop();
        agent.enabled = false;
        Send.SendMsg(SendType.ShowBossHP, false);
        SetAnim("Victory");
    }

    /// <summary>
    /// Ends the listening that the constructor began, or the message table would go on calling this
    /// view. ItemGO itself is left standing.
    /// </summary>
    public void Clear()
    {
        colliderList.Clear();
        Send.UnregisterMsg(SendType.BossAttacked, OnBossAttacked);
        Send.UnregisterMsg(SendType.EnemyWin, OnEnemyWin);
    }
}
