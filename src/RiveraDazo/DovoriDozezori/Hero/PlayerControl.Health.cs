using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>What he can take, and what he deals out.</summary>
public partial class PlayerControl
{
    /// <summary>So slow is time while he strikes.</summary>
    const float SlowMotion = 0.08f;

    /// <summary>Up to so many hit points are shown one by one.</summary>
    const int FewHits = 3;

    public float bloodVolume, maxbloodVolume = 300;
    public float attackNum = 135;

    /// <summary>What the items of a run have given him.</summary>
    public float ATK_UP, DAMAGE_REDUCE, skill_5, skill_6, skill_7, skill_3, skill_1;
    public bool REWARD_UP, ATK_HIKE;
    public HealthBar enpcHealthBar;
    public Image hpImg, DAMAGE_REDUCESlider;

    /// <summary>A shield that takes damage first, and how strong it was.</summary>
    public float otherHp, otherHpMax;

    /// <summary>Holds the numbers that rise from him.</summary>
    public GameObject bloodLossParent;
    [NotStored] public List<EfItem> efItemList = new();

    /// <summary>Frames.</summary>
    public int invincibleTime = 180, invincibleToTime;
    public AnimName attackName = AnimName.AiWalk;

    /// <summary>Single hearts, and a number for those who have more.</summary>
    public List<GameObject> showHpType = new(), hpIconList = new();
    public TextMesh hpNumText;

    /// <summary>Seconds of game time that are slow after a blow.</summary>
    public float recoveryTime = 0.06f;
    public int showHpTypeId;

    void StayUnhurt()
    {
        if (invincible && ++invincibleToTime >= invincibleTime) (invincibleToTime, invincible) = (0, false);
        baohuzhao.SetActive(invincible);
    }

    public void Attack()
    {
        SoundManager.instance.Play(SoundId.Player_ATK1);
        Clock.timeScale = SlowMotion;
        attackName = (data.tryType == TryType.Weapon ? data.tryId : data.weaponId) switch
        {
            0 or 2 or 3 => AnimName.atk01,
            1 => AnimName.atk02,
            4 => AnimName.atk04,
            5 => AnimName.atk05,
            6 => AnimName.atk06,
            _ => attackName,
        };
        PlayAnim(attackName, true);
        StartTask(NormalTimeSoon());
        if (SoundManager.instance.isVibrationOn) Input.Vibrate();
    }

    /// <summary>Kept: of several blows at once the first one ends the slow motion.</summary>
    IEnumerator NormalTimeSoon()
    {
        yield return Wait.Seconds(recoveryTime);
        Clock.timeScale = 1;
    }

    /// <summary>The flash of a blow, at its moment in the clip.</summary>
    public void CreateItemEfPool()
    {
        int effect = data.weaponId switch { >= 0 and <= 3 => 1, 4 => 17, _ => -1 };
        if (effect >= 0) EfPool.instance.CreateItem(effect, attackHitPoint.transform.position, attackHitPoint.transform);
    }

    /// <summary>All his strength, as the record has it, and no items.</summary>
    public void Recovery()
    {
        attackNum = data.atk;
        maxbloodVolume = bloodVolume = data.maxbloodVolume;
        REWARD_UP = ATK_HIKE = false;
        ATK_UP = DAMAGE_REDUCE = otherHp = otherHpMax = skill_5 = skill_6 = skill_7 = skill_3 = skill_1 = 0;
        TestTry();
        enpcHealthBar.SetUp(maxbloodVolume);
        if (RunDlg.instance != null) RunDlg.instance.RefreshAtkHp();
        Hp();
    }

    /// <summary>Something may be on trial for one level.</summary>
    void TestTry()
    {
        if (data.tryType == TryType.Hero)
        {
            for (int i = 0; i < playerList.Count; i++) playerList[i].SetActive(i == data.tryId);
            maxbloodVolume = bloodVolume = ConfigManager.instance.SkinConfig.GetInfo(data.tryId).hp;
        }
        else if (data.tryType == TryType.Weapon) attackNum = ConfigManager.instance.weaponConfig.GetInfo(data.tryId).atk;
    }

    public void Hp()
    {
        hpNumText.text = "x" + (int)bloodVolume;
        showHpTypeId = bloodVolume > FewHits ? 1 : 0;
        for (int i = 0; i < showHpType.Count; i++) showHpType[i].SetActive(i == showHpTypeId);
        for (int i = 0; i < hpIconList.Count; i++) hpIconList[i].SetActive(bloodVolume - 1 >= i);
        if (RunDlg.instance != null) RunDlg.instance.RefreshAtkHp();
    }

    public void ReduceBloodVolume(float damage)
    {
        if (invincible || dieBool || isWon || stopBool) return;
        RunDlg.instance.tophpShowBool = true;
        damage = Math.Max(0, damage);
        EfPool.instance.CreateItem(4, bloodLossParent.transform.position, bloodLossParent.transform, (int)damage);
        float through = damage;
        if (otherHp > 0)
        {
            otherHp -= damage;
            through = Math.Max(0, -otherHp);
            ShowShield(otherHp / otherHpMax);
        }
        bloodVolume -= through;
        enpcHealthBar.value -= through;
        if (bloodVolume > 0)
        {
            SoundManager.instance.Play(SoundId.Player_atked);
            if (!moveBoolIng) PlayAnim(AnimName.Wound, true);
        }
        Hp();
        if (bloodVolume <= 0) Die(false);
        if (otherHp <= 0) HideShield();
    }

    public void AddOtherHp(float value)
    {
        otherHpMax = maxbloodVolume;
        otherHp += maxbloodVolume * value;
        ShowShield(otherHp / maxbloodVolume);
    }

    void ShowShield(float share)
    {
        DAMAGE_REDUCESlider.fillAmount = share;
        DAMAGE_REDUCESlider.gameObject.SetActive(true);
    }

    /// <summary>Takes the shield away with its bar.</summary>
    public void HideShield()
    {
        otherHp = otherHpMax = 0;
        DAMAGE_REDUCESlider.gameObject.SetActive(false);
    }

    /// <param name="timeOver">Nobody hurt him: time or steps ran out.</param>
    public void Die(bool timeOver)
    {
        // A second blow in the same frame would start a second ending.
        if (dieBool || isWon) return;
        bloodVolume = 0;
        gameOver = dieBool = true;
        // He falls on his back: not into a wall.
        if (Physics.Raycast(rayPoint.transform.position, -body.forward, 1, DatasInfo.instance.layerMask)) QuMoveObj(body.rotation * quDown);
        PlayAnim(timeOver ? AnimName.Lose : AnimName.Die, true);
        if (!timeOver) SoundManager.instance.Play(SoundId.Player_dead);
        gameStart = false;
        ScenesInfo.instance.StartTask(ScenesInfo.instance.OutTime2());
        StartTask(HideHpSoon());
        enpcHealthBar.gameObject.SetActive(false);
        UIManager.instance.HideMoveTips();
    }

    static IEnumerator HideHpSoon()
    {
        yield return Wait.Seconds(1);
        RunDlg.instance.tophpShowBool = false;
    }

    public void HideEfItemList()
    {
        foreach (EfItem number in efItemList) number.restore();
        efItemList = new();
    }
}
