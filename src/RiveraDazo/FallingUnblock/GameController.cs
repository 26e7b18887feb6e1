namespace FallingUnblock;

/// <summary>Chooses the board, starts a game, begins it anew, and tells how it ended.</summary>
public class GameController : Component
{
    /// <summary>All timers of the game have this key, so that a new beginning ends them together.</summary>
    public const string TimerKey = "MiniGame";

    public static GameController instance { get; private set; }

    /// <summary>8 cells wide and 10 high; otherwise 10 and 12.</summary>
    public static bool isBoard8x8 = true;

    public int BlockLayer;

    /// <summary>Only for the game run on its own: within the client, these are the client's.</summary>
    public GameObject EventSystem, AudioListener, LightGO;
    public Button btn_home, btn_reset;

    /// <summary>The feast, and what a lost game shows.</summary>
    public GameObject img_win, img_fail;
    public GameObject board8x8, board10x10;
    public List<ISetUpWhenPlay> setUpWhenPlays = new();

    public bool watchAdSecondChance { get; set; }
    public bool secondChance { get; set; }

    bool isStarted;

    public override void Awake()
    {
        instance = this;
        BlockLayer = Layers.Number("L12");
        if (Scenes.active.name == "Game")
        {
            EventSystem.SetActive(true);
            AudioListener.SetActive(true);
        }
        btn_home.onClick.AddListener(onHome);
        btn_reset.onClick.AddListener(onReset);
        HideEnding();
    }

    public override void Start() => Timer.Register(0.05f, OnEventStart, TimerKey);

    void HideEnding()
    {
        img_win.SetActive(false);
        img_fail.SetActive(false);
    }

    public void OnEventStart()
    {
        isStarted = true;
        BlockController.instance.Reset();
        BoosterController.instance.Restart();
        board10x10.SetActive(!isBoard8x8);
        board8x8.SetActive(isBoard8x8);
        (PlayingController.gridWidth, PlayingController.gridHeight) = isBoard8x8 ? (8, 10) : (10, 12);
        watchAdSecondChance = false;
        foreach (ISetUpWhenPlay participant in setUpWhenPlays) participant.SetUp();
        secondChance = false;
        PlayingController.instance.NewGame();
    }

    void onReset() => FallingUnblockEnter.Instance.Reset();
    void onHome() => FallingUnblockEnter.Instance.Fail();

    public void Reset()
    {
        // The first start is still to come, by a timer.
        if (!isStarted) return;
        Timer.CancelAllRegisteredTimersByKey(TimerKey);
        HideEnding();
        BoosterController.instance.Restart();
        PlayingController.instance.RestartGame();
        secondChance = false;
    }

    public void OnEventRestart()
    {
        if (Input.touchCount < 2) Reset();
    }

    public void OnEventPause(bool visible)
    {
        if (Input.touchCount < 2) PlayingController.instance.PauseGame(visible);
    }

    /// <summary>Holds from the next start.</summary>
    public void OnEventChangeBoard(bool Board8x8) => isBoard8x8 = Board8x8;

    public void AddSetUpWhenPlay(ISetUpWhenPlay participant) => setUpWhenPlays.Add(participant);

    public void GameWin()
    {
        FallingUnblockEnter.Instance.Celebrate();
        PlayingController.instance.PauseGame(true);
        SoundController.instance.GameWinSound();
        img_win.SetActive(true);
        BlockController.instance.GetBlockInBoard.ForEach(block => block.Cheer());
        Timer.Register(2, () => FallingUnblockEnter.Instance.GameOver(true), TimerKey);
    }

    public void GameOver()
    {
        PlayingController.instance.GameOver();
        img_fail.SetActive(true);
        Timer.Register(1, () => FallingUnblockEnter.Instance.GameOver(false), TimerKey);
    }

    public void ShowGameOverPopUp() => SoundController.instance.GameOverSound();
}
