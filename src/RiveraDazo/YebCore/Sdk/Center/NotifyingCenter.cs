using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>A centre that plans notifications for times when the app is closed. All its services for that get them.</summary>
/// <typeparam name="T">The centre's own class.</typeparam>
public abstract class NotifyingCenter<T> : BaseCenter<T> where T : NotifyingCenter<T>, new()
{
    /// <param name="key">Its name, to cancel it.</param>
    /// <param name="time">Like type and unit read by the service alone.</param>
    public void LocalPush(string key, string content, string time, int pushType, int repeatUnit)
    {
        foreach (PushSDK sdk in mSDKList.OfType<PushSDK>()) sdk.LocalPush(key, content, time, pushType, repeatUnit);
    }

    public void CancelPush(string key)
    {
        foreach (PushSDK sdk in mSDKList.OfType<PushSDK>()) sdk.CancelPush(key);
    }
}
