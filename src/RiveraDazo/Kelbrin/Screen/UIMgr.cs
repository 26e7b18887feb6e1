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

    /// <summary>What it says: each in English, and for players who read Chinese.</summary>
    public string[] lost = ["", ""], grey = ["", ""], fallen = ["", ""];

    /// <summary>Why it is lost: too little gold or coins that stayed grey, or a cup that lies on its side.</summary>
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
        VorqGame.Instance.reason = "";
        yield return null;
    }

    public IEnumerator OnGameRun() => OnGameLoaded();

    public void OnGameEndRun(bool isWin)
    {
        if (isWin) return;
        bool isToppled = Managers.level.collectors.Any(cup => cup.isBombed);
        toppled.SetActive(isToppled);
        tooLittle.SetActive(!isToppled);
        bool isGrey = Managers.level.isGreyLost;
        int language = Application.systemLanguage is Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional ? 1 : 0;
        tooLittle.GetComponent<Image>().color = isGrey ? new Color(0.55f, 0.6f, 0.8f) : Color.white;
        string reason = (isToppled ? fallen : isGrey ? grey : lost)[language];
        failText.text = isToppled ? "" : reason;
        VorqGame.Instance.reason = reason;
        ShowLoss(true);
    }
}
