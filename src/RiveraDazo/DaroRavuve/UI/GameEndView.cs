/*
 * Keeps three panels hidden from Awake on and shows each on request through the static instance,
 * which is set only in Awake. A lost field waits for a click before its callback runs. A won field
 * closes by itself after WinTime and then calls back. A won level hands its crops to
 * LevelWinContentUI and calls back at once, without waiting for the gold to be collected.
 */
namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Says how a field has ended.</summary>
public class GameEndView : Component
{
    /// <summary>Seconds for which a won field is celebrated.</summary>
    const float WinTime = 3;

    public static GameEndView instance;

    public GameObject stepLoseContent, stepWinContent, levelWinContent;
    public Label stepWinText;
    Action onStepLoseBgClicked;

    public override void Awake()
    {
        instance = this;
        stepLoseContent.SetActive(false);
        stepWinContent.SetActive(false);
        levelWinContent.SetActive(false);
    }

    /// <param name="onStepLose">When the panel is clicked away.</param>
    public void ShowStepLose(Action onStepLose)
    {
        onStepLoseBgClicked = onStepLose;
        Pop(stepLoseContent);
    }

    static void Pop(GameObject panel)
    {
        panel.SetActive(true);
        // Begins at a fifth of its size each time, or a panel shown again would stand at full
        // scale and not spring open.
        panel.transform.localScale = new Vector3(0.2f, 0.2f, 1);
        panel.transform.TweenScale(Vector3.one, 0.45f).Ease(Ease.BackOut);
    }

    public void OnStepLoseBgClicked()
    {
        stepLoseContent.SetActive(false);
        onStepLoseBgClicked?.Invoke();
    }

    public void ShowStepWin(string stepId, Action onStepWinAnimCompleted)
    {
        Pop(stepWinContent);
        // Translated first and filled in afterwards, so that the text looked up still has its {0}.
        // A translation may also place the level progress with {1}.
        stepWinText.text = ZevaDevaraRizid.Instance.Say("YOU WON LEVEL {0} !").Replace("{0}", stepId).Replace("{1}", LevelManager.Instance.progress);
        CoroutineHelper.Instance.Delay(WinTime, () =>
        {
            stepWinContent.SetActive(false);
            onStepWinAnimCompleted?.Invoke();
        });
    }

    /// <summary>The reward opens while the client waits for the ending.</summary>
    public void ShowLevelWin(int cropCount, Action onLevelWinAnimCompleted)
    {
        PlayerData player = DataManager.Instance.playerData;
        player.addCropCount = cropCount;
        player.Save(false);
        // It is made when it is needed.
        levelWinContent.SetActive(true);
        // SetParam hides the panel and works out the gold, so Show has to follow it.
        LevelWinContentUI.Instance.SetParam(cropCount, null);
        LevelWinContentUI.Instance.Show();
        onLevelWinAnimCompleted?.Invoke();
    }

    public void OnGoToMainView() => ZevaDevaraRizid.Instance.Success();
}
