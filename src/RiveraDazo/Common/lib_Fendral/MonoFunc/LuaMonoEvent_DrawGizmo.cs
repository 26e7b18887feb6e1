namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Looked up for tools; the running game draws no helping lines.</summary>
public class LuaMonoEvent_DrawGizmo : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnDrawGizmos", "OnDrawGizmosSelected"];
}
