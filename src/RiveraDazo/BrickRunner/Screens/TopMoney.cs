/*
 * Shows the balances of AppData and lets each number run to its new value. Awake publishes the
 * instance and subscribes to the red packet event, and OnEnable copies the balances so that a
 * reopened bar starts out right. Whoever changes a balance writes it to AppData first and then
 * asks for a refresh, by call or by event; both refreshes end in Count, which tweens the shown
 * number. The bar's buttons open dialogs, unless a run is busy.
 */
namespace BrickRunnerEnter;

/// <summary>The bar with the player's money. It counts up and down.</summary>
public class TopMoney : Component
{
    const float Counting = 0.4f;

    /// <summary>Where the coins stand when there are no red packets.</summary>
    static readonly Vector2 alone = new(271, -95.5f);

    public static TopMoney instance;

    public GameObject moneyIcon, RedPacketIcon, ImgRedPointPacket, ImgCDPacketBg;
    public Label moneyNum, RedPacketNum, lCDPacket;
    public Button btnCDPacket;

    /// <summary>Shown now.</summary>
    double _moneyNum, _redPacketNum;
    /// <summary>
    /// One for each balance, so that a new count stops only the former count of the same number.
    /// </summary>
    Tween mMoneySequence, mRedPacketSequence;

    /// <summary>Where red packets land.</summary>
    [NotStored] public Vector2 redPacketPosOnButtom;

    /// <summary>A run is at a point where no dialog may come.</summary>
    public static bool isRunBusy
    {
        get
        {
            // The dialog is asked for first, so the runner's flags are read only while RunDlg is
            // shown.
            PlayerControl he = PlayerControl.instance;
            return UIManager.instance.GetDlg<RunDlg>(DlgId.RunDlg, true) != null && (he.moveBoolIng || he.gameOver || he.gameReadyOver);
        }
    }

    static Rectangle Above(GameObject thing) => (Rectangle)thing.transform.parent;

    public override void Awake()
    {
        instance = this;
        // The sum puts the icon's place into the frame of its parent's parent, then adds the
        // screen's height in units where its width is OverRunner.Width. It is worked out once, so
        // later moves of the icon don't change it.
        redPacketPosOnButtom = ((Rectangle)RedPacketIcon.transform).anchoredPosition + Above(RedPacketIcon).anchoredPosition + new Vector2(0, OverRunner.Width / Screen.width * Screen.height);
        if (App.instance.longLongScreen) redPacketPosOnButtom.y -= 75;
        Log.Info("posParent====" + redPacketPosOnButtom);
        EventManager.instance.AddEvent(EventKey.EventFreshRedPacket, new EventManager.CallBack(RefreshRedPacket));
    }

    public override void OnDestroy()
    {
        // The new delegate equals the one from Awake, as both have the same target and method. The
        // manager may be gone first when the game closes.
        if (EventManager.instance != null) EventManager.instance.DelEvent(EventKey.EventFreshRedPacket, new EventManager.CallBack(RefreshRedPacket));
    }

    public override void OnEnable()
    {
        (_moneyNum, _redPacketNum) = (AppData.instance.moneyNum, AppData.instance.redPacketNum);
        // The shown numbers were just set to the balances, so both refreshes write their text at
        // once and nothing counts.
        RefreshMoney();
        RefreshRedPacket();
        TimeRedPacketManager.Ins.Init(btnCDPacket, lCDPacket);
        if (App.IsShowRedPacket()) return;
        // The parent is switched off, which takes everything beneath it along with the icon.
        Above(RedPacketIcon).gameObject.SetActive(false);
        Above(ImgCDPacketBg).gameObject.SetActive(false);
        Above(moneyIcon).anchoredPosition = alone;
    }

    public void RefreshMoney() => Count(ref mMoneySequence, moneyNum, () => _moneyNum, v => _moneyNum = v, AppData.instance.moneyNum);
    public void RefreshRedPacket() => Count(ref mRedPacketSequence, RedPacketNum, () => _redPacketNum, v => _redPacketNum = v, AppData.instance.redPacketNum);

    /// <summary>A balance that changes meanwhile is counted from where the number stands.</summary>
    void Count(ref Tween running, Label text, Func<double> get, Action<double> set, double to)
    {
        // Without this two tweens would write the same text. Shown 100 and balance 150, it counts
        // up; if the balance turns to 130 at 120, the new count goes from 120 to 130.
        running?.Stop();
        if (get() == to) text.text = ((int)to).ToString();
        else
            running = Tweens.To(() => (float)get(), v =>
            {
                set(v);
                text.text = MathF.Floor(v).ToString();
            }, (float)to, Counting).TiedTo(gameObject).OnEnd(() =>
            {
                set(to);
                // The tween works in float, which can't hold every whole number above 16777216.
                // The end therefore stores the exact double, and the next comparison with an
                // unchanged balance finds them equal.
                text.text = ((int)to).ToString();
            });
    }

    public Vector2 GetPosOfRedPacketOnButtom() => redPacketPosOnButtom;

    public void OnBtnListener(GameObject button)
    {
        // Comes before the sound, so a refused touch is silent too.
        if (isRunBusy) return;
        SoundManager.instance.Play(SoundId.UIBtn);
        switch (button.name)
        {
            case "SetBtn":
                UIManager.instance.ShowDlg<SetDlg>(null);
                break;
            case "BtnCDPacket":
                if (TimeRedPacketManager.Ins.curTimeCount != 0) UIManager.instance.ShowDlg<TipDlg>("倒计时结束可领取");
                break;
            case "BtnTixian":
                ImgRedPointPacket.SetActive(false);
                UIManager.instance.ShowDlg<TixianDlg>(null);
                break;
        }
    }

    public void FreshBgColor(int groundId) { }
}
