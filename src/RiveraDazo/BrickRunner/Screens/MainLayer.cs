namespace BrickRunnerEnter;

/// <summary>The home screen before a run.</summary>
public class MainLayer : BaseLayer
{
    public static MainLayer instance;

    public Label lLev;

    /// <summary>Shown while it is on, and while it is off.</summary>
    public List<GameObject> soundType = new(), vibrationType = new();

    public override void Awake() => instance = this;

    public override void OnShow(object param)
    {
        AppData.instance.lv_Id_Id = 1;
        lLev.text = ConfigManager.LevelText();
        base.OnShow(param);
        SetType();
        UIManager.instance.ShowTopMoney(true);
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
            case "SoundBtn":
                data.isEffectOn = !data.isEffectOn;
                SetType();
                break;
            case "VibrationBtn":
                data.isVibration = !data.isVibration;
                SetType();
                break;
        }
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

    /// <summary>Takes the merge panel away, and then does something.</summary>
    public void HideMerge(Action action) => action();
}
