using System.Globalization;

namespace YebMultiMaze;

/// <summary>The level's number, the balls, and the hint of the first levels.</summary>
public class LevelView : Component
{
    /// <summary>Later levels begin without the hint.</summary>
    const int LastTaught = 3;

    public Label numTxt;
    public Button backBtn;
    public Label levelTxt;
    public Button restartBtn;
    public GameObject tipobj;

    /// <summary>Gone with the result: the maze passes there when the camera sinks to the bucket.</summary>
    public GameObject[] above = [];

    /// <summary>Seconds without a touch after which the hint may come again. Kept for levels that show it themselves.</summary>
    public float tutorialReshowInterval = 5;

    /// <summary>Game time of the last touch.</summary>
    [NotStored] public float m_listenTutorialTime;

    /// <summary>The hint has been shown, or left out, for this level.</summary>
    bool m_isShow;

    public override void Start()
    {
        MainCtxEvtManager.AddEvtListener(MainEventDefine.UPDATE_BALL_NUM, ShowBalls);
        YebMultiMazeEnter.Instance.decided += ClearTop;
        backBtn.onClick.AddListener(OnBackBtn);
        restartBtn.onClick.AddListener(OnRestartBtn);
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.UPDATE_BALL_NUM, ShowBalls);
        YebMultiMazeEnter.Instance.decided -= ClearTop;
    }

    void ClearTop(bool won) { foreach (GameObject part in above) part.SetActive(false); }

    void ShowBalls(object _) => numTxt.text = BallFac.Instance.totalBallNum.ToString(CultureInfo.InvariantCulture);

    public void CallToBeginAnew() => restartBtn.transform.PunchScale(Vector3.one * 0.35f, 1, 3).Loop(2);

    public void OnBackBtn() => YebMultiMazeEnter.Instance.Fail();
    public void OnRestartBtn() => YebMultiMazeEnter.Instance.Reset();

    public void UpdateLevel()
    {
        foreach (GameObject part in above) part.SetActive(true);
        // A line never breaks after the first sign.
        levelTxt.text = "\u00a0关卡-" + SaveData.Instance.Level.ToString(CultureInfo.InvariantCulture);
        ShowTutorial();
        if (SaveData.Instance.Level > LastTaught) HideTutorial(false);
        m_isShow = true;
    }

    public void ShowTutorial() => tipobj.SetActive(true);

    /// <param name="isTouched">A touch hides it.</param>
    public void HideTutorial(bool isTouched)
    {
        if (isTouched) m_listenTutorialTime = Clock.time;
        tipobj.SetActive(false);
    }

    public override void Update() { if (m_isShow && Input.GetMouseButton(0)) HideTutorial(true); }
}
