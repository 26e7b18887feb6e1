using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Takes the finger from an element that covers the screen. Switched off, it hears nothing.</summary>
public class RezurErInputMgr : VorqMonoSingleton<RezurErInputMgr>
{
    /// <summary>By shares of the screen.</summary>
    public Action<Vector2> onDrag;
    public Action onPointerDown, onPointerUp;

    /// <summary>Null while no finger is down.</summary>
    [NotStored] public PointerEvent ped;

    public override void OnPointerDown(PointerEvent e)
    {
        ped = e;
        onPointerDown?.Invoke();
    }

    /// <summary>The ball follows from the first pixel on.</summary>
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnBeginDrag(PointerEvent e) => ped = e;

    public override void OnDrag(PointerEvent e)
    {
        onDrag?.Invoke(new Vector2(e.delta.x / Engine.Screen.width, e.delta.y / Engine.Screen.height));
        ped = e;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        onPointerUp?.Invoke();
        ped = null;
    }

    public override void OnEndDrag(PointerEvent e) => ped = null;
}
