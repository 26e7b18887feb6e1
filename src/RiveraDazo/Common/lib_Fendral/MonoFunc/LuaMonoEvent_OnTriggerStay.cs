/*
 * Hands the other collider to the script function that Bind found, if there is one.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Something stays in the object's trigger.</summary>
public class LuaMonoEvent_OnTriggerStay : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnTriggerStay"];

    public override void OnTriggerStay(Collider other) => Tell(nameof(OnTriggerStay), other);
}
