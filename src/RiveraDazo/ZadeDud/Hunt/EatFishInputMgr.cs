using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>The surface that is tapped.</summary>
public class EatFishInputMgr : VorqMonoSingleton<EatFishInputMgr>
{
    const int Detectors = 14;

    /// <summary>By which share of the screen the pointer went.</summary>
    public Action<Vector2> onDrag;
    public Action onPointerDown, onPointerUp;

    /// <summary>The last press or drag, until the pointer is lifted.</summary>
    [NotStored] public PointerEvent ped;

    /// <summary>Where the lesson wants the tap, in the world.</summary>
    [NotStored] public Vector2 tutTargetPos;

    public override void Start() => RegisterOnAsyncInited(() => Physics2D.SetLayersTouch(Detectors, Detectors, false));

    public override void OnPointerDown(PointerEvent e)
    {
        ped = e;
        onPointerDown?.Invoke();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        onPointerUp?.Invoke();
        ped = null;
    }

    public override void OnBeginDrag(PointerEvent e) => ped = e;

    public override void OnDrag(PointerEvent e)
    {
        onDrag?.Invoke(new Vector2(e.delta.x / Screen.width, e.delta.y / Screen.height));
        ped = e;
    }

    public override void OnEndDrag(PointerEvent e) => ped = null;
}
