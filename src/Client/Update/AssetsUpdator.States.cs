using System.Collections;
using System.Globalization;

public partial class AssetsUpdator
{
    public enum Status
    {
        None,
        LoadingLocalVersionInfo,
        RequestingRemoteVersionInfo,
        RequestingPatchInfo,
        DownloadingPatch,
        WaitingForExtraction,
        UpdateServerInfo,
    }

    public enum ErrCode
    {
        ELoadStreamAssetsVersion,
        ERequestRemoteAssetVersion,
        ERequestPatchList,
        EDownloadPatch,
        EReinstall,
        EUpdateServerInfo,
        EShowAppStoreUI,
    }

    public delegate void StatusChangedCallback(Status curr);
    public delegate void ErrorCallback(ErrCode code, string message);
    public delegate void UpdateCompleteCallback();

    /// <summary>Bytes of bytes, or per cent of 100.</summary>
    public delegate void UpdateProgress(int current, int total);

    /// <summary>Told at each setting, also when nothing changes.</summary>
    public static Status CurrStatus
    {
        get => currStatus;
        private set
        {
            currStatus = value;
            OnStatusChanged?.Invoke(value);
        }
    }

    static void RaiseError(ErrCode code, string message) => OnError?.Invoke(code, message);

    internal static string Now => DateTime.Now.ToString("yyyy-MM-dd.HH-mm-ss-ff", CultureInfo.InvariantCulture);

    IEnumerator OnUpdateCompleted()
    {
        Log("OnUpdateCompleted:");
        Track("asset_updator_end", new()
        {
            ["consume"] = (Clock.realtimeSinceStartup - startTime).ToString(CultureInfo.InvariantCulture),
            ["loop_times"] = loopTimes.ToString(CultureInfo.InvariantCulture),
        });
        StartEvent("updateEnd", "ver=" + Now);
        // This loads the main scene, which ends this component: nothing there may ask whether it is ready.
        OnCompleted?.Invoke();
        Log("Updator:CompleteCallback");
        ms_IsReady = true;
        yield return null;
    }
}
