using System.Collections;

namespace RunAndShootEnter;

/// <summary>How he strikes.</summary>
public partial class PlayerController
{
    /// <summary>One strike of the chain.</summary>
    [Serializable]
    public class ComboAnimStruct
    {
        public Clip clip;
        public GameObject effect;
        public Transform effectPos;
    }

    /// <summary>A dash ends so many seconds after its hit.</summary>
    const float HitLead = 0.5f;

    public Weapon weapon;
    public float attackCd;

    /// <summary>Seconds between two shots of his gun.</summary>
    public float attackInterval = 0.3f;

    /// <summary>Something that only bullets hurt is in reach. (See <see cref="WeaponTrigger"/>.)</summary>
    public bool isFire;
    public bool IsFire { get => isFire; set => isFire = value; }

    bool isCheackAttackState;
    float attackStateTime;

    /// <summary>Something has died: bullets on their way vanish.</summary>
    public event Action KillMonsterEvent;

    readonly Queue<int> attackQueue = new();

    /// <summary>Seconds between two strikes.</summary>
    public float attackIntervalTime = 0.5f;

    /// <summary>Of the present strike.</summary>
    float intervalTime = 1;
    float curAttackTime;
    Monster curAttackMonster;
    RunningTask attackCorotinue, AnimationAfterAttackCoroutine;

    public ComboAnimStruct[] comboAnimStructs;

    /// <summary>How far he is, over the time of a dash.</summary>
    public Curve moveCurve = Curve.EaseInOut(0, 0, 1, 1);

    /// <summary>Seconds after which the next strike counts from one again.</summary>
    public float comboTime = 1.5f;
    int iCombo;
    float lastComboTime;

    /// <summary>How far he strikes, and from how far a monster stops him.</summary>
    public float attackLength = 50, stopLength = 30;

    /// <summary>From farther away he dashes, up to here.</summary>
    public float sprintMinLength = 4;

    /// <summary>Strikes that met something since the last one that didn't.</summary>
    int attackBounsNum;

    public GameObject attackEffect;
    public Transform attackEffectTrans;

    public int attackDamage;
    bool isFirstGuideRayCast;

    /// <summary>He waits before a monster, which may die without him.</summary>
    bool isHeld;
    Monster holder;

    /// <summary>A tap.</summary>
    public void AttackSelf()
    {
        if (bControllable && (!isAttackBossMode || GuideMgr.Instance.IsFinishGuide(10))) UpdateAttackQueue();
    }

    public void UpdateAttackQueue()
    {
        if (Clock.time >= curAttackTime + attackIntervalTime && !IsAttackStatue()) AttackQueue_Show();
    }

    public bool IsAttackStatue() => _forwardMode is ForwardMode.Attack or ForwardMode.AttackSprint;

    /// <summary>The first thing ahead decides: a dead monster hides those behind it.</summary>
    public GameObject RayCastMonster(float length)
    {
        if (!Physics.Raycast(mTrans.position + Vector3.up, Vector3.forward, out RayHit hit, length, LayerMask.GetMask("L14"))) return null;
        return hit.collider.GetComponent<Monster>().Exists(out Monster monster) && !monster.isDie ? monster.gameObject : null;
    }

    void UpdateMonsterRayCast()
    {
        // In the air nothing stops him: he would hang there.
        if (_forwardMode == ForwardMode.Run && _updownMode == UpDownMode.None && RayCastMonster(stopLength).Exists(out GameObject monster))
        {
            _forwardMode = ForwardMode.Idle;
            Hold(monster.GetComponent<Monster>());
            CrossFadeAnimation("Stand");
            cameraFollow.SetCameraState(CameraFollow.State.backOff);
        }
        else if (isHeld && _forwardMode == ForwardMode.Idle && (holder == null || holder.isDie))
        {
            isHeld = false;
            RunOn();
        }
    }

    void Hold(Monster monster) => (isHeld, holder) = (true, monster);

    public void AttackQueue_Show()
    {
        isBackOff = isHeld = false;
        // Else he would run on in the middle of the strike.
        StopTask(goBackRunCoroutine);
        if (!RayCastMonster(attackLength).Exists(out GameObject target))
        {
            // What he rushes through breaks without a strike, and would kill him if that ended the rush.
            if (_forwardMode == ForwardMode.Spurt) return;
            CrossFadeAnimation("Attack_01");
            PlaySound(0);
            Then("Run", 0.3f);
            attackBounsNum = 0;
            _forwardMode = ForwardMode.Run;
            cameraFollow.SetCameraState(CameraFollow.State.normal);
            attackQueue.Clear();
            return;
        }
        curAttackTime = Clock.time;
        attackBounsNum++;
        cameraFollow.SetCameraState(CameraFollow.State.attack);
        _forwardMode = Math.Abs(mTrans.position.z - target.transform.position.z) > sprintMinLength ? ForwardMode.AttackSprint : ForwardMode.Attack;
        StopTask(attackCorotinue);
        attackCorotinue = StartTask(AttackCorotinue(target));
        CheckCombo();
    }

    IEnumerator AttackCorotinue(GameObject targetGo)
    {
        yield return null;
        if (targetGo == null)
        {
            ResetPlayerStatue(true);
            yield break;
        }
        curAttackMonster = targetGo.GetComponent<Monster>();
        int i = attackBounsNum % comboAnimStructs.Length;
        ComboAnimStruct strike = comboAnimStructs[i];
        PlaySound(i + 1);
        CrossFadeAnimation(strike.clip.name, true, true);
        Then("Stand", 0.2f);
        PlayEffect(strike.effect, strike.effectPos);
        intervalTime = strike.clip.length;

        if (_forwardMode == ForwardMode.AttackSprint) yield return Dash(targetGo);
        else if (_forwardMode == ForwardMode.Attack) yield return null;
        else yield break;
        // The monster answers nobody during a pause, and he would wait for it for ever.
        while (!GameMgr.Instance.isPlaying) yield return null;
        // From now on he is free: the corpse that flies ahead does not hold him.
        Hit(i);
    }

    IEnumerator Dash(GameObject targetGo)
    {
        Vector3 start = mTrans.position, monster = targetGo.transform.position;
        var end = new Vector3(monster.x, start.y, monster.z - sprintMinLength);
        for (float t = 0; t < intervalTime - HitLead;)
        {
            while (!GameMgr.Instance.isPlaying) yield return null;
            t += Clock.deltaTime;
            // It may have been removed on his way.
            if (targetGo == null || targetGo.transform.position.z - mTrans.position.z > sprintMinLength + 1)
                mTrans.position = Vector3.Lerp(start, end, moveCurve.Evaluate(t / intervalTime));
            mTrans.position = new Vector3(0, mTrans.position.y, mTrans.position.z);
            yield return null;
        }
    }

    void Hit(int strike)
    {
        // A bullet may have been faster, and the dead answer no more.
        if (curAttackMonster != null && !curAttackMonster.isDie) curAttackMonster.BeAttack(attackDamage, strike + 1, ResetPlayerStatue);
        else ResetPlayerStatue(true);
    }

    /// <summary>The monster answers a strike.</summary>
    public void ResetPlayerStatue(bool isDie)
    {
        if (!GameMgr.Instance.isPlaying) return;
        _forwardMode = isDie ? ForwardMode.Run : ForwardMode.Idle;
        if (!isDie) Hold(curAttackMonster);
        Then(isDie ? "Run" : "Stand", 0.3f);
        cameraFollow.SetCameraState(CameraFollow.State.normal);
    }

    public void CheckCombo()
    {
        iCombo++;
        lastComboTime = Clock.time;
        if (GuideMgr.Instance.IsFinishGuide(10)) ShowDynamicTextMgr.Instance.ShowCombo(iCombo);
    }

    public void UpdateCombo()
    {
        if (iCombo > 0 && Clock.time - lastComboTime > comboTime) iCombo = 0;
    }

    public void StartKillMonsterEvent()
    {
        KillMonsterEvent?.Invoke();
        isFire = false;
        attackCd = 0;
    }

    // Strikes are up to the player, shots to the component beside his gun.
    public void Attack() { }
    public void EndAttack() { }
    public void SetAttackInterval() { }
    public void UpdateAttackInterval() { }

    public void StartCheckAttackState() => (isCheackAttackState, attackStateTime) = (true, attackInterval);

    public void UpdateCheckAttackState()
    {
        if (!isCheackAttackState || (attackStateTime -= Clock.deltaTime) > 0) return;
        isCheackAttackState = false;
        CrossFadeAnimation("Run");
    }

    public void PlaySound(int indexId)
    {
        if (indexId is >= 0 and <= 4) SoundSys.Instance.PlaySoundByType(SoundType.Attack_00 + indexId);
    }

    public void PlayEffect(GameObject effect, Transform tf)
    {
        if (effect != null) Copy(effect, tf.position, Rotation.identity, mTrans);
    }

    public void CreateAttackEffect() => SceneGen.Drop(attackEffect, attackEffectTrans.position, Rotation.identity).SetActive(true);

    public IEnumerator SetAnimation(string aniStr, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        CrossFadeAnimation(aniStr);
    }

    /// <summary>The first monster in reach shows how to strike.</summary>
    public void UpdateGuideRayCast()
    {
        if (isFirstGuideRayCast || GuideMgr.Instance.IsFinishGuide(4) || RayCastMonster(attackLength) == null) return;
        isFirstGuideRayCast = true;
        UIMgr.Instance.ShowTip(UITipId.ForceGuideTip, Params.Factory.Create(4));
    }
}
