using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

/// <summary>An account service of the platform. By itself it does nothing.</summary>
public class AccountSDK : ISDK
{
    public override void Clear() { }
    public virtual void Login() { }
    public virtual void Logout() { }
    public virtual void OnCustomEvent(AccountCenter.ECustomEvent eCustomEvent) { }
}
