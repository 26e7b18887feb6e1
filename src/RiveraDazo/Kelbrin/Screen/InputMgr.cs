/*
 * Begins the run from either of two inputs: a mouse press polled in each frame, or a click on the
 * background handle. Both act only in the state GamePre, so neither begins a run once that state
 * is left. Start wires the handle and moves it to the canvas, and OnDisable sends it back.
 */
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The first tap, wherever it lands, begins the run.</summary>
public class InputMgr : VorqMonoSingleton<InputMgr>
{
    [NotStored] public Camera cam;

    /// <summary>Behind all other handles.</summary>
    public UI3D ui3dBg;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        // CameraMgr.Awake puts this camera into VorqGame, so it is read only after initialisation.
        cam = VorqGame.Instance.mainCam;
        ui3dBg.onPointerClick.AddListener(OnBgPointerClick);
        ui3dBg.ToUI();
    });

    public override void OnDisable() { if (ui3dBg != null) ui3dBg.ToParent(); }

    internal void ShowBackground(bool isOn) { if (ui3dBg != null) ui3dBg.gameObject.SetActive(isOn); }

    public void OnBgPointerClick(PointerEvent eventData)
    {
        if (Managers.progress.state != ProgressMgr.GamePre) return;
        Managers.progress.FireBeginRun();
        ShowBackground(false);
    }

    public override void Update()
    {
        // The first finger is the mouse, too.
        if (Input.GetMouseButtonDown(0)) ClickScreen(Input.mousePosition);
    }

    public void ClickScreen(Vector2 screenPosition)
    {
        if (Managers.progress.state == ProgressMgr.GamePre) Managers.progress.FireBeginRun();
    }

    // Kept for callers.
    public void PressScreen(Vector2 screenPosition) { }
}
