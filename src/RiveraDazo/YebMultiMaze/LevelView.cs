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

    /// <summary>The hint has been shown, or left out, for this level.</summary>
    bool m_isShow;

    public override void Start()
    {
        MainCtxEvtManager.AddEvtListener(MainEventDefine.UPDATE_BALL_NUM, ShowBalls);
        MainCtxEvtManager.AddEvtListener(MainEventDefine.GAME_RESUT_EVENT, ClearTop);
        backBtn.onClick.AddListener(OnBackBtn);
        restartBtn.onClick.AddListener(OnRestartBtn);
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.UPDATE_BALL_NUM, ShowBalls);
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.GAME_RESUT_EVENT, ClearTop);
    }

    void ClearTop(object _) { foreach (GameObject part in above) part.SetActive(false); }

    void ShowBalls(object _) => numTxt.text = BallFac.Instance.totalBallNum.ToString(CultureInfo.InvariantCulture);

    public void OnBackBtn() => YebMultiMazeEnter.Instance.Fail();
    public void OnRestartBtn() => YebMultiMazeEnter.Instance.Reset();

    public void UpdateLevel()
    {
        foreach (GameObject part in above) part.SetActive(true);
        // A line never breaks after the first sign.
        levelTxt.text = "\u00a0关卡-" + SaveData.Instance.Level.ToString(CultureInfo.InvariantCulture);
        ShowTutorial();
        if (SaveData.Instance.Level > LastTaught) HideTutorial();
        m_isShow = true;
    }

    public void ShowTutorial() => tipobj.SetActive(true);
    public void HideTutorial() => tipobj.SetActive(false);

    public override void Update() { if (m_isShow && Input.GetMouseButton(0)) HideTutorial(); }
}
