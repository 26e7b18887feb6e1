namespace BrickRunnerEnter;

/// <summary>The home screen before a run, with the tray on which boards are merged.</summary>
public class MainLayer : BaseLayer
{
    /// <summary>Of the tray's panel while it is out of sight.</summary>
    const float Below = -788;
    const float SlideIn = 0.5f, SlideOut = 0.22f;

    public static MainLayer instance;

    public Label lLev;

    /// <summary>Shown while it is on, and while it is off.</summary>
    public List<GameObject> soundType = new(), vibrationType = new();
    bool isLeaving;

    public static bool isHome => instance != null && instance.gameObject.activeInHierarchy;

    Rectangle panel => (Rectangle)transform.Find("Center/Bottom");

    public override void Awake() => instance = this;

    public override void OnShow(object param)
    {
        AppData.instance.lv_Id_Id = 1;
        lLev.text = ConfigManager.LevelText();
        base.OnShow(param);
        UIManager.instance.ShowTopMoney(true);
    }

    public override void OnHide(Action callback = null)
    {
        base.OnHide(callback);
        TimeMergeManager.Ins.Off();
    }

    public void OnBtnListener(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        AppData data = AppData.instance;
        switch (button.name)
        {
            case "StartBtn" or "Start1Btn":
                HideMerge(StartRun);
                break;
            case "BuyTankBtn":
                BuyBoard();
                break;
            case "SoundBtn":
                data.isEffectOn = !data.isEffectOn;
                SetType();
                break;
            case "VibrationBtn":
                data.isVibration = !data.isVibration;
                SetType();
                break;
            case "BtnSkin":
                UIManager.instance.ShowDlg<SkinDlg>(null);
                break;
            case "SetBtn":
                UIManager.instance.ShowDlg<SetDlg>(null);
                break;
            case "ExitGameBtn":
                Application.Quit();
                break;
            case "BtnDailyBonus":
                if (TopMoney.isRunBusy || data.isTutialDailyBonus) break;
                data.isTutialDailyBonus = true;
                data.SaveData();
                break;
        }
    }

    static void BuyBoard()
    {
        AppData data = AppData.instance;
        if (AirportManager.Instance.layoutBox.GetEmptyBox() == null) UIManager.instance.ShowDlg<TipDlg>(data.des);
        else if (TimeMergeManager.Ins.ReduceCreateCount()) AirportManager.Instance.CreatePlane(data.GetMergeCreateLev());
        else UIManager.instance.ShowDlg<FullTankDlg>(null);
    }

    static void StartRun()
    {
        UIManager manager = UIManager.instance;
        PlayerControl player = PlayerControl.instance;
        manager.ShowMoveTips();
        manager.HideLayer<MainLayer>(false);
        manager.ShowDlg<RunDlg>(null);
        player.Recovery();
        // The way back to the home screen has hidden it.
        player.trial.SetActive(true);
        manager.firstBool = false;
        player.StartGame(0);
        player.InitDimian(AppData.instance.curTankCount);
        GroundInfo.instance.FreshEndEntrance(AppData.instance.curTankCount);
    }

    public void SetType()
    {
        Show(soundType, SoundManager.instance.isEffectOn);
        Show(vibrationType, SoundManager.instance.isVibrationOn);
    }

    static void Show(List<GameObject> signs, bool isOn)
    {
        signs[0].SetActive(isOn);
        signs[1].SetActive(!isOn);
    }

    /// <summary>The tray slides in; without one there is a button to start.</summary>
    public void ShowMerge()
    {
        isLeaving = false;
        if (!App.instance.isShowMerge)
        {
            panel.gameObject.SetActive(false);
            transform.Find("Start1Btn").gameObject.SetActive(true);
            return;
        }
        panel.anchoredPosition = new Vector2(0, Below);
        panel.TweenAnchoredPosition(Vector2.zero, SlideIn);
    }

    /// <summary>Takes the tray away, and then does something.</summary>
    public void HideMerge(Action action)
    {
        if (!App.instance.isShowMerge)
        {
            action();
            return;
        }
        // A second touch would do it twice.
        if (isLeaving) return;
        isLeaving = true;
        panel.TweenAnchoredPosition(new Vector2(0, Below), SlideOut).Ease(Ease.QuadIn).OnEnd(action);
    }

    /// <summary>Two boards have merged: one more comes along into the next run, up to the best level.</summary>
    /// <param name="x">Of the place, as y.</param>
    public void AddMergeCount(float x, float y)
    {
        AppData data = AppData.instance;
        if (!App.instance.isShowMerge || data.curTankCount >= data.curMaxTankLevel) return;
        data.curTankCount++;
        data.SaveData();
        AddTank(x, y);
    }

    public void FreshBgColor(int groundId) { }
    public void FreshMergeInfo() { }
    public void InitMergeTank() { }
    public void AddTank(float x, float y) { }
}
