/*
 * Leads a boxer through one fight, from the binding of his object to its destruction. Init binds
 * the object and its events, SetData stands him at his place in Idle, and SetTarget sends him into
 * Move. FixedUpdate then turns State to ATK or back by who is in reach, while Update sees to
 * falls, the blood bar and punches. BeAtk takes blood until Death sets Die, and ClearData stops
 * what still runs and destroys the object, ready for the next Init. Dashes and special blows share
 * State and set DrawMove.
 */
namespace DrawPunchEnter;

/// <summary>
/// A boxer of flesh and blood: how he is set up, how he feels, how he dies. This is the player's; his opponents do some of it in
/// their own way. The view is kept from level to level, its object is not.
/// </summary>
public partial class PlayerItemView
{
    public const float HIDE_HEIGH = -1;
    public const string PLAYER_LAYER = "L13", ENEMY_LAYER = "L12";

    const float BarHeight = 3, BarScale = 0.01f, BarSeconds = 0.2f, FillSeconds = 0.15f, ShowBloodTime = 1.5f;

    /// <summary>Metres above the floor at which somebody goes up in smoke.</summary>
    protected const float SmokeHeight = 1.5f;

    public RoleState State;
    public GameObject ItemGO;
    public Transform Trans;

    /// <summary>His hips, which stand for where he is.</summary>
    public Transform BodyTR;

    public Transform RootTR, TargetTR;
    public List<Collider> colliderList = new();

    protected Body bodyRB;
    protected int m_blood, originBlood;
    protected string Atk_Mask = ENEMY_LAYER;
    /// <summary>
    /// A punch pushes with defaultForce at PlainSpeed and in proportion to the body's speed: 15 at
    /// 0.7 metres a second, 30 at 1.4, and a tenth of that against a DoubleAxe. Traps and special
    /// blows multiply it too.
    /// </summary>
    protected float radius = 1, defaultForce = 15, defaultSpeed = 10, moveSpeed = 50;
    protected int MoveDir = 1;
    protected Image imgFill;
    protected GameObject bloodGO;
    protected APRController controller;

    bool isShowBlood;
    float curShowBloodTime;
    Tween scaleTW;

    public int Blood => m_blood;
    public int Damage { get; protected set; } = DefaultDamage;

    /// <summary>Whether he is up and about.</summary>
    public bool isUp => State is RoleState.Move or RoleState.DrawMove or RoleState.ATK;
    /// <summary>
    /// Idle counts as alive but not as up, so a boxer waiting for the fight is alive already.
    /// </summary>
    public bool isAlive => State is not (RoleState.None or RoleState.Die);

    /// <summary>
    /// Once for each object: a second call would add the punch handlers again. AddListen comes
    /// after the controller and the hips are found, because it builds on them.
    /// </summary>
    public virtual void Init(GameObject item)
    {
        (ItemGO, Trans) = (item, item.transform);
        controller = item.GetComponent<APRController>();
        RootTR = Trans.Find("Root");
        bloodGO = RootTR.Find("Blood").gameObject;
        imgFill = Util.GetChildControl<Image>(item, "Root/Blood/imgFill");
        BodyTR = controller.Parts[0].transform;
        bodyRB = BodyTR.GetComponent<Body>();
        isPunch = false;
        controller.punchStartCallBack += OnPunchStartEvent;
        controller.punchCompleteCallBack += OnPunchCompleteEvent;
        AddListen();
        controller.moveSpeed = 2;
        Atk_Mask = ENEMY_LAYER;
    }

    protected virtual void AddListen()
    {
        // Big gloves are for one fight.
        Damage = DefaultDamage;
        animTR = Trans.Find("Root/Bip001/APR_Root/AnimRoot");
        (weaponProxy, skillProxy) = (ItemGO.GetComponent<WeaponProxy>(), ItemGO.GetComponent<SkillProxy>());
        SR = Util.GetChildControl<SkinnedMeshRenderer>(ItemGO, "Root/body01");
        (matChar, matStrong) = (LocalAssetMgr.Instance.Load_Material("char"), LocalAssetMgr.Instance.Load_Material("charStrong"));
        // A new game has new objects.
        if (animProxy == null) animProxy = ObjectPool.Instance.Get("Role", "PlayerAnim", true).GetComponent<PlayerAnimProxy>();
        // The copy outlives his body, so it has to be pointed at the new one before each fight.
        animProxy.animTR = animTR;
        weaponTypesList.Clear();
        weaponTypesList.AddRange(Enum.GetValues<EnemyWeaponType>().Where(type => type is not (EnemyWeaponType.None or EnemyWeaponType.DoubleAxe)));
        // The same list, not a second one: ShowSkill and HideSkill switch the zones on the
        // animated copy.
        skillProxy.skillList = animProxy.skillList;
        weaponGO = weaponProxy.weaponGO;
        animProxy.OnTriggerStaty += OnTriggerStaty;
        // Both gloves and the weapon from SetWeapon share one handler, and with it lastForce, so
        // glove and weapon do not both hurt the same opponent in one blow.
        controller.GrabRight.ColliderStay += OnColliderStayEvent;
        controller.GrabLeft.ColliderStay += OnColliderStayEvent;
        boxsList.Clear();
        boxsList.Add(controller.LeftHand.transform.Find("Bip001 L Hand/boxing").gameObject);
        boxsList.Add(controller.RightHand.transform.Find("Bip001 R Hand/boxing").gameObject);
        Util.GetChildControl<TriggerWeapon>(ItemGO, "Root/Bip001/APR_Root/Bip001 Pelvis/APR_Body/WeaponPick").TriggerEnter += OnTriggerWeaponEnter;
        skillProxy.EffectStrong.SetActive(false);
        animProxy.ClearData();
        // Flight keeps the bodies of this object, so each new object needs its own.
        flight = new Flight(controller);
    }

    public virtual void SetData(Transform spawnPoint)
    {
        isShowBlood = false;
        State = RoleState.Idle;
        isBonusBox = false;
        Trans.SetPose(spawnPoint.position, spawnPoint.rotation);
        if (controller != null)
        {
            controller.Face(spawnPoint.forward);
            // Until the fight begins he stands as he was made.
            controller.Lock();
        }
        SetBoxSize(1);
        if (SR != null) SR.sharedMaterial = matChar;
        // Taken before any bonus or find: a weapon that SetWeapon copies later is not in this
        // list.
        colliderList = [.. ItemGO.GetComponentsInChildren<Collider>(true)];
        ItemGO.SetActive(true);
        bloodGO.SetActive(false);
    }

    public void StartBattle()
    {
        if (controller != null) controller.Unlock();
    }

    /// <summary>
    /// Must be above zero, since RefreshBlood divides by it. It is also the full mark of the bar:
    /// 30 left of 100 fills 0.3.
    /// </summary>
    public virtual void SetBlood(int blood)
    {
        m_blood = originBlood = blood;
        RefreshBlood(false);
    }

    public void RefreshBlood(bool animate)
    {
        float share = m_blood / (float)originBlood;
        if (animate) imgFill.TweenFill(share, FillSeconds);
        else imgFill.fillAmount = share;
    }

    public virtual void SetTarget(Transform target)
    {
        TargetTR = target;
        State = RoleState.Move;
    }

    /// <summary>
    /// Any opponent within the sphere about a metre above his hips means ATK, even in the middle of
    /// a DrawMove; that is why TryPunch asks isInSkill as well. The flight goes first, so it is
    /// carried on whatever State becomes.
    /// </summary>
    public virtual void FixedUpdate()
    {
        if (!isAlive) return;
        flight?.FixedUpdate();
        if (Physics.Touches(Probe.Sphere(BodyTR.position + Vector3.up, radius), 1 << Layers.Number(Atk_Mask), triggers: false))
        {
            State = RoleState.ATK;
            if (controller != null) controller.Move(0, Vector3.zero, defaultSpeed);
            return;
        }
        // DrawMove is left alone here; PutDown or ClearSkill ends it.
        if (State == RoleState.ATK) State = RoleState.Move;
        if (State == RoleState.Move && TargetTR != null) Move();
    }

    protected virtual void Move() { }

    public virtual void Update()
    {
        // Relies on the order in RoleState: None and Idle are skipped, while Die passes, so that a
        // dead body can still fall and its bar still close.
        if (State < RoleState.Move) return;
        if (BodyTR.position.y <= HIDE_HEIGH)
        {
            // He is switched off below, so the fall is dealt with a single time.
            if (!ItemGO.activeSelf) return;
            Death();
            // Beyond the far edge the ring hides everything below its floor.
            ParticleMgr.Instance.CreateParticle(ParticleType.Smoke, BodyTR.position with { y = SmokeHeight });
            ItemGO.SetActive(false);
            return;
        }
        UpdateBloodBar();
        if (State == RoleState.Die) return;
        // After 0.25 seconds the same opponent can be hit again; hitting somebody else meanwhile
        // frees him sooner.
        if (lastForce != null && (curResetForceTime += Clock.deltaTime) >= resetForceTime) (lastForce, curResetForceTime) = (null, 0);
        TryPunch();
    }

    void UpdateBloodBar()
    {
        if (!bloodGO.activeSelf) return;
        SetBloodHeigh();
        // The countdown waits for isShowBlood, which BeAtk sets when the bar has grown: 0.2
        // seconds to grow, 1.5 to stand, 0.2 to shrink.
        if (!isShowBlood || (curShowBloodTime -= Clock.deltaTime) > 0) return;
        isShowBlood = false;
        scaleTW = bloodGO.transform.TweenScale(0, BarSeconds).OnEnd(() => bloodGO.SetActive(false));
    }

    protected virtual void SetBloodHeigh() => bloodGO.transform.position = BodyTR.position + Vector3.up * BarHeight;

    /// <summary>
    /// Below 1 he is dead: with 15 blood, a hit of 10 leaves 5 and the next one kills. A dead boxer
    /// takes no more hits, so blows do not report his death twice.
    /// </summary>
    public void BeAtk(int atk)
    {
        if (State == RoleState.Die || curBonusType == BonusType.Invulnerability) return;
        m_blood -= atk;
        if (ItemGO.GetComponent<Faces>().Exists(out Faces faces)) faces.Wince(forEver: m_blood < 1);
        RefreshBlood(true);
        if (m_blood < 1)
        {
            DisActive();
            Death();
        }
        // A bar that is just shrinking would otherwise go on against the new growth and switch
        // itself off at its end.
        scaleTW?.Stop();
        if (!bloodGO.activeSelf)
        {
            SetBloodHeigh();
            bloodGO.transform.localScale = Vector3.zero;
            bloodGO.SetActive(true);
        }
        scaleTW = bloodGO.transform.TweenScale(BarScale, BarSeconds).OnEnd(() => (isShowBlood, curShowBloodTime) = (true, ShowBloodTime));
    }

    /// <summary>
    /// The push goes towards position, or along his own up when that is Vector3.zero. force
    /// multiplies defaultForce, so 2 gives 30, and 0 or less just hurts. Invulnerability stops the
    /// damage in BeAtk but not the push.
    /// </summary>
    public void BeTrapAtk(Vector3 position, int atk, float force)
    {
        Vector3 way = position == Vector3.zero ? BodyTR.up : (position - BodyTR.position).normalized;
        if (force > 0 && bodyRB != null) bodyRB.AddForce(way * (defaultForce * force), ForceMode.Impulse);
        BeAtk(atk);
    }

    protected virtual void DisActive()
    {
        controller.balanced = controller.autoGetUpWhenPossible = false;
        controller.ActivateRagdoll();
        controller.LetGo();
    }

    /// <summary>
    /// Also reached by falling, without DisActive. Once State is Die, BoxForce and PutDown return
    /// at once, so a dash still running does not bring him back to Move.
    /// </summary>
    public virtual void Death()
    {
        StopShot();
        State = RoleState.Die;
        Send.SendMsg(SendType.PlayerDeath);
    }

    public virtual void ClearData()
    {
        if (skillProxy != null) skillProxy.HideSkill();
        if (animProxy != null)
        {
            // The copy is kept for the next fight, and AddListen subscribes again; without this
            // each fight would add one more push and one more hit.
            animProxy.OnTriggerStaty -= OnTriggerStaty;
            animProxy.ClearData();
        }
        weaponType = EnemyWeaponType.None;
        curBonusType = BonusType.None;
        if (bloodGO != null) bloodGO.SetActive(false);
        // Dashes and shots run on CoDelegator, not on his own object, so destroying that would not
        // end them.
        StopDash();
        StopShot();
        (lastForce, curResetForceTime, TargetTR) = (null, 0, null);
        boxsList.Clear();
        State = RoleState.None;
        if (controller != null) controller.Lock();
        // Whatever stands above has its own null check or needs no object, so clearing a boxer
        // whose object has gone is allowed.
        if (ItemGO == null) return;
        ItemGO.SetActive(false);
        DestroyNow(ItemGO);
    }

    public void Clear() => boxsList.Clear();
}
