/*
 * Keeps the hero's timed buffs, the lasting gains from dice and the effects that go with them. The
 * Open methods switch a buff on, and UpdateBuffTimes counts it out and switches it off.
 * AddDiceBuff adds to percentages from which fullHp and fullDamage work out his health and
 * strength on top of the values in PlayerDataMgr. TakeUpgrades works them out again when those
 * values have changed. After a throw, WaitControlCoroutine sets him running again.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>What makes him stronger for a while, and how that looks.</summary>
public partial class PlayerController
{
    /// <summary>How many times as much his bullets hurt.</summary>
    public float fireHurtUpRange = 2;
    public float fireHurtUpTime = 5;
    float curFireHurtTime;
    bool isFireHurtUp;

    /// <summary>Degrees to each side for the two bullets more.</summary>
    public float intervalAngle = 30;
    public float addBulletNumberTime = 5;
    float curAddBulletTime;
    bool isAddBulletBuff;

    public float shootSpeedUpTime = 5;
    float curShootSpeedTime;
    bool isShootSpeedUp;

    /// <summary>Percent for each eye of a die.</summary>
    public int attackUpPoint = 2, hpUpPoint = 2, recoverUpPoint = 10;
    /// <summary>
    /// The first two are sums of percent over all throws, not counts of throws; recoverUpTimes
    /// holds the last throw only.
    /// </summary>
    int attackUpTimes, hpUpTimes, recoverUpTimes;

    public GameObject attackUpEffect, hpUpEffect, recoverUpEffect;
    public Transform createUpEffectTrans;

    /// <summary>Seconds that he stands after a throw.</summary>
    public float diceStayTime = 2;

    public GameObject upGradeEffectGo, bigUpGradeEffectGo;
    public GameObject smokeEffectGo;
    public Transform smokeTrans;
    GameObject smokeEffectMode;
    public GameObject eatGoldEffect;

    public bool IsFireHurtUp => isFireHurtUp;
    public bool IsAddBulletBuff => isAddBulletBuff;
    public bool IsShootSpeedUp => isShootSpeedUp;

    /// <summary>
    /// Opening a buff that is already on starts its time from zero again, so spans do not add up.
    /// </summary>
    public void OpenFireHurtBuff() => (isFireHurtUp, curFireHurtTime) = (true, 0);
    public void OpenAddBulletBuff() => (isAddBulletBuff, curAddBulletTime) = (true, 0);
    public void OpenShootSpeedUpBuff() => (isShootSpeedUp, curShootSpeedTime) = (true, 0);

    /// <summary>
    /// Meant for one call a frame, because each call adds a whole deltaTime.
    /// </summary>
    void UpdateBuffTimes()
    {
        Count(ref isFireHurtUp, ref curFireHurtTime, fireHurtUpTime);
        Count(ref isAddBulletBuff, ref curAddBulletTime, addBulletNumberTime);
        Count(ref isShootSpeedUp, ref curShootSpeedTime, shootSpeedUpTime);

        static void Count(ref bool isOn, ref float time, float whole)
        {
            // While the buff is off, the test ends before time is added, so the next one begins at
            // zero.
            if (!isOn || (time += Clock.deltaTime) < whole) return;
            (isOn, time) = (false, 0);
        }
    }

    /// <param name="point">The eyes that were thrown.</param>
    public void AddDiceBuff(DiceAwardType type, int point)
    {
        float health = PlayerDataMgr.Instance.GetCurHp();
        if (type == DiceAwardType.RecoverHp)
        {
            recoverUpTimes = recoverUpPoint * point;
            // Healing is a share of the full health and stops at it. Three eyes at 10 percent each
            // heal 30 percent: 60 of 200.
            curHp = Math.Min(totalHp, curHp + (int)(totalHp * recoverUpTimes / 100f));
            CreateDiceEffect(recoverUpEffect);
        }
        else if (type == DiceAwardType.Hp)
        {
            hpUpTimes += hpUpPoint * point;
            // Has to follow the change of hpUpTimes, from which fullHp is worked out on each
            // reading.
            totalHp = fullHp;
            // He gains what the maximum gains, reckoned from the health without dice. Five eyes on
            // a first throw with 200 health add 10 percent: totalHp becomes 220 and curHp rises by
            // 20.
            curHp += (int)(hpUpPoint * point / 100f * health);
            CreateDiceEffect(hpUpEffect);
        }
        else if (type == DiceAwardType.AttackDamage)
        {
            attackUpTimes += attackUpPoint * point;
            // Worked out from the base value and the whole sum, so repeated throws add their
            // percentages and do not multiply one another.
            attackDamage = fullDamage;
            CreateDiceEffect(attackUpEffect);
        }
        curSteerNumber = 0;
        // Runs for each type of award, as it is what gives him back his run.
        StartTask(WaitControlCoroutine());
        PlayWindow.Instance.SetPlayerInfoAdd(attackUpTimes, hpUpTimes);
        SoundSys.Instance.PlaySoundByType(SoundType.GetDiceEffect);
    }

    // With what dice have added.
    int fullHp => (int)((hpUpTimes + 100) / 100f * PlayerDataMgr.Instance.GetCurHp());
    int fullDamage => (int)((attackUpTimes + 100) / 100f * PlayerDataMgr.Instance.GetCurDamage());

    /// <summary>Back from the shops: what was bought counts at once, and he stops showing off.</summary>
    public void TakeUpgrades()
    {
        // Needs the old totalHp, so it comes before the assignment. If the maximum goes from 200
        // to 230, a hero with 150 left gets 180, and his wounds stay as they were.
        curHp += fullHp - totalHp;
        (totalHp, attackDamage) = (fullHp, fullDamage);
        // Only the two showing-off clips are replaced; any other clip plays on.
        if (anim.IsPlaying("Upgrade") || anim.IsPlaying("Show_01")) CrossFadeAnimation(_forwardMode == ForwardMode.Run ? "Run" : "Stand");
    }

    public void CreateDiceEffect(GameObject effect)
    {
        if (effect != null) Copy(effect, createUpEffectTrans.position, Rotation.identity, createUpEffectTrans);
    }

    public IEnumerator WaitControlCoroutine()
    {
        // The pause ends here: play is switched on and he runs, whatever his mode was before.
        yield return Wait.Seconds(diceStayTime);
        GameMgr.Instance.isPlaying = true;
        _forwardMode = ForwardMode.Run;
        CrossFadeAnimation("Run");
    }

    public void CreateUpGradeEffect(bool isBigLevelUp)
    {
        SceneGen.Drop(isBigLevelUp ? bigUpGradeEffectGo : upGradeEffectGo, toGroundTrans.position, Rotation.identity);
        // A small step gets the effect only, without a change of clip.
        if (!isBigLevelUp) return;
        CrossFadeAnimation("Upgrade");
        Then("Show_01", 0);
    }

    public void PlayFrightAnimation()
    {
        CrossFadeAnimation("fright");
        Then("Show_01", 0.5f);
    }

    public void PlayEatGoldEffect()
    {
        // Activating an object that is still active does nothing, so it is switched off first to
        // start the effect afresh for each coin.
        eatGoldEffect.SetActive(false);
        eatGoldEffect.SetActive(true);
    }

    public void ControlSmokeEffect(bool isOpen)
    {
        // Copied at the first call and kept, so later calls only show or hide the same object.
        if (smokeEffectMode == null)
        {
            smokeEffectMode = Copy(smokeEffectGo, smokeTrans);
            smokeEffectMode.transform.localPosition = Vector3.zero;
        }
        smokeEffectMode.SetActive(isOpen);
    }

    public void ControlAddSppeedEffect()
    {
        if (addEffect != null) addEffect.transform.eulerAngles = GetComponent<Body>().velocity;
    }

    public IEnumerator EffectControl()
    {
        for (curTime = 0; curTime < 0.5f; curTime += Clock.deltaTime) yield return null;
        // The effect may already have been removed during the half second.
        if (addEffect != null) Destroy(addEffect);
    }
}
