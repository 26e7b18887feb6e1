namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>
/// One kind of service: adverts, accounts and so on. Games ask the centre, and it passes the question on to the services that were
/// added, or answers by itself when there are none.
/// </summary>
/// <typeparam name="T">The centre's own class.</typeparam>
public abstract class BaseCenter<T> where T : BaseCenter<T>, new()
{
    static T s_instance;

    int mDefaultIndex = -1;
    protected readonly List<ISDK> mSDKList = new();

    /// <summary>From the app to the services.</summary>
    protected readonly Dictionary<string, string> m_otherInfo = new();

    /// <summary>From the services to the app.</summary>
    protected readonly Dictionary<string, string> m_sdkInfo = new();

    public static T Instance => s_instance ??= new T();

    /// <summary>The first service becomes the default.</summary>
    public void AddSDK(ISDK sdk)
    {
        mSDKList.Add(sdk);
        sdk.IsDefault = mDefaultIndex < 0;
        if (sdk.IsDefault) mDefaultIndex = 0;
    }

    /// <param name="type">Exactly the service's class; a base class finds nothing.</param>
    public void SetDefault(Type type)
    {
        int found = mSDKList.FindIndex(sdk => sdk.GetType() == type);
        if (found < 0) return;
        if (GetDefault() is { } before) before.IsDefault = false;
        mSDKList[found].IsDefault = true;
        mDefaultIndex = found;
    }

    public ISDK GetDefault() => mDefaultIndex < 0 ? null : mSDKList[mDefaultIndex];

    public virtual string GetOtherInfo(string key) => m_otherInfo.GetValueOrDefault(key, "");
    public virtual void SetOtherInfo(string key, string value) => m_otherInfo[key] = value;

    public string GetSDKInfo(string key) => m_sdkInfo.GetValueOrDefault(key, "");

    /// <summary>What a service tells the app. The text "null" takes a known key away.</summary>
    public void MergeDiffInfo(Dictionary<string, string> diffInfo)
    {
        foreach ((string key, string value) in diffInfo)
        {
            // Kept: an unknown key takes "null" as its value.
            if (value == Const.FrameworkConst.NULL && m_sdkInfo.Remove(key)) continue;
            m_sdkInfo[key] = value;
        }
    }

    public virtual void Clear()
    {
        m_otherInfo.Clear();
        foreach (ISDK sdk in mSDKList) sdk.Clear();
    }

    /// <summary>The next use makes a new centre, without services.</summary>
    public virtual void Destroy()
    {
        Clear();
        s_instance = null;
    }

    public virtual void OnEnter() { foreach (ISDK sdk in mSDKList) sdk.OnEnter(); }
    public virtual void OnApplicationPause(bool pause) { foreach (ISDK sdk in mSDKList) sdk.OnApplicationPause(pause); }
    public virtual void OnApplicationFocus(bool focus) { foreach (ISDK sdk in mSDKList) sdk.OnApplicationFocus(focus); }
    public virtual void OnApplicationQuit() { foreach (ISDK sdk in mSDKList) sdk.OnApplicationQuit(); }
}
