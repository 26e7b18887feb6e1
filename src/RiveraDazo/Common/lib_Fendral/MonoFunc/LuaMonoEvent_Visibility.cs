namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>The object leaves all pictures, or comes into one.</summary>
public class LuaMonoEvent_Visibility : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnBecameInvisible", "OnBecameVisible"];

    public override void OnBecameInvisible() => Tell(nameof(OnBecameInvisible));
    public override void OnBecameVisible() => Tell(nameof(OnBecameVisible));
}
