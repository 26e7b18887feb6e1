/*
 * Draws the number first and lets the animation only reveal it: OnSetAwardInfo picks the eyes,
 * sets texts and face, and starts the roll, whose callback shows the icon. The hero gets nothing
 * until Btn_OnSureClick, so a throw repeated after a film replaces the first one.
 */
namespace RunAndShootEnter;

/// <summary>Throws the chosen die and tells what it gives.</summary>
public class DiceAwardInfo : Component
{
    public DiceAwardDlg diceDlg;
    public Label titleText, infoText;

    /// <summary>The face that came up.</summary>
    public Image icon;
    public DiceAnimationCtrl diceAniCtrl;

    /// <summary>Offers a better throw for a film. (The name is fixed.)</summary>
    public GameObject vedioButton;
    public int diceTimes = 1, curDiceType;

    /// <param name="isNormal">Otherwise four eyes are the least.</param>
    public void OnSetAwardInfo(int type, bool isNormal)
    {
        curDiceType = type;
        icon.gameObject.SetActive(false);
        diceAniCtrl.gameObject.SetActive(true);
        diceTimes = Chance.Range(isNormal ? 1 : 4, 7);
        // Hidden after a film's throw, so that one can't be bettered again.
        vedioButton.SetActive(isNormal);
        string[] titles = RunAndShootEnter.Instance.diceTitles.Split('|'), infos = RunAndShootEnter.Instance.diceInfos.Split('|');
        // Three eyes at 5 percent each put 15 into the text. Both lists are split at the bar and
        // need an entry for the same types.
        if (type < titles.Length) (titleText.text, infoText.text) = (titles[type], string.Format(infos[type], diceTimes * DiceAwardDlg.PercentOf(type)));
        foreach (IconMessage die in diceDlg.iconImageList)
            if ((int)die.awardType == type) icon.sprite = die.iconArrays[diceTimes - 1];
        diceAniCtrl.PlayerAnimation(type, () => icon.gameObject.SetActive(true));
    }

    public void Btn_OnSureClick()
    {
        PlayerController.Instance.AddDiceBuff((PlayerController.DiceAwardType)curDiceType, diceTimes);
        diceDlg.OnHide();
    }

    public void Btn_OnVedioAgainClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "24", CallBack);

    public void CallBack(bool isSuccess)
    {
        // Without success the throw already shown stays valid.
        if (isSuccess) OnSetAwardInfo(curDiceType, false);
    }

    public void PlayDiceAnimationBack() { }
}
