/*
 * Shows the sign-in calendar and hands out the present of the current day. OnShow collects the
 * days from the children of parent, and Refresh fills them in and looks up the gun on offer. A
 * button leads to Grant, at once or after a film, which pays coins or diamonds through Pay or
 * gives a gun, then marks the day as taken and closes. The day number comes from AppData and
 * starts at 1, while the list starts at 0.
 */
using System.Globalization;

namespace RuduvOdururoEnter;

/// <summary>A present for each day. Nothing opens it, and nothing counts the days.</summary>
public class LoginDlg : BaseDlg
{
    const int Icons = 20;

    /// <summary>Numbers of the statistics' events.</summary>
    const int DayEvents = 10;

    /// <summary>Its children are the days.</summary>
    public Transform parent;
    public List<LoginInfo> infos = new();
    public Button DoubleBtn, GetBtn;

    /// <summary>They adorn the present day.</summary>
    public List<Transform> stars = new();

    /// <summary>The gun that the calendar offers; null when he has all.</summary>
    TankInfo tempTankInfo;

    static int today => AppData.Instance.loginNum;
    static bool BringsGun(int day) => day is 3 or 7 or 14;

    public override void OnShow(object param)
    {
        // Grant switches both off, so they have to be switched on again for the next showing.
        GetBtn.interactable = DoubleBtn.interactable = true;
        infos = parent.Cast<Transform>().Select(day => day.GetComponent<LoginInfo>()).ToList();
        Refresh();
        base.OnShow(param);
    }

    void Refresh()
    {
        tempTankInfo = UIManager.Instance.SearchGunLock();
        for (int i = 0; i < infos.Count; i++)
        {
            LoginInfo info = infos[i];
            info.index = i;
            info.day.text = string.Format(RuduvOdururoEnter.Instance.dayText, i + 1);
            if (BringsGun(i + 1) && tempTankInfo is not null)
                foreach (Image picture in info.rewardImage) picture.sprite = GunItem.Picture(tempTankInfo.id);
            // The amount is read from the label, on gun days too, so the text has to be a whole
            // number or the refresh throws.
            info.diaNum = int.Parse(info.rewardNum.text, CultureInfo.InvariantCulture);
            // On day 3 the indexes 0 and 1 are ticked off, and index 2 is the current one.
            info.got.SetActive(i < today - 1);
            info.current.SetActive(i == today - 1);
            if (i != today - 1) continue;
            foreach (Transform star in stars) star.SetParent(info.transform);
        }
        DoubleBtn.gameObject.SetActive(!BringsGun(today));
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "DoubleBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_4", isSeen =>
                {
                    if (isSeen) Grant(isDouble: true);
                });
                break;
            case "GetBtn":
                Grant(isDouble: false);
                break;
        }
    }

    void Grant(bool isDouble)
    {
        // With a day outside the calendar nothing is paid or marked, and the dialog stays open.
        if (today < 1 || today > infos.Count) return;
        if (!isDouble) SDKControl.Instance.DoStatistics((today + DayEvents).ToString(), "每日签到第" + today + "天领取");
        GetBtn.interactable = DoubleBtn.interactable = false;
        LoginInfo info = infos[today - 1];
        // The label decides first: if it is on, the day pays an amount, twice after a film. If it
        // is off, the day brings guns.
        if (info.rewardNum.gameObject.activeSelf) Pay(info, info.diaNum * (isDouble ? 2 : 1));
        else if (isDouble) DropGuns();
        else if (BringsGun(today) && tempTankInfo is not null) UIManager.Instance.GetGunMethod(0, tempTankInfo.id - 1, false);
        AppData.Instance.isGot = true;
        UIManager.Instance.HideDlg<LoginDlg>(false);
    }

    static void Pay(LoginInfo info, int amount)
    {
        Image first = info.rewardImage[0];
        // The name of the first picture picks the currency, so renaming it would turn coins into
        // diamonds.
        bool isCoins = first.name == "coin";
        TopDlg top = TopDlg._instance;
        UIAnimPool._instance.Create(isCoins ? 1 : 0, first.transform.position, isCoins ? top.coinImg : top.diamondsImg, Icons, amount, MainLayer._instance.RefreshNum, null, true);
    }

    static void DropGuns()
    {
        if (today == 3) Log.Info("第二天");
        for (int i = 0; i < 2; i++) AirportManager.Instance.BuyPlaneGiftBox(today == 3 ? 5 : AppData.Instance.curMaxTankLevel);
    }
}
