namespace StackLadderEnter;

/// <summary>Stands on the ladder and does the splits with it.</summary>
public partial class StackRollerPlayer : PlayerProxy
{
    /// <summary>Wheels that roll without anybody on top.</summary>
    public const int LonelyWheels = 3003;

    const float StairHeight = 1.12f;

    /// <summary>What the coins count after the last flat way.</summary>
    const int TopReward = 20;

    public RollerStickProxy rollerStickProxy;
    public Animator m_anim;
    public AnimIKProxy animIK;
    public RagdollProxy ragdollProxy;

    /// <summary>How the thighs are in his clips, before the ladder spreads them.</summary>
    public Vector3 boneEulerL, boneEulerR;

    Transform thighL, thighR;

    /// <summary>Where the present stair began.</summary>
    public Vector3 finalPos;

    /// <summary>Of a stair. (The name is fixed.)</summary>
    public float finalLenght = 6.3f;

    /// <summary>So much before its end a stair takes its block.</summary>
    public float finalRemoveOffset = 0.5f;

    public bool canRemove = true;

    /// <summary>The present stair, from 1.</summary>
    public int rewardLevel = 1, maxRewardLevel = 14;

    /// <summary>Those that lie below him.</summary>
    public int stairs => (int)MathF.Round(ctrlParent.localPosition.y / StairHeight);

    /// <summary>The length of the last flat way.</summary>
    public float rewardDis = 57.5f;

    public Vector3 targetPos;

    /// <summary>Seconds without ground, and how many he survives.</summary>
    public float curOutGroundTime, canOutGroundTime = 0.25f;

    /// <summary>After a hit he can't be hit again for a moment.</summary>
    public bool canHit = true;
    public float curCoolTime, maxCoolTime = 0.05f;

    public GameObject lastHitItem;

    /// <summary>He has won: he stands tall, looks at the player and cheers.</summary>
    public bool isCheering;

    /// <summary>Degrees a second in which he turns round for that.</summary>
    const float TurnSpeed = 420;

    /// <summary>Seconds in zones that lengthen the legs, since the last whole block; each second is one.</summary>
    float grown;

    public override void Spawn()
    {
        base.Spawn();
        ChangeSkin();
        SetModelPos();
    }

    public void SetModelPos()
    {
        if (rollerStickProxy == null || playerState == PlayerState.Dead) return;
        human.localPosition = new Vector3(0, ctrlParent.InverseTransformPoint(rollerStickProxy.center.position).y, 0);
    }

    public void AddStick(int count)
    {
        if (rollerStickProxy == null) return;
        for (int i = 0; i < count; i++) rollerStickProxy.AddStickCube(1);
        SetModelPos();
    }

    public override void Reset()
    {
        base.Reset();
        if (rollerStickProxy != null) rollerStickProxy.Reset();
        if (animIK != null) animIK.action -= AnimatorIKAction;
        lastHitItem = null;
        curOutGroundTime = curCoolTime = 0;
        rewardLevel = 1;
        canRemove = canHit = true;
        isCheering = false;
        human.localRotation = Rotation.identity;
        grown = 0;
    }

    public override void Ctrl(float input)
    {
        if (playerState is not (PlayerState.Move or PlayerState.RewardTime)) return;
        if (rollerStickProxy != null) rollerStickProxy.CtrlRot(input);
        if (m_anim != null) m_anim.SetFloat("Blend", rollerStickProxy == null ? 0 : rollerStickProxy.curRot / rollerStickProxy.baseMaxRot);
    }

    /// <summary>Shows on the spot what a pull does.</summary>
    /// <param name="angle">Degrees between the ladder's legs.</param>
    public void Rehearse(float angle)
    {
        if (rollerStickProxy == null) return;
        rollerStickProxy.targetRot = MathF.Min(angle, rollerStickProxy.maxRot);
        if (m_anim != null) m_anim.SetFloat("Blend", angle / rollerStickProxy.baseMaxRot);
        SetModelPos();
    }

    public override void SwitchState(PlayerState state)
    {
        base.SwitchState(state);
        if (state != PlayerState.Dead) return;
        if (ragdollProxy != null) ragdollProxy.SetRig(false);
        if (rollerStickProxy != null) rollerStickProxy.Dead();
        if (m_anim != null) m_anim.enabled = false;
        SoundMgr.Instance.PlaySound("lost");
        BattleCtrl.Instance.GameOver(false, 1);
    }

    public override void m_Update()
    {
        base.m_Update();
        if (!canHit)
        {
            curCoolTime += Clock.fixedDeltaTime;
            if (curCoolTime >= maxCoolTime) (curCoolTime, canHit) = (0, true);
        }
        switch (playerState)
        {
            case PlayerState.Move: Move(); break;
            case PlayerState.Complete: Climb(); break;
            case PlayerState.RewardTime:
                Advance(rewardDis);
                if (curDis >= rewardDis) Win(TopReward);
                break;
        }
        SetModelPos();
    }

    public override void Move()
    {
        base.Move();
        // The stairs have begun: there the road's rules are over.
        if (playerState != PlayerState.Move) return;
        if (rollerStickProxy != null && rollerStickProxy.totalLength <= 0)
        {
            SwitchState(PlayerState.Dead);
            return;
        }
        if (rollerStickProxy == null || rollerStickProxy.inGround) curOutGroundTime = 0;
        else if ((curOutGroundTime += Clock.fixedDeltaTime) >= canOutGroundTime) SwitchState(PlayerState.Dead);
    }

    public override void Complete()
    {
        base.Complete();
        finalPos = transform.position;
        // From here on he wins in any case.
        StackLadderEnter.Instance.Celebrate();
    }

    void Advance(float length)
    {
        curDis = Math.Clamp(curDis + Clock.fixedDeltaTime * speed, 0, length);
        transform.position = finalPos + transform.forward * curDis;
        SetCameraPos();
    }

    /// <summary>Each stair takes a block and lifts him. Without a second one he is where he gets to.</summary>
    void Climb()
    {
        if (curDis + Clock.fixedDeltaTime * speed >= finalLenght - finalRemoveOffset && canRemove)
        {
            canRemove = false;
            if (rollerStickProxy == null || rollerStickProxy.stickCubeList.Count < 2)
            {
                Win(rewardLevel - 1);
                return;
            }
            rollerStickProxy.RemoveStackHeight(1, false, true);
            targetPos = targetPos with { y = rewardLevel * StairHeight };
            ctrlParent.localPosition = targetPos;
            SoundMgr.Instance.PlaySound("stair" + rewardLevel);
        }
        Advance(finalLenght);
        if (curDis >= finalLenght)
        {
            finalPos = transform.position;
            curDis = 0;
            canRemove = true;
            rewardLevel++;
        }
        if (rewardLevel >= maxRewardLevel) SwitchState(PlayerState.RewardTime);
    }

    void Win(int mul)
    {
        curDis = 0;
        SwitchState(PlayerState.Idle);
        if (m_anim != null) m_anim.SetBool("Win", true);
        isCheering = true;
        // Closed legs fit a rider who turns round.
        if (rollerStickProxy != null) rollerStickProxy.targetRot = 0;
        SoundMgr.Instance.PlaySound("won");
        BattleCtrl.Instance.ShowEffect(human.position + Vector3.up * 6, "Particle/fxWin", 5);
        BattleCtrl.Instance.GameOver(true, mul);
        Send.SendMsg(SendType.SetRotCamera, transform.position);
    }

    public override void LateUpdate()
    {
        if (!isCheering || Camera.main == null) return;
        Vector3 way = Camera.main.transform.position - human.position;
        human.rotation = Rotation.RotateTowards(human.rotation, Rotation.LookRotation(way with { y = 0 }), TurnSpeed * Clock.deltaTime);
    }

    /// <summary>Says beside him what the ladder has won or lost.</summary>
    /// <param name="sign">"More", "Half" or "Less".</param>
    void Tell(string sign) => BattleCtrl.Instance.ShowEffect(human.position + transform.right * 2.6f + Vector3.up, "Particle/sign" + sign, LadderSign.Seconds, transform);

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Saw") HitAction(TriggerState.Enter, "Player", other.gameObject);
    }

    /// <param name="name">The tag of what was hit: a wheel, or the rider himself.</param>
    public void HitAction(TriggerState triggerState, string name, GameObject hitItem)
    {
        if (playerState is PlayerState.Idle or PlayerState.Dead || hitItem == null || hitItem.tag == "Untagged") return;
        if (triggerState == TriggerState.Stay)
        {
            if (name != "Wheel" || hitItem.tag != "Add") return;
            SettingsMgr.Instance.Vibrate(VibrateType.Continuous);
            rollerStickProxy.AddStickLength(Clock.fixedDeltaTime, true, true);
            if ((grown += Clock.fixedDeltaTime) < 1) return;
            grown -= 1;
            Tell("More");
        }
        else if (triggerState == TriggerState.Enter && hitItem != lastHitItem)
        {
            lastHitItem = hitItem;
            if (hitItem.tag == "Saw")
            {
                SettingsMgr.Instance.Vibrate(VibrateType.Medium);
                SoundMgr.Instance.PlaySound("saw");
                SwitchState(PlayerState.Dead);
            }
            else if (name == "Wheel") Touch(hitItem);
        }
    }

    void Touch(GameObject item)
    {
        if (item.tag == "Coin")
        {
            SoundMgr.Instance.PlaySound("getCoin");
            SettingsMgr.Instance.Vibrate(VibrateType.Little);
            item.SetActive(false);
            BattleCtrl.Instance.GetCoin();
            BattleCtrl.Instance.ShowEffect(item.transform.position, "Particle/fxGetCoin", 1);
        }
        else if (item.tag is "Obstacle" or "Obstacle2" && canHit)
        {
            canHit = false;
            SoundMgr.Instance.PlaySound("hit");
            if (item.tag == "Obstacle")
            {
                rollerStickProxy.ReduceLength(0.5f);
                Tell("Half");
                return;
            }
            SettingsMgr.Instance.Vibrate(VibrateType.Medium);
            rollerStickProxy.RemoveStackHeight(1, true, true);
            Tell("Less");
        }
    }
}
