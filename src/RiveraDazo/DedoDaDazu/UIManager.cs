using vusk.MiniGameBase;

namespace DedoDaDazu;

/// <summary>The screen: level, guides, and the buttons for a hint and for another try.</summary>
public partial class UIManager : GandryMonoSingleton<UIManager>
{
    public Label levelTitle, levelNumberText;

    /// <summary>Holds the hand and the text.</summary>
    public GameObject tutorialGameObject;
    public Image tutorialHand;
    public Label tutorialText;

    /// <summary>The feast.</summary>
    public GameObject confettiBlastRainbow;
    public Button hintBtn;

    /// <summary>The hint button while it counts, while presses are counted, and once it is free.</summary>
    public Image countdownBG, readyingBG, readyBG;

    /// <summary>Seconds that are left.</summary>
    public Label hintText;
    public HintPanel hintPanel;

    /// <summary>There while the hero runs and fights.</summary>
    public Button restartBtn;
    public Label restartBtnText;
    [NotStored] public HintBtnState hintBtnState;

    public override void Awake()
    {
        base.Awake();
        tutorialGameObject.SetActive(false);
        restartBtn.onClick.AddListener(Restart);
        hintBtn.onClick.AddListener(PressHint);
    }

    public override void Start()
    {
        tutorialText.transform.TweenScale(1.1f, 1).Ease(Ease.Linear).Loop(-1, true);
        restartBtnText.text = CSVManager.Instance.GetLang(DedoDaDazuEnter.RestartGame);
        levelTitle.text = CSVManager.Instance.GetLang(DedoDaDazuEnter.Level);
    }

    public void UpdateLevelTitle(int level) => levelNumberText.text = level.ToString();

    /// <summary>The hand presses, drags, and begins again.</summary>
    public void Tutorial(Vector2 startPos, Vector2 endPos)
    {
        tutorialGameObject.SetActive(true);
        Rectangle hand = tutorialHand.rectangle;
        hand.localScale = Vector3.one * 0.8f;
        hand.anchoredPosition = startPos;
        hand.TweenScale(0.5f, 0.5f).Ease(Ease.Linear)
            .OnEnd(() => hand.TweenAnchoredPosition(endPos, 1.5f).Ease(Ease.Linear).OnEnd(() => Tutorial(startPos, endPos)));
    }

    public void StopTutorial()
    {
        Tweens.Stop(tutorialHand.rectangle);
        tutorialGameObject.SetActive(false);
    }

    /// <summary>Whoever begins to draw needs no guide, and no dark layer over the board.</summary>
    public void EndGuide()
    {
        if (!tutorialGameObject.activeSelf) return;
        StopTutorial();
        GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().blackBG.gameObject.SetActive(false);
    }

    /// <summary>Back to before the stroke; a duel that goes on is called off.</summary>
    void Restart()
    {
        UnlockAfterTries();
        restartBtn.gameObject.SetActive(false);
        DedoDaDazuEnter.Instance.Celebrate(false);
        DrawManager.Instance.StopTasks();
        // What is made below a hidden board would not wake.
        GenerateDrawBoxManager board = GameManager.Instance.generateDrawBoxManager;
        board.gameObject.SetActive(true);
        DrawManager.Instance.BeginAnew();
        board.StartGame();
        confettiBlastRainbow.SetActive(false);
        BattleManager.Instance.CreatEnemy();
        Log.Info("当前的按钮状态：" + hintBtnState);
        if (hintBtnState != HintBtnState.CountDown) hintBtn.interactable = true;
        MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
    }
}
