namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>An animator moves the object, or corrects a layer.</summary>
public class LuaMonoEvent_Animator : LuaMonoEvent
{
    readonly ObjWrap<int> held = new();

    protected override IEnumerable<string> functions => ["OnAnimatorMove", "OnAnimatorIK"];

    public override void OnAnimatorMove() => Tell(nameof(OnAnimatorMove));
    public override void OnAnimatorIK(int layer) => Tell(nameof(OnAnimatorIK), held, layer);
}
