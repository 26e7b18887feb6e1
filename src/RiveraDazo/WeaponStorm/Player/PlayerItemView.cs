namespace WeaponStormEnter;

/// <summary>The player's character: walks, picks up swords, charges the blast and comes to the goal.</summary>
public class PlayerItemView
{
    /// <summary>Seconds of holding that charge the blast.</summary>
    const float SHOOT_WEAPON_CD = 0.5f;

    /// <summary>Metres a second; seconds of a turn; and how near a wall stops him.</summary>
    const float Speed = 4.5f, TurnTime = 0.1f, WallDistance = 1;

    /// <summary>Metres before him where he looks for the edge, and seconds from one warning to the next.</summary>
    const float EdgeDistance = 0.6f, WarnTime = 0.25f;

    /// <summary>Metres a second, ahead and down: who falls does not hang at the edge.</summary>
    const float Leap = 2.5f, Drop = 1.5f;

    /// <summary>Seconds from the end of the run until it is told, and until one who falls is gone.</summary>
    const float EndTime = 1, FallTime = 0.9f;

    public GameObject ItemGO;
    public Transform Trans;
    public PlayerState State;

    /// <summary>The camera's places.</summary>
    public Transform CameraFinalPos, cameraStartPos;

    /// <summary>The blast is charged, or goes off.</summary>
    public bool IsCanUseSkill, IsUsingSkill;

    public bool CanShootWeapon = true;
    public Animator anim;

    /// <summary>Kinematic until he walks off the road.</summary>
    public Body rb;

    public TriggerProxy triggerProxy;
    public float shootWeaponTimer, skillValue;

    /// <summary>Grows with the charge.</summary>
    public GameObject fx_energy;

    public string animName = "Stand";

    /// <summary>Seconds since stones broke off under him.</summary>
    float warnTimer;

    static LevelInfo level => LevelMgr.Instance.curLevelInfo;

    public PlayerItemView(GameObject hero)
    {
        (ItemGO, Trans) = (hero, hero.transform);
        anim = hero.GetComponentInChildren<Animator>();
        (cameraStartPos, CameraFinalPos) = (Trans.Find("CameraStartPos"), Trans.Find("CameraFinalPos"));
        fx_energy = Trans.Find("FX_Energy storage").gameObject;
        rb = hero.GetComponent<Body>();
        rb.isKinematic = true;
        triggerProxy = Util.AddMissingComponent<TriggerProxy>(hero);
        triggerProxy.triggerEnter += OnTouch;
        // Also while he is in it: he enters the goal before its middle, and a sword may land at his feet.
        triggerProxy.triggerStay += OnTouch;
        hero.SetActive(true);
        ClearSkillTimer();
    }

    public void PlayAnim(string name)
    {
        if (anim == null || name == animName) return;
        anim.ResetTrigger(animName);
        anim.SetTrigger(name);
        animName = name;
    }

    public void ClearSkillTimer()
    {
        shootWeaponTimer = 0;
        ShowCharge();
    }

    void ShowCharge()
    {
        if (fx_energy != null) Util.SetScale(fx_energy.transform, 2 * shootWeaponTimer);
    }

    /// <summary>A frame of charging.</summary>
    public void SkillTimer()
    {
        shootWeaponTimer += Clock.deltaTime;
        ShowCharge();
        IsCanUseSkill = shootWeaponTimer >= SHOOT_WEAPON_CD;
        if (IsCanUseSkill) shootWeaponTimer = SHOOT_WEAPON_CD;
    }

    public void UseSkill()
    {
        Send.SendMsg(SendType.CameraShack);
        IsUsingSkill = true;
        PlayFxProxy.Instance.PlayFx("FX_blast", Trans.position + new Vector3(0, 0.5f, 0), 1).transform.rotation = Trans.rotation * Rotation.Euler(-90, 0, 0);
        Send.SendMsg(SendType.Blast);
        Send.SendMsg(SendType.WeaponBlast);
        IsCanUseSkill = false;
        skillValue = 0;
        ClearSkillTimer();
    }

    /// <summary>Shoots one sword of the ring at somebody. Nothing asks for it.</summary>
    public void ShootEnemy(GameObject enemy)
    {
        Send.SendMsg(SendType.ShootWeapon, enemy);
        shootWeaponTimer = 0;
        CanShootWeapon = false;
    }

    public void Complete()
    {
        level.SetSucceed(true);
        PlayerMgr.Instance.SwitchState(PlayerState.Complete);
        Effects.Win(Trans.position);
        DelayProxy.Later(EndTime, () => Send.SendMsg(SendType.LevelOver));
    }

    public void PlayerMove()
    {
        Vector3 ahead = Trans.forward;
        PlayerRotate();
        if (!CheckWall()) Trans.position += ahead * (Speed * Clock.deltaTime);
        CheckInBoard();
    }

    public void PlayerRotate() => Trans.TweenRotation(new Vector3(0, PressProxy.targetAngle, 0), TurnTime);

    /// <summary>A wall is right before him. Walls stand across the road, which leads forward.</summary>
    public bool CheckWall() => Trans.forward.z > 0 && Physics.Overlap(Probe.Sphere(Trans.position, WallDistance), LayerMask.GetMask("L12"))
        .Any(found => found.tag == "Wall" && found.transform.position.z - Trans.position.z <= WallDistance);

    static bool IsRoad(Vector3 at) => Physics.Raycast(at + Vector3.up, Vector3.down, 10, LayerMask.GetMask("Water"));

    public void CheckInBoard()
    {
        if (IsRoad(Trans.position))
        {
            anim.transform.localPosition = anim.transform.localPosition with { y = 0, z = 0 };
            WarnOfEdge();
            return;
        }
        if (level.IsOver) return;
        ClearRing();
        fx_energy.transform.localScale = Vector3.zero;
        level.SetSucceed(false);
        rb.isKinematic = false;
        rb.velocity = Trans.forward * Leap + Vector3.down * Drop;
        PlayAnim("Death");
        Effects.Fall(Trans);
        DelayProxy.Later(FallTime, () => PlayerMgr.Instance.SwitchState(PlayerState.Dead));
        DelayProxy.Later(EndTime, () => Send.SendMsg(SendType.LevelOver));
    }

    void WarnOfEdge()
    {
        warnTimer += Clock.deltaTime;
        Vector3 ahead = Trans.position + Trans.forward * EdgeDistance;
        if (warnTimer < WarnTime || IsRoad(ahead)) return;
        warnTimer = 0;
        Effects.Crumble(ahead);
    }

    static void ClearRing()
    {
        if (WeaponMgr.Instance.WeaponRoot != null) DestroyNow(WeaponMgr.Instance.WeaponRoot);
    }

    void OnTouch(Collider other, Transform _)
    {
        if (State == PlayerState.Complete) return;
        if (other.tag == "Weapon" && PressProxy.Pressing) Send.SendMsg(SendType.AddToPlayer, other.gameObject);
        else if (other.tag == "Goal" && !level.IsOver && Trans.position.z > other.bounds.center.z) Complete();
    }

    public void Clear()
    {
        triggerProxy.triggerEnter -= OnTouch;
        triggerProxy.triggerStay -= OnTouch;
        if (ItemGO != null) DestroyNow(ItemGO);
        ClearRing();
    }
}
