/*
 * Holds the canvases and the ball panel, and supplies the waits that ProgressMgr yields on. Start
 * hides the panel until the level's InitLevel shows it.
 */
using System.Collections;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

public class UIMgr : VorqMonoSingleton<UIMgr>
{
    public Canvas worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas;
    public Transform worldCanvasUI3DParent, screenCanvasParent;
    public RezurErUIBall RezurErUIBall;

    public override void Start()
    {
        RezurErUIBall.gameObject.SetActive(false);
        VorqGame.RegisterOnAsyncInited(() =>
        {
            // CameraMgr.Awake stores uiCam in VorqGame, so it has to come before the canvases read
            // it.
            VorqGame.AddMgr<CameraMgr>();
            foreach (Canvas canvas in new[] { worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas })
                if (canvas != null) canvas.worldCamera = VorqGame.Instance.uiCam;
        });
    }

    public IEnumerator OnGameLoaded() { yield return null; }
    public IEnumerator OnGameRun() { yield return null; }
    public void OnGameEndRun(bool isWin) { }
}
