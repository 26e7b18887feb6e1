namespace PimzoParkInc;

/// <summary>The level's number, the coins, and the buttons that slide in from the sides.</summary>
public class GameUIController : Component
{
    const float SlideSeconds = 0.5f, AskSeconds = 2, Height = 470, Hidden = 200;

    static GameUIController instance;

    public Rectangle safeAreaPanel;
    public Button replayButton, skipButton;
    public Label levelText, coinsAmountText;

    /// <summary>Shown after a first touch on the skip button: skipping loses the level, so only a second one does it.</summary>
    public GameObject skipQuestion;

    /// <summary>For developers; a template may leave it out.</summary>
    public GameObject devPanel;

    public override void Awake()
    {
        instance = this;
        replayButton.onClick.AddListener(Replay);
        skipButton.onClick.AddListener(Skip);
        Place(replayButton, Hidden);
        Place(skipButton, -Hidden);
        ShowCoins();
    }

    public override void Start() => safeAreaPanel.anchoredPosition -= new Vector2(0, UIController.safeAreaTopOffset);

    static void Replay()
    {
        GameAudioController.PlayClick();
        ShowReplay(false);
        GameController.ReplayLevel();
    }

    static void Skip()
    {
        // It can still be touched while it slides away.
        if (LevelController.isFinished) return;
        GameAudioController.PlayClick();
        GameObject question = instance.skipQuestion;
        bool isSure = question.activeSelf;
        question.SetActive(!isSure);
        if (isSure) GameController.SkipLevel();
        else Tweens.Later(AskSeconds, () => question.SetActive(false)).TiedTo(question);
    }

    public static void ShowLevel() => instance.levelText.text = PimzoParkIncEnter.Instance.levelWord + " " + (GameController.CurrentLevelId + 1);
    public static void ShowCoins() => instance.coinsAmountText.text = GameController.CoinsCount.ToString();
    public static void ShowReplay(bool on) => Slide(instance.replayButton, on ? 0 : Hidden);
    public static void ShowSkip(bool on) => Slide(instance.skipButton, on ? 0 : -Hidden);

    static void Place(Button button, float x) => ((Rectangle)button.transform).anchoredPosition = new Vector2(x, Height);

    static void Slide(Button button, float x)
    {
        Tweens.Stop(button);
        float from = ((Rectangle)button.transform).anchoredPosition.x;
        Tweens.To(() => from, at => Place(button, at), x, SlideSeconds).From(from).TiedTo(button);
    }
}
