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

    /// <summary>How full the cups can still become at most. What holds it is shown after a loss.</summary>
    public Label failText;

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
        KelbrinVorqLevel level = Managers.level;
        bool isToppled = level.collectors.Any(cup => cup.isBombed);
        toppled.SetActive(isToppled);
        tooLittle.SetActive(!isToppled);
        failText.text = isToppled ? "" : "MAX " + 100 * (level.collectedCount + level.resetCount) / level.config.targetCoin + "% < 100%";
        ShowLoss(true);
    }
}
