/*
 * Forwards the stages of a drag, each with its event object, as far as the flags asked for them at
 * Bind.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Drags of an interface element.</summary>
public class LuaMonoEvent_PointerDrag : LuaMonoEvent
{
    /// <summary>What the scripts want to hear.</summary>
    public bool hasOnBeginDrag, hasOnEndDrag, hasOnDrag;

    /// <summary>
    /// A stage left out here is never looked up, so its Tell does nothing even if the script has
    /// the function.
    /// </summary>
    protected override IEnumerable<string> functions
    {
        get
        {
            if (hasOnBeginDrag) yield return nameof(OnBeginDrag);
            if (hasOnEndDrag) yield return nameof(OnEndDrag);
            if (hasOnDrag) yield return nameof(OnDrag);
        }
    }

    public override void OnBeginDrag(PointerEvent e) => Tell(nameof(OnBeginDrag), e);
    public override void OnEndDrag(PointerEvent e) => Tell(nameof(OnEndDrag), e);
    public override void OnDrag(PointerEvent e) => Tell(nameof(OnDrag), e);
}
