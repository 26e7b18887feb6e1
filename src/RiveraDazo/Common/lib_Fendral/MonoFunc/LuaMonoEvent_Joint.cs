/*
 * Hands the broken joint, or the force that broke it, to the scripts.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>A joint breaks.</summary>
public class LuaMonoEvent_Joint : LuaMonoEvent
{
    /// <summary>
    /// Reused for each break, so a script that keeps it sees the next force.
    /// </summary>
    readonly ObjWrap<float> held = new();

    protected override IEnumerable<string> functions => ["OnJointBreak", "OnJointBreak2D"];

    public override void OnJointBreak(float force) => Tell(nameof(OnJointBreak), held, force);
    public override void OnJointBreak2D(Joint2D joint) => Tell(nameof(OnJointBreak2D), joint);
}
