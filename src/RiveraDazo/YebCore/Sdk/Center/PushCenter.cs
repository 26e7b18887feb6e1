namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>Notifications.</summary>
public class PushCenter : NotifyingCenter<PushCenter>
{
    // Kept: nothing is stored.
    public override void SetOtherInfo(string key, string value) { }
}
