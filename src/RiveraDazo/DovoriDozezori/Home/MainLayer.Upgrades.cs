/*
 * Sells levels of attack, health and offline income. UpLvInit works out prices and gains from the
 * levels in AppData and redraws everything; Up checks the money, SkillAd shows a film instead, and
 * both end in NowUp, which raises the level and calls UpLvInit again. UpInfo keeps the prices on
 * show, which Up charges, and the levels drawn last, so UpLvInit has to run before the first
 * purchase.
 */
namespace DovoriDozezoriEnter;

/// <summary>Attack, strength, and what comes in while the player is away: each level costs more than the one before.</summary>
public partial class MainLayer
{
    /// <summary>
    /// A label rests at 0.83 and swells to full size for a moment when its level has changed.
    /// </summary>
    static readonly Vector3 big = Vector3.one, natural = new(0.83f, 0.83f, 0.83f);

    public UpInfo upInfo = new();
    public int nowAtkNum, addAtkNum, nowHpNum, addHpNum, nowOffLineNum, addOffLineNum;
    Tween mAtkSequence, mHpSequence, mOffLineSequence;

    /// <summary>Of what is being bought.</summary>
    public int needMoneyNum, upLv;

    /// <summary>
    /// Level 0 costs 100; with a basicUp of 0.5, level 3 costs 250.
    /// </summary>
    static int Cost(int level) => (int)((DatasInfo.instance.basicUp * level + 1) * 100);

    /// <summary>What a level gives, and how much more the next one does.</summary>
    static (int now, int more) Gain(float step, int basic, int level)
    {
        // Fractions are dropped before the difference is taken, so now and more add up to what the
        // next level will show. A step of 0.25 on a base of 10 at level 1 gives 12 (from 12.5),
        // the next level 15, so more is 3.
        int now = (int)((step * level + 1) * basic);
        return (now, (int)((step * (level + 1) + 1) * basic) - now);
    }

    public void UpLvInit()
    {
        (AppData data, DatasInfo numbers, UpInfo up) = (ThisAppData, DatasInfo.instance, upInfo);
        up.upAtkMoneyText.text = (up.upAtkMoney = Cost(data.atkLv)).ToString();
        up.upHpMoneyText.text = (up.upHpMoney = Cost(data.hpLv)).ToString();
        up.upOffLineMoneyText.text = (up.upOffLineMoney = Cost(data.offLineLv)).ToString();
        // Button 1 stands for too little money, button 0 for enough; having exactly the price is
        // enough.
        ShowUpBtnType(UpType.atk, data.moneyNum < up.upAtkMoney ? 1 : 0);
        ShowUpBtnType(UpType.hp, data.moneyNum < up.upHpMoney ? 1 : 0);
        ShowUpBtnType(UpType.offLine, data.moneyNum < up.upOffLineMoney ? 1 : 0);
        (nowAtkNum, addAtkNum) = Gain(numbers.addAtkNum, numbers.basicAtk, data.atkLv);
        (nowHpNum, addHpNum) = Gain(numbers.addHpNum, numbers.basicHp, data.hpLv);
        (nowOffLineNum, addOffLineNum) = Gain(numbers.addOffLineNum, numbers.basicOffLine, data.offLineLv);
        // The levels drawn last are compared here and overwritten at the end of the method.
        // Overwritten sooner, no change would be noticed and no number would count up.
        CountUp(ref mAtkSequence, up.nowAtk, "", nowAtkNum, addAtkNum, data.atkLv != up._atkLv);
        CountUp(ref mHpSequence, up.nowHp, "", nowHpNum, addHpNum, data.hpLv != up._hpLv);
        CountUp(ref mOffLineSequence, up.nowOffLine, "+", nowOffLineNum, addOffLineNum, data.offLineLv != up._offLineLv);
        up.addAtk.text = "+" + addAtkNum;
        up.addHp.text = "+" + addHpNum;
        TakeOver(nowHpNum, nowAtkNum);
        (up._atkLv, up._hpLv, up._offLineLv) = (data.atkLv, data.hpLv, data.offLineLv);
    }

    static void CountUp(ref Tween running, Label label, string sign, int now, int more, bool isNew)
    {
        // An older count must stop first, or two would write to the same label.
        running?.Stop();
        label.text = sign + now;
        if (!isNew) return;
        label.transform.TweenScale(big, 0.1f).OnEnd(() => label.transform.TweenScale(natural, 0.1f));
        // Starts below the new value by the gain of the next level, which equals the last gain but
        // for rounding: with 25 now and 5 more it counts from 20 to 25.
        float shown = now - more;
        running = Tweens.To(() => shown, v => label.text = sign + (int)(shown = v), now, 0.15f).TiedTo(label);
    }

    public void ShowUpBtnType(UpType upType, int showId)
    {
        List<GameObject> buttons = upType switch { UpType.atk => upInfo.upAtkBtnList, UpType.hp => upInfo.upHpBtnList, _ => upInfo.upOffLineBtnList };
        for (int i = 0; i < buttons.Count; i++) buttons[i].SetActive(i == showId);
    }

    public void Up(UpType upType)
    {
        (needMoneyNum, upLv) = upType switch
        {
            UpType.atk => (upInfo.upAtkMoney, ThisAppData.atkLv),
            UpType.hp => (upInfo.upHpMoney, ThisAppData.hpLv),
            _ => (upInfo.upOffLineMoney, ThisAppData.offLineLv),
        };
        // The price was copied from UpInfo just above, so what is charged is what the button
        // showed.
        if (ThisAppData.moneyNum < needMoneyNum) NoMoney();
        else NowUp(upType, true);
    }

    public void NoMoney()
    {
        str = ThisAppData.languageType == LanguageType.Chinese ? "金钱不足!" : "currency shortage!";
        UIManager.instance.ShowDlg<TipDlg>(new Dictionary<string, object> { ["_text"] = str });
    }

    /// <summary>
    /// An unseen film leaves level and money alone.
    /// </summary>
    public void SkillAd(UpType upType) => SDKControl.Instance.ShowFilm("additiveAD", seen =>
    {
        if (seen) NowUp(upType, false);
    });

    /// <param name="money">It is paid for; otherwise a film was seen.</param>
    public void NowUp(UpType upType, bool money)
    {
        SDKControl.Instance.Count("5", upType.ToString(), (upType.ToString(), upLv));
        SoundManager.instance.Play(SoundId.LV_up);
        ClipPlayer glow = upInfo.upAnim;
        glow.gameObject.SetActive(true);
        glow.Play("MainGuang");
        RewardPlayer.instance.PlayAnim();
        // The glow is switched off again when its clip has ended.
        StartTask(UIManager.instance.AnimListener(glow, "MainGuang", () => glow.gameObject.SetActive(false)));
        if (upType == UpType.atk) ThisAppData.atkLv++;
        else if (upType == UpType.hp) ThisAppData.hpLv++;
        else ThisAppData.offLineLv++;
        // needMoneyNum still holds the price of the level just bought, though the level has
        // already risen.
        if (money) ThisAppData.moneyNum -= needMoneyNum;
        // Comes last, because it reads the new level and the money that is left, and both decide
        // which buttons show.
        UpLvInit();
    }
}
