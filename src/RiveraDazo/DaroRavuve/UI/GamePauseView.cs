namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Covers the field while the game stands still.</summary>
public class GamePauseView : MsgBehaviour
{
    public static GamePauseView instance;

    /// <summary>Opens this view; it is there while a race runs.</summary>
    public GameObject pauseButton;

    public CarBarnUI carBarnUI;
    public OfflineUI offlineUI;
    public GoldUI goldUI;

    /// <summary>There while gold waits for the player.</summary>
    public GameObject gift;

    /// <summary>Shows where a harvester that was just chosen comes from.</summary>
    public TweenPlayer restartHint;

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
        ShowGift();
    }

    void ShowGift() => gift.SetActive(DataManager.Instance.playerData.isLeaving && OfflineUI.earned > 0);

    public void Hide()
    {
        gameObject.SetActive(false);
        Clock.timeScale = 1;
    }

    public void OnHarvestersClick()
    {
        int before = DataManager.Instance.playerData.selectedCarId;
        gameObject.SetActive(false);
        carBarnUI.Show(() =>
        {
            gameObject.SetActive(true);
            if (DataManager.Instance.playerData.selectedCarId == before) return;
            // Where nothing is mown yet, nothing is lost.
            if (LevelManager.Instance.currentStepIndex + LevelManager.Instance.currentStep.allHarvestCount == 0) OnRestartClick();
            else restartHint.Play();
        });
    }

    public void OnGiftClick()
    {
        goldUI.Init();
        CsMessageManager.sendMessage(GameEvent.GOLD_REFRESH);
        CsMessageManager.sendMessage(GameEvent.GOLD_UI_SHOW_CTRL, true);
        offlineUI.Show(() =>
        {
            CsMessageManager.sendMessage(GameEvent.GOLD_UI_SHOW_CTRL, false);
            ShowGift();
        });
    }

    public void OnRestartClick() => ZevaDevaraRizid.Instance.Reset();
    public void OnHomeClick() => ZevaDevaraRizid.Instance.Close();

    /// <summary>Closes what lies on top; false where nothing does.</summary>
    public bool GoBack()
    {
        if (carBarnUI.gameObject.activeSelf) carBarnUI.OnCannelBtnClick();
        else if (!gameObject.activeSelf) return false;
        else if (!offlineUI.gameObject.activeSelf) OnCloseClick();
        return true;
    }

    public void OnCloseClick()
    {
        CsMessageManager.sendMessage(GameEvent.GAME_RESUME);
        PlayerView.Instance.Show();
        Hide();
    }
}
