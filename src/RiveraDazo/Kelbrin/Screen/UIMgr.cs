using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The canvases, and what is shown when a level is lost.</summary>
public class UIMgr : VorqMonoSingleton<UIMgr>
{
    public Canvas worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas;

    /// <summary>Where handles in the world and labels on the screen go.</summary>
    public Rectangle worldCanvasUI3DParent, screenCanvasParent;
    public Label levelText;

    /// <summary>Why the level is lost. What holds it is shown then.</summary>
    public Label failText;

    /// <summary>What it says, and the same for players who read Chinese.</summary>
    public string lost = "", lostChinese = "";

    /// <summary>Why it is lost: too little gold, or a cup that lies on its side.</summary>
    public GameObject tooLittle, toppled;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        foreach (Canvas canvas in new[] { worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas })
            if (canvas != null) canvas.worldCamera = VorqGame.Instance.mainCam;
    });

    // Kept: the screen says it by itself.
    public void ShowLevelLabel(int index) { }

    void ShowLoss(bool isOn) => failText.transform.parent.gameObject.SetActive(isOn);

    public IEnumerator OnGameLoaded()
    {
        ShowLoss(false);
        yield return null;
    }

    public IEnumerator OnGameRun() => OnGameLoaded();

    public void OnGameEndRun(bool isWin)
    {
        if (isWin) return;
        bool isToppled = Managers.level.collectors.Any(cup => cup.isBombed);
        toppled.SetActive(isToppled);
        tooLittle.SetActive(!isToppled);
        failText.text = isToppled ? "" : Application.systemLanguage is Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional ? lostChinese : lost;
        ShowLoss(true);
    }
}
