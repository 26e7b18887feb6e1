/*
 * Shows the week that holds the next sign-in and lets its award be taken, doubled after a film if
 * it is an amount. InitItem has to fill the items before ShowButtons reads their info. GetAward
 * looks for the item of the due day, which gives the award and has TaskMgr count the sign-in.
 */
namespace RunAndShootEnter;

/// <summary>A week of sign-ins; each day opens the next one.</summary>
public class SignInDlg : PopUp
{
    const int Week = 7;

    /// <summary>To close; to take the award twice, for a film; to take it; and the mark that today's was taken.</summary>
    public GameObject exitGo, doubleGo, normalGo, overGo;
    public List<SignInItem> itemList;

    static TaskMgr tasks => TaskMgr.Instance;

    public override void OnEnable()
    {
        InitItem();
        base.OnEnable();
        ShowButtons(tasks.JudgeSignInCondition());
    }

    void ShowButtons(bool isOpen)
    {
        exitGo.SetActive(!isOpen);
        overGo.SetActive(!isOpen);
        normalGo.SetActive(isOpen);
        // After 9 sign-ins, 9 % 7 = 2 is the place of day 10, the next one due.
        doubleGo.SetActive(isOpen && itemList[tasks.GetSignInNumber % Week].info.awardType is AwardType.Gold or AwardType.Power);
    }

    public void InitItem()
    {
        // Whole weeks are skipped: after 9 sign-ins, 9 / 7 * 7 + 1 = 8, so the items start at day
        // 8.
        int first = tasks.GetSignInNumber / Week * Week + 1;
        for (int i = 0; i < itemList.Count; i++)
        {
            itemList[i].day = first + i;
            itemList[i].InitData(tasks.GetSignInInfo(first + i), this, i + 1);
        }
    }

    public void GetAward(int multiple)
    {
        // Read before the loop, because GetAwardClick raises GetSignInNumber and the following
        // item would then match as well.
        int day = tasks.GetSignInNumber + 1;
        foreach (SignInItem item in itemList)
            if (item.day == day) item.GetAwardClick(multiple);
        ShowButtons(false);
        Shut();
    }

    public void Btn_OnGetAwardClick() => GetAward(1);
    public void Btn_OnDoubleGetAwardClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "2", CallBack);
    public void Btn_OnExitClick() => Shut();

    public void CallBack(bool isSuccess)
    {
        Clock.timeScale = 1;
        if (!isSuccess) return;
        tasks.UpdateTask(2, 1);
        GetAward(2);
    }
}
