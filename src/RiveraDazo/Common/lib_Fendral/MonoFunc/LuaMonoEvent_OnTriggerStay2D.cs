namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Something flat stays in the object's trigger.</summary>
public class LuaMonoEvent_OnTriggerStay2D : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnTriggerStay2D"];

    public override void OnTriggerStay2D(Collider2D other) => Tell(nameof(OnTriggerStay2D), other);
}
