using vuskVuduzUzizo.Plugins.Merovin.YebCore.Const;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>The player's account, and an id of this installation that needs none.</summary>
public class AccountCenter : BaseCenter<AccountCenter>
{
    const string SavedId = "account_udid";

    /// <summary>What a service may be asked for, and what it tells of when it is done.</summary>
    public enum ECustomEvent
    {
        SwitchAccount, GotoUserCenter, GotoBBS, GotoAPPCenter, ShowToolbar, ShowSDKExitWindow, BindingAccount, ShowDealView, GotoServiceCenter, GotoComment, Other,
    }

    /// <summary>What a service tells through <see cref="BaseCenter{T}.MergeDiffInfo"/>.</summary>
    public static class AccountConst
    {
        public const string NativeParamUserName = "NativeParamUserName";
        public const string NativeParamOpenId = "NativeParamOpenId";
        public const string NativeParamAuthToken = "NativeParamAuthToken";
        public const string NativeParamHasUserCenter = "NativeParamHasUserCenter";
        public const string NativeParamHasServiceCenter = "NativeParamHasServiceCenter";
        public const string NativeParamHasExitWindow = "NativeParamHasExitWindow";
    }

    /// <param name="error">Null when the player is logged in.</param>
    public delegate void DidLoginFinished(Error error);
    public delegate void DidLoginCancel();

    /// <param name="from">The service's own number for the reason.</param>
    public delegate void DidLogoutFinished(int from);
    public delegate void DidOtherFinished(ECustomEvent eCustomEvent);

    DidLoginFinished m_didLoginFinished;
    DidLoginCancel m_didLoginCancel;
    DidLogoutFinished m_didLogoutFinished;
    DidOtherFinished m_didOtherFinished;

    AccountSDK service => GetDefault() as AccountSDK;

    // Kept: nothing is stored, and services are not entered at the start.
    public override void SetOtherInfo(string key, string value) { }
    public override void OnEnter() { }

    /// <summary>Any of them may be null. One that is bound twice is called once.</summary>
    public void BindCallBack(DidLoginFinished didLoginFinished, DidLoginCancel didLoginCancel, DidLogoutFinished didLogoutFinished, DidOtherFinished didOtherFinished)
    {
        UnBindCallBack(didLoginFinished, didLoginCancel, didLogoutFinished, didOtherFinished);
        m_didLoginFinished += didLoginFinished;
        m_didLoginCancel += didLoginCancel;
        m_didLogoutFinished += didLogoutFinished;
        m_didOtherFinished += didOtherFinished;
    }

    public void UnBindCallBack(DidLoginFinished didLoginFinished, DidLoginCancel didLoginCancel, DidLogoutFinished didLogoutFinished, DidOtherFinished didOtherFinished)
    {
        m_didLoginFinished -= didLoginFinished;
        m_didLoginCancel -= didLoginCancel;
        m_didLogoutFinished -= didLogoutFinished;
        m_didOtherFinished -= didOtherFinished;
    }

    public void ClearCallBack() => (m_didLoginFinished, m_didLoginCancel, m_didLogoutFinished, m_didOtherFinished) = (null, null, null, null);

    // For services: what has happened.
    public void CallDidLoginFinished(Error error) => m_didLoginFinished?.Invoke(error);
    public void CallDidLoginCancel() => m_didLoginCancel?.Invoke();
    public void CallDidLogoutFinished(int from) => m_didLogoutFinished?.Invoke(from);
    public void CallDidOtherFinished(ECustomEvent eCustomEvent) => m_didOtherFinished?.Invoke(eCustomEvent);

    public void Login() => service?.Login();
    public void Logout() => service?.Logout();

    /// <summary>The id of this installation. The first call makes it and tells of a new player.</summary>
    public string GetAccountUDID()
    {
        string id = Preferences.GetText(SavedId);
        if (!string.IsNullOrEmpty(id)) return id;
        id = Guid.NewGuid().ToString();
        Preferences.SetText(SavedId, id);
        Preferences.Save();
        AnalysisCenter.Instance.OnRegisterSuccess(id, id, "auto");
        return id;
    }

    /// <summary>Whether the service asks by itself before the player leaves.</summary>
    public bool HasExitWindow() => GetSDKInfo(AccountConst.NativeParamHasExitWindow) == FrameworkConst.YES;
    public void ShowExitWindow() => service?.OnCustomEvent(ECustomEvent.ShowSDKExitWindow);
}
