/*
 * Passes the client's state changes on to the script object through Tell.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>The client gains or loses the focus, pauses, or ends.</summary>
public class LuaMonoEvent_Application : LuaMonoEvent
{
    /// <summary>
    /// These must match the method names, as Tell looks functions up by them and passes over a name
    /// it can't find.
    /// </summary>
    protected override IEnumerable<string> functions => ["OnApplicationFocus", "OnApplicationQuit", "OnApplicationPause"];

    public override void OnApplicationFocus(bool focused) => Tell(nameof(OnApplicationFocus), focused);
    public override void OnApplicationQuit() => Tell(nameof(OnApplicationQuit));
    public override void OnApplicationPause(bool paused) => Tell(nameof(OnApplicationPause), paused);
}
