namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Something flat goes on touching the object.</summary>
public class LuaMonoEvent_OnCollideStay2D : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnCollisionStay2D"];

    public override void OnCollisionStay2D(Collision2D collision) => Tell(nameof(OnCollisionStay2D), collision);
}
