namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>
/// An animator corrects a layer. "OnAnimatorMove" stays for scripts that name it, and never comes: the engine's clips leave
/// their object where it stands, so there is no way of its own to hand over.
/// </summary>
public class LuaMonoEvent_Animator : LuaMonoEvent
{
    readonly ObjWrap<int> held = new();

    protected override IEnumerable<string> functions => ["OnAnimatorMove", "OnAnimatorIK"];

    public override void OnAnimatorMove() => Tell(nameof(OnAnimatorMove));
    public override void OnAnimatorIK(int layer) => Tell(nameof(OnAnimatorIK), held, layer);
}
