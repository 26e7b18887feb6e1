/*
 * Shows one day of SignInDlg with its award and state, and gives the award when the dialog asks
 * for it. The dialog sets day and then calls InitData, which draws the award in RevertData and the
 * state in Refresh. Refresh copies the number of sign-ins and whether today's is open from
 * TaskMgr; GetAwardClick checks these copies, and the event it raises makes the enabled items copy
 * them anew.
 */
namespace RunAndShootEnter;

/// <summary>A day of the week, and its award.</summary>
public class SignInItem : Component
{
    public DayType dayType = DayType.One;

    /// <summary>Counted from the first sign-in of all; rows repeat.</summary>
    public int day;
    public Label dayText;

    /// <summary>One of them shows the award.</summary>
    public GameObject goldIcon, powIcon;
    public Image trailImage, gunImage;
    public GameObject modeParent;
    GameObject mode;
    public Label mesText;
    public Image loadImage;
    public Sprite[] loadSprites;

    /// <summary>Not yet; today; taken. (The last name is fixed.)</summary>
    public GameObject maskGo, selectGo, gouGo;
    public SignInInfo info;
    SignInDlg signInDlg;
    int curNumber = 1;

    /// <summary>Today's award waits.</summary>
    bool isNotGet;

    static RunAndShootEnter texts => RunAndShootEnter.Instance;

    public override void OnEnable() => ActionMgr.Instance.OnSignInRefreshAction += Refresh;
    public override void OnDisable() => ActionMgr.Instance.OnSignInRefreshAction -= Refresh;

    public void InitData(SignInInfo info, SignInDlg dlg, int index)
    {
        (this.info, signInDlg, dayType) = (info, dlg, (DayType)index);
        RevertData();
    }

    public void RevertData()
    {
        // DayType counts from 1 and the texts from 0, so the third day takes the text at index 2.
        dayText.text = texts.days.Split('|')[(int)dayType - 1];
        AwardType type = info.awardType;
        goldIcon.SetActive(type == AwardType.Gold);
        powIcon.SetActive(type == AwardType.Power);
        trailImage.gameObject.SetActive(type == AwardType.Trailing);
        gunImage.gameObject.SetActive(type == AwardType.Gun);
        modeParent.SetActive(type == AwardType.PlayMode);
        mesText.gameObject.SetActive(type is AwardType.Gold or AwardType.Power);
        switch (type)
        {
            case AwardType.Gold: mesText.text = texts.goldAward + Common.ConvertIntToString(info.number); break;
            case AwardType.Power: mesText.text = texts.powerAward + info.number; break;
            case AwardType.Trailing: trailImage.sprite = Exhibit.TrailIcon(info.number); break;
            case AwardType.Gun: gunImage.sprite = Exhibit.GunIcon(info.number); break;
            case AwardType.PlayMode: Exhibit.Put(ref mode, Exhibit.Body(info.number), modeParent.transform); break;
        }
        loadImage.sprite = loadSprites[(int)dayType - 1];
        Refresh();
    }

    public void Refresh()
    {
        // An item that no dialog has filled yet may hear the event too, and has no award or day to
        // show.
        if (signInDlg == null) return;
        (curNumber, isNotGet) = (TaskMgr.Instance.GetSignInNumber, TaskMgr.Instance.JudgeSignInCondition());
        // One mark shows for each day. After 9 sign-ins, days up to 9 have gouGo and days from 11
        // on maskGo; day 10 has selectGo while today's sign-in is open, otherwise maskGo.
        bool isNext = day == curNumber + 1;
        gouGo.SetActive(day <= curNumber);
        selectGo.SetActive(isNext && isNotGet);
        maskGo.SetActive(day > curNumber + 1 || (isNext && !isNotGet));
    }

    // The dialog's own button takes it.
    public void Btn_OnGetAwardClick() { }

    public void GetAwardClick(int mul)
    {
        // Lets only the due day through, and only while its award waits.
        if (!isNotGet || day != curNumber + 1) return;
        GetCurAward(mul);
        // Has to come before the event, since Refresh reads the new number and time from TaskMgr.
        // That clears isNotGet, so a second call gives nothing.
        TaskMgr.Instance.GetSignInAward();
        ActionMgr.Instance.OnSignInRefreshAction?.Invoke();
    }

    /// <summary>
    /// Only amounts are multiplied. Otherwise the number names a thing, and doubling body 4 would
    /// give body 8.
    /// </summary>
    public void GetCurAward(int multiple) => Award.Give(info.awardType, info.awardType is AwardType.Gold or AwardType.Power ? multiple * info.number : info.number);
    public void PlayEfffect() => SkinSys.Instance.ChangeModeAni();
}
