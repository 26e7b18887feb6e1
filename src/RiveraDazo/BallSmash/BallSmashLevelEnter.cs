namespace BallSmash;

/// <summary>Reads the level, shows the first lessons and tells the game how it ended.</summary>
public class BallSmashLevelEnter : Component
{
    public static BallSmashLevelEnter Ins;

    public Dictionary<string, Action> btnNames;
    public Label levelTitle;
    public Transform levelParent;

    /// <summary>Shown until the first press, where no lesson is.</summary>
    public GameObject startTip;

    public Camera tempCamera, tempMainCamera;
    public Canvas tempCanvas;

    /// <summary>Its children are the cards of the lessons: hold, let go above walls, don't let go, nothing stops the fire.</summary>
    public Transform guideTrans;

    public Animator guideAnimator;
    public int levelId = 1;
    public List<List<int>> brickList = new();
    public string shapeName = "";
    public int originFrameRate;
    public float _originOrthographic;
    public bool _startFlag;

    /// <summary>Lets the fire stand.</summary>
    public bool pauseFlag;

    /// <summary>The step of the lesson, from 1.</summary>
    public int guideIndex = 1;

    /// <summary>The player has seen time stand for the lesson of level 1. Another try goes on without it, until the level is won.</summary>
    public static bool knowsLesson;

    /// <summary>No end was told yet.</summary>
    public bool gameFlag = true;

    public override void Awake()
    {
        if (Ins == null) Ins = this;
        originFrameRate = Clock.targetFrameRate;
    }

    public void Init(int levelId, Dictionary<string, Action> btnNames, EngineObject textAsset)
    {
        (this.levelId, this.btnNames) = (levelId, btnNames);
        if (textAsset is TextAsset level) (brickList, shapeName) = LevelFile.Read(level.text);
        levelTitle.text = levelId.ToString();
        if (levelId == 1)
        {
            guideAnimator.realTime = true;
            guideAnimator.Play("guide1");
            Card(0).SetActive(true);
        }
        if (levelId <= 2) guideTrans.gameObject.SetActive(true);
        else startTip.SetActive(true);
        EventMgr.ExecuteEvent(nameof(EventEnum.Init), null);
    }

    public List<List<int>> GetBrickList() => brickList;
    public string GetShape() => shapeName;
    public void HideTip() => startTip.SetActive(false);
    public void SetAnimator() { }

    GameObject Card(int number) => guideTrans.GetChild(number).gameObject;

    /// <summary>The lesson's next step.</summary>
    public void SetGuide()
    {
        if (!guideTrans.gameObject.activeSelf) return;
        if (levelId == 1) Hold(guideIndex);
        else if (levelId == 2) Burn(guideIndex);
        guideIndex++;
    }

    void Hold(int step)
    {
        if (step == 1) Card(0).SetActive(false);
        else if (step == 2 && !knowsLesson)
        {
            Stop(1, true);
            knowsLesson = true;
        }
        else
        {
            Stop(1, false);
            guideTrans.gameObject.SetActive(false);
        }
    }

    void Burn(int step)
    {
        if (step == 1 && Game.Instance.m_ballMover.m_pressed)
        {
            // A finger that is down is the answer already: the card can be read while the fire burns.
            Card(3).SetActive(true);
            CallLater(nameof(HideFire), 2);
        }
        else if (step <= 2) Stop(3, step == 1);
    }

    public void HideFire() => Card(3).SetActive(false);

    /// <summary>Shows a card while time stands, or hides it and lets time go on.</summary>
    void Stop(int card, bool show)
    {
        Card(card).SetActive(show);
        Clock.timeScale = show ? 0 : 1;
    }

    /// <summary>The lesson not to let go.</summary>
    public void ShowGuideStop(bool show)
    {
        bool isShown = Card(2).activeSelf;
        if (show ? gameFlag && Clock.timeScale != 0 && !isShown : isShown) Stop(2, show);
    }

    public void GameFail()
    {
        if (!gameFlag) return;
        gameFlag = false;
        btnNames["Fail"]();
        Log.Info("游戏失败***");
    }

    public void DelaySuccess()
    {
        if (!gameFlag) return;
        gameFlag = false;
        BallSmashEnter.Instance.Celebrate();
        CallLater(nameof(GameSuccess), 1);
    }

    public void GameSuccess()
    {
        if (levelId == 1) knowsLesson = false;
        btnNames["Finish"]();
    }

    public void DelayRemove(float delay, GameObject thing)
    {
        float passed = 0;
        Tweens.To(() => passed, v => passed = v, 1, delay).OnEnd(() => Destroy(thing));
    }

    public override void OnDestroy()
    {
        Clock.timeScale = 1;
        CancelCalls(nameof(GameSuccess));
        EventMgr.DelEventAll();
    }
}
