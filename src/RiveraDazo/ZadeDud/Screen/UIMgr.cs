using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The canvases, and what stands on them: the two numbers that count, and the hint that goes at the first touch.</summary>
public class UIMgr : VorqMonoSingleton<UIMgr>
{
    const float BossTime = 1;

    /// <summary>The numbers over the fish stand on the first; panels, and what is steered with, on screenCanvas.</summary>
    public Canvas gameCanvas, worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas;
    public Rectangle worldCanvasUI3DParent, screenCanvasParent;
    public Label level;
    public Image Boss;
    [NotStored] public Dictionary<UIType, BaseUIGroup> uiDic;
    [NotStored] public List<IUpdateUI> UpdateUis = new();

    /// <summary>The hints of the rope game.</summary>
    public PRTutPanel PrTutPanel;
    public ZadeDudProgressBar ProgressBar;
    public GameObject control_Text;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() => { });

    /// <summary>For each level that is built.</summary>
    public void Init()
    {
        foreach (Canvas canvas in new[] { worldCanvas, worldCanvasOverlay, overlayCanvas })
            if (canvas != null) canvas.worldCamera = VorqGame.Instance.mainCam;
        foreach (Canvas canvas in new[] { screenCanvas, gameCanvas })
            if (canvas != null) (canvas.mode, canvas.worldCamera) = (CanvasMode.Camera, Managers.cameras.uiCam);
        foreach (BaseUI panel in GetComponentsInChildren<BaseUI>(true))
        {
            panel.Init();
            Log.Info(" " + panel.name);
            AddUI(panel);
        }
        UpdateUis = [.. GetComponentsInChildren<IUpdateUI>(true)];
        if (control_Text != null && VorqGame.Instance.levelIndex >= 2)
        {
            control_Text.SetActive(true);
            Managers.messages.RegisterListener(UIMessageType.HasInput, HideControlText);
        }
        Managers.messages.RegisterListener(UIMessageType.UpdateDisplay, UpdateUIs);
    }

    public void AddUI(BaseUI ui)
    {
        uiDic ??= new();
        if (!uiDic.TryGetValue(ui.UIType, out BaseUIGroup group)) uiDic[ui.UIType] = group = new();
        group.AddUI(ui, ui.UIType);
    }

    public void HideControlText(Message message)
    {
        control_Text.SetActive(false);
        Managers.messages.RemoveListener(UIMessageType.HasInput, HideControlText);
    }

    public void UpdateUIs(Message message) => UpdateUis.ForEach(ui => ui.UpdateDisplay());

    /// <summary>The player's number; the card at the end shows it beside that of the boss.</summary>
    public void UpdateProgress(int current)
    {
        VorqGame.Instance.reached = current;
        ProgressBar.UpdateFill(current);
    }

    public void ShowProgress(int bossFight)
    {
        VorqGame.Instance.goal = bossFight;
        ProgressBar.SetBossFight(bossFight);
        ProgressBar.gameObject.SetActive(true);
    }

    /// <summary>Kept: the label is filled and hidden; the client names the level.</summary>
    public void ShowLevel()
    {
        int number = VorqGame.Instance.GetComponent<VorqGameEntryGenFromPrefab>().realLevelIndex;
        level.text = string.Format("{0} {1}", VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate("Level"), number);
        level.gameObject.SetActive(false);
    }

    void Show(bool isOn)
    {
        gameCanvas.gameObject.SetActive(isOn);
        screenCanvas.gameObject.SetActive(isOn);
    }

    public void ShowUIs() => Show(true);

    public void HideUIs()
    {
        if (PrTutPanel != null) PrTutPanel.gameObject.SetActive(false);
        Show(false);
    }

    /// <summary>Kept for the tools: the boss's picture shows for a moment.</summary>
    public void DoBossUI()
    {
        Boss.color = Color.white;
        Boss.TweenAlpha(0, BossTime).Delay(BossTime);
    }

    // Kept for those who call them.
    public void ShowBossUI(bool isShow) { }
    public void OnGameEndRun(bool isWin) { }

    public IEnumerator OnGameLoaded() { yield return null; }
    public IEnumerator OnGameRun() { yield return null; }
}
