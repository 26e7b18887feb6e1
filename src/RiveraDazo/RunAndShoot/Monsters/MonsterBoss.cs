using System.Collections;

namespace RunAndShootEnter;

/// <summary>
/// The boss of the arena. He stands in the middle of its disc, announces each blow by a fan on the ground, and does not turn while it
/// fills: who turns the floor meanwhile turns the blow away.
/// </summary>
public class MonsterBoss : Monster
{
    /// <summary>A kind of attack.</summary>
    [Serializable]
    public struct BossAttackInfo
    {
        /// <summary>Its rays are drawn, to try it out.</summary>
        public bool isShow;

        /// <summary>Seconds from the warning to the blow.</summary>
        public float handsUpTimer;

        /// <summary>Of the fan: degrees, size, and gaps between its rays.</summary>
        public float rayCastAngle, rayCastRadius;
        public int rayCastStep;
        public GameObject warningCircles;
        public Clip attackClips;
        public GameObject attackEffect;
        public Transform attackPos;
        public Color rayCastColor;

        /// <summary>Something else that moves with it.</summary>
        public ClipPlayer otherAni;
        public Clip otherAniClips;
    }

    /// <summary>A step of his plan.</summary>
    [Serializable]
    public struct AttackCompose
    {
        public int attackID;

        /// <summary>Seconds until the next one may begin.</summary>
        public float intervalTime;
    }

    /// <summary>He wakes when the hero is so near.</summary>
    const float WakeDistance = 100;

    /// <summary>Kept: fans up to this size reach less far.</summary>
    const float ShortFan = 13, ShortReach = 6;

    public BossAttackInfo[] attaclInfos;

    /// <summary>Where the fan begins, and where it looks.</summary>
    public Transform areaTrans;
    public float maxDistance = 40;
    public bool isAttacking;

    public bool isStartAttack;

    /// <summary>The next kind of attack, and the step of the plan.</summary>
    public int attackId, attackNumber;

    /// <summary>Seconds that he takes to face the hero again.</summary>
    public float totalRotateTime = 4;
    public float curRotateTime;
    Rotation targetQuaternion, lastQuaternion;
    public AttackCompose[] attackCompose;

    /// <summary>With this share of his hit points left he attacks after that share of the time.</summary>
    public float hpWarningPercent = 0.25f, intervalPercent = 0.75f;
    public Transform attackEffectParent;

    /// <summary>The present blow reaches so far that no step back leaves it.</summary>
    public bool isFanLong => attaclInfos[attackId].rayCastRadius > ShortFan;

    /// <summary>Left behind.</summary>
    public GameObject diceBoxGo;

    /// <summary>How he wakes. (The name is fixed.)</summary>
    public Clip readlyClip;
    public float waitReadyTime = 3;
    public bool isFirstEnter;

    /// <summary>A special attack comes every so many seconds.</summary>
    public float outBreakCd = 30;
    public int outBreakAttackId;
    public float curOutBreakCd;
    public Material bossMat;
    public Color normalColor = Color.white, beAttackColor = Color.red;
    public SoundClip attackClips_boss;
    public GameObject showTimeEffect;

    public override void OnDisable()
    {
        base.OnDisable();
        if (hero != null) hero.OnSteerRotateAction -= ReSetRotateTime;
    }

    public override void InitData()
    {
        HideWarnings();
        isAttacking = false;
        base.InitData();
        lastQuaternion = targetQuaternion = transform.localRotation;
        attackId = attackCompose[attackNumber].attackID;
        hero.OnSteerRotateAction += ReSetRotateTime;
        if (hpMode != null) hpMode.SetActive(false);
        if (bossMat != null)
        {
            bossMat.SetFloat("_ClipSize", 1);
            bossMat.SetColor("_BaseCol", normalColor);
        }
        isPlayAttackFly = false;
    }

    void HideWarnings()
    {
        foreach (BossAttackInfo one in attaclInfos) one.warningCircles.SetActive(false);
    }

    public override void Start() { }

    public override void Update()
    {
        if (!isActive) return;
        base.Update();
        if (Vector3.Distance(transform.position, hero.mTrans.position) < maxDistance) Attack();
        Rotate();
        BeforePlayerAttackReady();
        if (isFirstEnter) PlayWindow.Instance.UpdateBossHP((float)hp / totalHP);
    }

    public void BeforePlayerAttackReady()
    {
        if (!isFirstEnter && hero.isAttackBossMode && Vector3.Distance(transform.position, hero.mTrans.position) <= WakeDistance) StartTask(BossReadyCoroutine());
    }

    public IEnumerator BossReadyCoroutine()
    {
        isFirstEnter = true;
        ActionMgr.Instance.OnAttackBossStep_Three_Action?.Invoke();
        if (readlyClip != null) anim.CrossFade(readlyClip.name, 0.2f);
        Show(showTimeEffect, transform);
        SoundSys.Instance.PlaySoundByType(SoundType.BossAttackOn);
        if (bossMat != null) bossMat.TweenFloat("_ClipSize", 0, 2).TiedTo(gameObject);
        yield return Wait.Seconds(waitReadyTime);
        anim.Queue(attackEndClip.name, 0.2f);
        isStartAttack = true;
        hero.StartAttactBoss();
        curOutBreakCd = Clock.time;
        SoundSys.Instance.PlayBGMusic(BgMusicType.play);
    }

    public void Attack()
    {
        if (!isStartAttack || attackCd > Clock.time) return;
        BossAttackInfo now = attaclInfos[attackId];
        CrossFadeAnimation(now.attackClips.name);
        if (now.otherAni != null) now.otherAni.CrossFade(now.otherAniClips.name, 0.2f);
        attackCd = Clock.time + attackCompose[attackNumber].intervalTime * (IsWarningHp() ? intervalPercent : 1);
        StartTask(AttackCorotinue());
    }

    public IEnumerator AttackCorotinue()
    {
        BossAttackInfo now = attaclInfos[attackId];
        HideWarnings();
        now.warningCircles.SetActive(true);
        isAttacking = true;
        now.warningCircles.GetComponent<AttackSector>().StartScaleChange(now.handsUpTimer, now.rayCastRadius);
        GuideMgr guide = GuideMgr.Instance;
        if (!guide.IsFinishGuide(7)) ShowGuide(7);
        else if (!guide.IsFinishGuide(9)) ShowGuide(9);
        yield return GameMgr.Instance.Played(now.handsUpTimer);

        if (now.attackEffect != null) Copy(now.attackEffect, now.attackPos.position, now.attackPos.rotation, attackEffectParent != null ? attackEffectParent : transform.parent);
        if (attackClips_boss != null) SoundSys.Instance.PlaySound(attackClips_boss);
        if (MonsterRayCast()) HurtHero();
        if (guide.IsFinishGuide(7) && !guide.IsFinishGuide(8)) ShowGuide(8);
        if (guide.IsFinishGuide(9) && !guide.IsFinishGuide(10)) ShowGuide(10);
        now.warningCircles.SetActive(false);
        isAttacking = false;
        ChooseNext();
    }

    static void ShowGuide(int step) => UIMgr.Instance.ShowTip(UITipId.ForceGuideTip, Params.Factory.Create(step));

    void ChooseNext()
    {
        attackNumber = (attackNumber + 1) % attackCompose.Length;
        attackId = attackCompose[attackNumber].attackID;
        if (Clock.time - curOutBreakCd > outBreakCd) (attackId, curOutBreakCd) = (outBreakAttackId, Clock.time);
        attackId = Math.Clamp(attackId, 0, attaclInfos.Length - 1);
    }

    public bool IsWarningHp() => (float)hp / totalHP <= hpWarningPercent;

    /// <returns>The present blow meets the hero.</returns>
    public bool MonsterRayCast()
    {
        if (areaTrans == null) areaTrans = transform;
        BossAttackInfo now = attaclInfos[attackId];
        float reach = isFanLong ? now.rayCastRadius : ShortReach;
        bool isHit = false;
        for (int i = 0; i <= now.rayCastStep; i++)
        {
            Vector3 way = Rotation.Euler(0, now.rayCastAngle * ((float)i / now.rayCastStep - 0.5f), 0) * areaTrans.forward;
            isHit |= Physics.Raycast(areaTrans.position, way, reach, LayerMask.GetMask("L12"));
        }
        return isHit;
    }

    /// <summary>The floor has turned by so many degrees, and he with it.</summary>
    public void ReSetRotateTime(float angle, float totalTime)
    {
        lastQuaternion = Rotation.AngleAxis(-angle, transform.up) * lastQuaternion;
        targetQuaternion = new Rotation(0, lastQuaternion.y, 0, lastQuaternion.w);
        curRotateTime = 0;
    }

    public void Rotate()
    {
        if (isAttacking || curRotateTime >= totalRotateTime) return;
        curRotateTime += Clock.deltaTime;
        transform.localRotation = Rotation.Slerp(transform.localRotation, targetQuaternion, Math.Min(1, curRotateTime / totalRotateTime));
    }

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        if (!isAttacking) PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
        TwinkleColor();
    }

    public void TwinkleColor()
    {
        if (bossMat == null) return;
        Tweens.Sequence().Append(bossMat.TweenColor(beAttackColor, 0.1f, "_BaseCol")).Append(bossMat.TweenColor(normalColor, 0.1f, "_BaseCol")).TiedTo(gameObject);
    }

    public override void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        if (isDie) return;
        base.Die(dieEffect, End, 0);
        HideWarnings();
        // The run is won, though he has yet to fall.
        SceneControl.Instance.Win();
        ActionMgr.Instance.OnAttackBossStep_Four_Action?.Invoke();
    }

    void End()
    {
        if (diceBoxGo != null) Copy(diceBoxGo, transform.position + transform.forward * 3, Rotation.identity, transform.parent).SetActive(false);
        hero.SwitchEndGame(true);
    }
}
