/*
 * Forwards pointer calls without an argument, so a script function gets only its script object and
 * null.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>The pointer on the object's collider.</summary>
public class LuaMonoEvent_Mouse : LuaMonoEvent
{
    /// <summary>
    /// Bind looks up each of these once; a script may define just some, and Tell does nothing for
    /// the rest.
    /// </summary>
    protected override IEnumerable<string> functions => ["OnMouseDown", "OnMouseDrag", "OnMouseEnter", "OnMouseExit", "OnMouseOver", "OnMouseUp", "OnMouseUpAsButton"];

    public override void OnMouseDown() => Tell(nameof(OnMouseDown));
    public override void OnMouseDrag() => Tell(nameof(OnMouseDrag));
    public override void OnMouseEnter() => Tell(nameof(OnMouseEnter));
    public override void OnMouseExit() => Tell(nameof(OnMouseExit));
    public override void OnMouseOver() => Tell(nameof(OnMouseOver));
    public override void OnMouseUp() => Tell(nameof(OnMouseUp));
    public override void OnMouseUpAsButton() => Tell(nameof(OnMouseUpAsButton));
}
