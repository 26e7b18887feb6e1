namespace BrickRunnerEnter;

/// <summary>On the home screen: what belongs to coming home. The tray lies there as it was left.</summary>
public class Home : Component
{
    public Button buy;
    public Label count, time;
    public Image progress;

    /// <summary>Seen while another board is on its way.</summary>
    public GameObject clock;

    public override void OnEnable()
    {
        MainLayer.instance.ShowMerge();
        MainLayer.instance.SetType();
        TimeMergeManager.Ins.Init(buy, count, time, progress);
    }

    /// <summary>Not earlier: places switch themselves off when they wake.</summary>
    public override void Start()
    {
        if (AirportManager.Instance != null) AirportManager.Instance.LoadAirportInfo();
    }

    public override void Update() => clock.SetActive(TimeMergeManager.Ins.curTimeCount > 0);

    public void OpenSignIn()
    {
        DatasInfo.instance.TimeInfo(true);
        UIManager.instance.ShowDlg<SignInDlg>(null);
    }
}
