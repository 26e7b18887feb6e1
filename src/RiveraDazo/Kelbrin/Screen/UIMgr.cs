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

    /// <summary>How far one came. What holds it is shown after a loss.</summary>
    public Label failText;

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
        failText.text = level.collectedCount + " / " + level.config.targetCoin;
        ShowLoss(true);
    }
}
