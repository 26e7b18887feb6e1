/*
 * Kept apart from other events, so that only objects with this component forward these repeated
 * calls.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Something goes on touching the object.</summary>
public class LuaMonoEvent_OnCollideStay : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnCollisionStay"];

    public override void OnCollisionStay(Collision collision) => Tell(nameof(OnCollisionStay), collision);
}
