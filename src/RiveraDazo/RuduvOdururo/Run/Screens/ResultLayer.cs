/*
 * Shows how a road ended and leads away from it. OnShow gets the reward from Reward, fills the
 * labels and picks the passed or the failed side; OnBtnListener then takes one press, guarded by
 * isTouch. What follows is a chain of callbacks: Earn lets coins fly where they are due, Back
 * plays the closing clip, and Retry, GoOn or GoHome ends in Rebuild, which starts the game anew
 * and shows the next layer after a black clip. Earn pays the coinNum that OnShow stored, so OnShow
 * has to come first.
 */
namespace RuduvOdururoEnter;

/// <summary>After a road with a shop at its end: the coins, and what next. Such an end has no card of the client's.</summary>
public class ResultLayer : BaseLayer
{
    /// <summary>
    /// GetDiamDlg reaches diaText through this, so the layer must have woken before that dialog
    /// pays out.
    /// </summary>
    public static ResultLayer _instance;

    /// <summary>A button has been pressed; the others wait for the next showing.</summary>
    public bool isTouch;
    public GameObject EndShopUI, BG;
    public Label diaText;
    public ClipPlayer resultAnima;
    public GameObject isHostageDead, AdNextBtn, Pass, Failed;
    public Label point;
    public ClipPlayer black;
    public GameObject endPos;
    public Label coinText, getCoin;
    public Transform startPos;
    public Label killText;
    public int coinNum;
    public Label getCoinText, getCoin5Text, headPer, moreDia;
    public int moreNum;

    public override void Awake() => _instance = this;

    /// <summary>Coins of a road, and the part of them that is for head shots.</summary>
    /// <param name="cp">The level.</param>
    public static (int coins, int more, int rate) Reward(int cp, bool isBoss, int kills, int hits, int heads)
    {
        // A boss level 10 gives 8 * 8 * 20 / 10 = 128, whatever the kills. A normal level 10 with
        // 8 kills gives 2 * 2 * 8 + 5 = 37. The cast drops fractions.
        int coins = isBoss ? (int)((cp - 2f) * (cp - 2f) * 20 / cp) : (int)((cp * 0.1f + 1) * (cp * 0.1f + 1) * kills + 5);
        // Without hits there is nothing to divide by, so the rate is 0. Three head shots in 4 hits
        // give 75.
        int rate = hits == 0 ? 0 : (int)((float)heads / hits * 100);
        (int bonus, int weight) = isBoss ? (5, 2) : (3, 3);
        // With 3 head shots, a normal level 10 gives 3 + 30 + 9 = 42 and a boss level 10 gives 5 +
        // 50 + 6 = 61. One head shot in 200 hits is a rate of 0 after the cast, and so brings
        // nothing.
        int more = rate == 0 ? 0 : bonus + cp * bonus + heads * weight;
        // The first value already contains the second, so callers must not add them up.
        return (coins + more, more, rate);
    }

    public override void OnShow(object param)
    {
        Player hero = Player._instance;
        AppData data = AppData.Instance;
        UIManager screens = UIManager.Instance;
        RuduvOdururoEnter texts = RuduvOdururoEnter.Instance;
        int cp = hero._currentPoint;
        isTouch = false;
        SoundManager.Instance.PauseFoot();
        black.gameObject.SetActive(false);
        base.OnShow(param);
        resultAnima.transform.localScale = Vector3.one;
        EndShopUI.SetActive(hero.isShop == 1);
        BG.SetActive(hero.isShop == 0);
        killText.text = "X" + hero.killNum;
        (coinNum, moreNum, int rate) = Reward(cp, ConfigManager.Instance.pointBulletConfig.infos[cp - 1].isBoss == 1, hero.killNum, hero.hitNum, hero.headKillNum);
        headPer.text = string.Format(texts.headText, rate);
        moreDia.text = "+" + screens.SetNumGUI(moreNum);
        getCoinText.text = screens.SetNumGUI(coinNum);
        getCoin.text = "+" + getCoinText.text;
        getCoin5Text.text = screens.SetNumGUI(5 * coinNum);
        ShowCoins();
        diaText.text = screens.SetNumGUI(data.diamonds);
        SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, "interstitial_1", null);
        Pass.SetActive(hero.isPass);
        Failed.SetActive(!hero.isPass);
        point.text = string.Format(hero.isPass ? texts.passedText : texts.failedText, cp);
        SoundManager.Instance.Play(hero.isPass ? SoundId.Success : SoundId.Fail);
        if (hero.isPass)
        {
            SDKControl.Instance.DoFinishLevel("level-" + (cp + 1));
            // Counts passed roads in a circle: 0, 1, 2, then 0 again.
            data.passNum = (data.passNum + 1) % 3;
            return;
        }
        // A passed road has returned above, so the rest applies to failures alone.
        SDKControl.Instance.DoFailLevel("level-" + (cp + 1));
        isHostageDead.SetActive(false);
        AdNextBtn.SetActive(GameInfo._instance.isHostageDead || GameInfo._instance.isLvShoot);
    }

    void ShowCoins() => coinText.text = UIManager.Instance.SetNumGUI(AppData.Instance.coinCount);

    public void OnBtnListener(GameObject btn)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        UIManager.Instance.HideDlg<TipDlg>(false);
        // Drops further presses while the callbacks of the first one are still under way. The tip
        // above is hidden even then.
        if (isTouch) return;
        Player hero = Player._instance;
        isTouch = true;
        switch (btn.name)
        {
            case "CloseBtn":
                Back(GoHome);
                break;
            case "AgainBtn":
                Earn(hero.isPass, () => Back(Retry));
                break;
            case "ReturnMainBtn":
                if (!hero.isPass) SDKControl.Instance.DoStatistics("10", "任务失败界面重新开始");
                Return();
                break;
            case "NextBtn":
                Earn(hero.isShop == 0, () => Back(GoOn));
                break;
            case "AdNextBtn":
                // GoHome moves on only after a pass, so a failed road needs its own Player.Advance
                // here. If the film is not seen, the buttons are freed again.
                SDKControl.Instance.ShowAd(AdType.VIDEO, "video_8", seen =>
                {
                    if (seen)
                        Back(() =>
                        {
                            Player.Advance("正常下一关...");
                            GoOn();
                        });
                    else isTouch = false;
                });
                break;
            default:
                // An unknown button starts nothing, so the lock must not stay on.
                isTouch = false;
                break;
        }
    }

    /// <summary>Home, with the coins of the road.</summary>
    internal void Return()
    {
        // Set here as well, because a caller other than OnBtnListener has not locked the buttons.
        isTouch = true;
        Earn(Player._instance.isPass, () => Back(GoHome));
    }

    void Earn(bool pays, Action then)
    {
        // The next step goes to the coin animation when coins are paid, and runs at once when none
        // are. It must not be called in both places.
        if (pays) UIAnimPool._instance.Create(1, startPos.position, endPos, 10, coinNum, ShowCoins, then, true);
        else then();
    }

    void Back(Action then)
    {
        resultAnima.Play("resultBackAnima");
        StartTask(UIManager.Instance.AnimListener(resultAnima, "resultBackAnima", then));
    }

    void Rebuild<T>() where T : BaseLayer
    {
        GameInfo._instance.DesAllDead();
        GameInfo._instance.StartGame();
        black.gameObject.SetActive(true);
        black.Play("blackAnima");
        StartTask(UIManager.Instance.AnimListener(black, "blackAnima", () => UIManager.Instance.ShowLayer<T>(null)));
    }

    void Retry()
    {
        // RunLayer.OnShow sees isRestart and plays the countdown. It also reads its level from
        // CurrentPoint, which therefore goes back to the level just played.
        Player._instance.isRestart = true;
        AppData.Instance.CurrentPoint = Player._instance._currentPoint;
        Rebuild<RunLayer>();
    }

    void GoOn()
    {
        AppData.Instance._index = Player._instance._index = 0;
        GoHome();
    }

    void GoHome()
    {
        // This GoOn belongs to RuduvOdururoEnter, not to this class, so the two methods do not
        // call each other in a circle.
        if (Player._instance.isPass) RuduvOdururoEnter.Instance.GoOn();
        Rebuild<MainLayer>();
    }
}
