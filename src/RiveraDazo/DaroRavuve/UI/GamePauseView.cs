namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Covers the field while the game stands still.</summary>
public class GamePauseView : MsgBehaviour
{
    public static GamePauseView instance;

    /// <summary>Opens this view; it is there while a race runs.</summary>
    public GameObject pauseButton;

    public override void Awake()
    {
        instance = this;
        gameObject.SetActive(false);
        pauseButton.SetActive(false);
        AddMsg(GameEvent.STEP_GAME_START, _ => pauseButton.SetActive(true));
        AddMsg(GameEvent.STEP_GAME_END, _ => pauseButton.SetActive(false));
    }

    /// <summary>Time stands, too: no fever and no bonus field runs out meanwhile.</summary>
    public void Show()
    {
        gameObject.SetActive(true);
        CsMessageManager.sendMessage(GameEvent.GAME_PAUSE);
        Clock.timeScale = 0;
    }

    public void Hide()
    {
        gameObject.SetActive(false);
        Clock.timeScale = 1;
    }

    public void OnRestartClick() => ZevaDevaraRizid.Instance.Reset();
    public void OnHomeClick() => ZevaDevaraRizid.Instance.Close();

    public void OnCloseClick()
    {
        CsMessageManager.sendMessage(GameEvent.GAME_RESUME);
        PlayerView.Instance.Show();
        Hide();
    }
}
