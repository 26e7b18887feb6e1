/*
 * Checks for a press every frame and hands its position to ClickScreen, which finds the game's
 * IRunStart, inactive objects included, and begins the run if that one is waiting.
 */
namespace RiveraDazo.Kits.Vorrik;

/// <summary>The first tap on a level that waits begins the run.</summary>
public abstract class InputMgr<C> : VorqMonoSingleton<C, InputMgr<C>> where C : ICopy
{
    const string BeforeRun = "gamePre";

    [NotStored] public Camera cam;

    public override void Start() => VorqGame<C>.RegisterOnAsyncInited(() => cam = VorqGame<C>.Instance.mainCam);

    public override void Update()
    {
        // Covers the frames before the callback from Start has set the camera.
        if (cam == null && VorqGame<C>.Instance != null) cam = VorqGame<C>.Instance.mainCam;
        if (Input.GetMouseButtonDown(0)) ClickScreen(Input.mousePosition.x, Input.mousePosition.y);
    }

    public virtual void ClickScreen(float x, float y)
    {
        if (VorqGame<C>.Instance == null) return;
        IRunStart progress = VorqGame<C>.Instance.GetComponentsInChildren<IRunStart>(true).FirstOrDefault();
        // States are compared by name, so BeforeRun must equal the progress manager's own; without
        // a manager the null state does not match and the tap does nothing.
        if (progress?.currentState == BeforeRun) progress.FireBeginRun();
    }

    public virtual void PressScreen(float x, float y) { }
    public virtual void OnBgPointerClick(PointerEvent eventData) { }
}
