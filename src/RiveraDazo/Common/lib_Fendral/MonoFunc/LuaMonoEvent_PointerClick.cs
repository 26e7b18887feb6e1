/*
 * Forwards the pointer events whose flags were set when Bind ran, and hands the event object on to
 * the script function.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Presses and clicks on an interface element.</summary>
public class LuaMonoEvent_PointerClick : LuaMonoEvent
{
    /// <summary>What the scripts want to hear.</summary>
    public bool hasOnPointerDown, hasOnPointerUp, hasOnPointerClick;

    /// <summary>
    /// Read only by Bind: a flag changed afterwards neither adds nor stops a call until the next
    /// Bind.
    /// </summary>
    protected override IEnumerable<string> functions
    {
        get
        {
            if (hasOnPointerDown) yield return nameof(OnPointerDown);
            if (hasOnPointerUp) yield return nameof(OnPointerUp);
            if (hasOnPointerClick) yield return nameof(OnPointerClick);
        }
    }

    public override void OnPointerDown(PointerEvent e) => Tell(nameof(OnPointerDown), e);
    public override void OnPointerUp(PointerEvent e) => Tell(nameof(OnPointerUp), e);
    public override void OnPointerClick(PointerEvent e) => Tell(nameof(OnPointerClick), e);
}
