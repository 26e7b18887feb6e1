namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

/// <summary>Shows notifications while the app is closed. By itself it shows none.</summary>
public class PushSDK : ISDK
{
    public override void Clear() { }
    public virtual void CancelPush(string key) { }

    /// <inheritdoc cref="Center.NotifyingCenter{T}.LocalPush"/>
    public virtual void LocalPush(string key, string content, string time, int pushType, int repeatUnit) { }
}
