namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

/// <summary>A service to share things with friends.</summary>
public class ShareSDK : ISDK
{
    public override void Clear() { }
}
