using System.Collections;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const string CheckFirst = "threadCheckSumRes";

    /// <summary>Measures the downloads that scripts named, before anything loads them.</summary>
    static void InitThreadCheckSumResDownloaded() =>
        BgDownloadFileMgr.PreABCheckSum(Preferences.GetText(CheckFirst));

    /// <summary>Works out where each download belongs, then measures them all in the background.</summary>
    static IEnumerator SetNewCachingPath()
    {
        if (hashRemote is null) yield break;
        Step("SetNewCachingPath");
        // One bad name must not end the check and the saving of all others.
        foreach (string name in hashRemote.Names()) Guard.Run(BgDownloadFileMgr.SetNewCachingPath, name);
        Step("SetNewCachingPath End");
        yield return null;
        BgDownloadFileMgr.CheckSum();
        Log.Info("SetNewCachingPath finish");
    }
}
