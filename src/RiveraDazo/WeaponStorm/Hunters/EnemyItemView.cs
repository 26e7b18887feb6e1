/*
 * Runs one hunter as a state machine. EnemyMgr calls m_Update, which moves him from Idle to
 * ChasePlayer and on to Attack by his distance from the player; Strike then decides by a second
 * measurement whether the blow lands. A Blast message sends him flying, and the GetBeat methods
 * lead through Fall to Dead. SwitchState is the one place where State changes. SetDead leaves his
 * sword to the player's side by message, and Clear ends his listening, takes him off the manager's
 * list and destroys him.
 */
namespace WeaponStormEnter;

/// <summary>A hunter. He sleeps until the player is near, runs after him and catches him by a touch. One sword is enough for him.</summary>
public class EnemyItemView
{
    /// <summary>
    /// MAX_HP matters only in being above zero, since a hit sets curHP straight to 0 instead of
    /// counting down.
    /// </summary>
    const float MAX_HP = 3, MOVE_SPEED = 2, CHECK_RADIUS = 8;

    /// <summary>Metres: he reaches out; he has missed; the blast throws him; and so far.</summary>
    const float Reach = 0.5f, Missed = 0.8f, BlastRadius = 3, Thrown = 2;

    /// <summary>Metres: the player is warned of him, and again once he was so far away.</summary>
    const float Close = 1, Away = 2;

    /// <summary>Seconds from reaching out to the blow, and of the throw.</summary>
    const float BlowTime = 0.2f, ThrowTime = 1.5f;

    public GameObject ItemGO;
    public EnemyState State;
    public float curHP = MAX_HP;
    public Animator anim;
    public NavigationAgent agent;
    public Transform enemyWeaponRoot;

    /// <summary>His hips.</summary>
    public Transform[] checkTF = new Transform[1];

    /// <summary>The sword that he carries, or null.</summary>
    public GameObject enemyUseWeapon;

    public GameObject mainBody;
    public Collider weaponCollider;

    /// <summary>Null on one who always has a sword.</summary>
    public HoldWeaponProxy weaponProxy;

    bool hasWarned;

    Transform Trans => ItemGO.transform;

    /// <summary>Null when he is gone.</summary>
    static Transform player => PlayerMgr.Instance.ItemView is { ItemGO: var hero } && hero != null ? hero.transform : null;

    /// <summary>
    /// Needs a living player; callers test for null first.
    /// </summary>
    float distance => Vector3.Distance(Trans.position, player.position);

    public EnemyItemView(GameObject enemy)
    {
        ItemGO = enemy;
        SetTag("Enemy");
        enemy.layer = Layers.Number("Default");
        agent = enemy.GetComponent<NavigationAgent>();
        agent.enabled = false;
        weaponProxy = enemy.GetComponent<HoldWeaponProxy>();
        anim = Util.GetChildControl<Animator>(enemy, "man");
        mainBody = Trans.Find("man").gameObject;
        mainBody.SetActive(true);
        checkTF[0] = mainBody.transform.Find("mixamorig_Hips");
        enemyWeaponRoot = TransformHelper.FindChildByRecursion(Trans, "EnemyWeaponRoot");
        Trans.localRotation = Rotation.Euler(0, 135, 0);
        // Without a sword enemyUseWeapon stays null, which SetDead and EnemyMgr.isWaiting both
        // read as unarmed.
        if (weaponProxy == null || weaponProxy.IsHodeWeapon)
        {
            enemyUseWeapon = enemyWeaponRoot.GetChild(0).gameObject;
            enemyUseWeapon.SetActive(true);
            weaponCollider = Util.GetChildControl<Collider>(enemyUseWeapon, "sword-1");
            weaponCollider.enabled = false;
        }
        SetDoll(false);
        SwitchState(EnemyState.Idle);
        Send.RegisterMsg(SendType.Blast, OnBlast);
        Send.RegisterMsg(SendType.EnemyWin, OnEnemyWin);
    }

    public void SetTag(string tag) => ItemGO.tag = tag;
    public void SetAnim(string name, bool on) => anim.SetBool(name, on);

    /// <summary>
    /// Sets all three flags at once, so that none is left over from the former state.
    /// </summary>
    void Show(bool searches = false, bool attacks = false, bool flies = false)
    {
        SetAnim("SearchPlayer", searches);
        SetAnim("Attack", attacks);
        SetAnim("HitFly", flies);
    }

    public void SwitchState(EnemyState state)
    {
        // Asking for the present state does nothing, so a second blast in mid-flight does not
        // start the throw again.
        if (state == State) return;
        switch (state)
        {
            case EnemyState.Idle: Show(); break;
            case EnemyState.ChasePlayer:
                Show(searches: true);
                SetChasePlayer();
                break;
            case EnemyState.HitFly:
                Show(flies: true);
                SetHitFly();
                break;
            case EnemyState.Attack:
                Show(attacks: true);
                // He stands, and the others still keep their distance from him.
                agent.ResetPath();
                DelayProxy.Later(BlowTime, Strike);
                break;
            case EnemyState.Dead: SetDead(); break;
        }
        // The agent runs only in the chase and the attack. In flight it would pull against the
        // tween that moves him.
        if (state is not (EnemyState.ChasePlayer or EnemyState.Attack)) agent.enabled = false;
        // Set last: whatever the cases above call still sees the former state.
        State = state;
    }

    public void m_Update()
    {
        if (ItemGO == null || !ItemGO.activeInHierarchy || player == null) return;
        if (State == EnemyState.Idle) CheckPlayer();
        else if (State == EnemyState.ChasePlayer) ChasePlayer();
    }

    public void CheckPlayer()
    {
        if (distance >= CHECK_RADIUS) return;
        SwitchState(EnemyState.ChasePlayer);
        Effects.Alarm(Trans);
    }

    public void SetChasePlayer()
    {
        agent.enabled = true;
        agent.speed = MOVE_SPEED;
    }

    public void ChasePlayer()
    {
        agent.SetDestination(player.position);
        if (distance < Close && !hasWarned) Effects.Swipe((Trans.position + player.position) / 2);
        // Two limits keep the warning from repeating at the border. At 0.9 metres he warns, at 1.5
        // he still counts as warned, at 2.1 that is forgotten, and the next 0.9 warns again.
        hasWarned = distance < (hasWarned ? Away : Close);
        if (distance < Reach) SwitchState(EnemyState.Attack);
    }

    void Strike()
    {
        // He may have been beaten or blasted since he reached out; any state but Attack drops the
        // blow.
        if (ItemGO == null || State != EnemyState.Attack || player == null) return;
        // Reaching out at 0.5 and missing beyond 0.8 gives a running player a chance: at 0.7
        // metres he is hit, at 0.9 the chase goes on.
        if (distance > Missed)
        {
            SwitchState(EnemyState.ChasePlayer);
            return;
        }
        Send.SendMsg(SendType.EnemyAttack);
        SwitchState(EnemyState.Idle);
    }

    public void OnBlast(object[] _)
    {
        if (ItemGO != null && State != EnemyState.Dead && player != null && distance <= BlastRadius) SwitchState(EnemyState.HitFly);
    }

    public void SetHitFly()
    {
        // Straight away from the player: with him at x = 1 and the hunter at x = 3, the flight
        // ends at x = 5.
        Vector3 end = Trans.position + (Trans.position - player.position).normalized * Thrown;
        // Beside the road he would never come back, and the wall would stand for ever.
        if (Navigation.Nearest(end, out Vector3 ground, Thrown)) end = ground;
        // Chosen on landing, not at the start, for he may have been beaten or the player lost on
        // the way.
        Trans.TweenPosition(end, ThrowTime).OnEnd(() => SwitchState(curHP == 0 ? EnemyState.Dead : player == null ? EnemyState.Idle : EnemyState.ChasePlayer));
    }

    public void GetBeatBySword()
    {
        mainBody.SetActive(false);
        Fall();
    }

    public void GetBeatByHammer()
    {
        // Must come before Fall, which ends in Clear and destroys him. The push also needs the
        // player's position, and OnGeatBeat has made sure that he is there.
        SetDoll(true);
        Fall();
    }

    public void GetBeatByIronRuler()
    {
        SetDoll(true);
        Fall();
    }

    void Fall()
    {
        // Zero before the messages of SetDead go out, so that OnGeatBeat turns down a second hit
        // on him.
        curHP = 0;
        SwitchState(EnemyState.Dead);
    }

    public void SetDead()
    {
        agent.enabled = false;
        if (enemyUseWeapon != null)
        {
            // Moved out from under him first, or the sword would be destroyed together with its
            // bearer.
            enemyUseWeapon.transform.SetParent(LevelMgr.Instance.EnvTF);
            Send.SendMsg(SendType.AddToWeaponList, enemyUseWeapon);
        }
        Send.SendMsg(SendType.AddDefeatEnemy);
        PlayFxProxy.Instance.PlayFx("FX_Blood_red", Trans.position, 0.5f).transform.localScale = new Vector3(2, 2, 2);
        Clear();
    }

    /// <summary>Limp or stiff, for hunters whose template has joints.</summary>
    public void SetDoll(bool active)
    {
        // A running animator would hold the limbs in its poses against the physics.
        anim.enabled = !active;
        Body hips = null;
        foreach (RagdollJoint joint in ItemGO.GetComponentsInChildren<RagdollJoint>(true))
        {
            Body part = joint.GetComponent<Body>();
            joint.bodiesTouch = active;
            part.isKinematic = !active;
            joint.GetComponent<Collider>().enabled = active;
            if (joint.name == "mixamorig_Hips") hips = part;
        }
        // Away from the player and upwards: from 2 metres off on level ground, the height of 2
        // makes it 45 degrees, and from nearer it is steeper.
        if (active && hips != null) hips.AddForce(((Trans.position - player.position) with { y = 2 }).normalized * 15000);
    }

    /// <summary>The player is caught: nobody runs any more.</summary>
    public void OnEnemyWin(object[] _)
    {
        if (ItemGO == null) return;
        agent.enabled = false;
        Show();
    }

    /// <summary>
    /// Changes ItemViewList, so whoever loops over that list and may end up here has to loop over a
    /// copy.
    /// </summary>
    public void Clear()
    {
        Send.UnregisterMsg(SendType.Blast, OnBlast);
        Send.UnregisterMsg(SendType.EnemyWin, OnEnemyWin);
        EnemyMgr.Instance.ItemViewList.Remove(this);
        if (ItemGO != null) Destroy(ItemGO);
    }
}
