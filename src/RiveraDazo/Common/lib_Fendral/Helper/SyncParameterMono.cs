namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>Reads before the scripts of a frame, and writes after them.</summary>
public class SyncParameterMono : Component
{
    public ISync sync;
    public bool autoUpdate, autoLateUpdate = true;

    public override void Update() { if (autoUpdate) sync?.SyncFrom(); }
    public override void LateUpdate() { if (autoLateUpdate) sync?.SyncTo(); }
}
