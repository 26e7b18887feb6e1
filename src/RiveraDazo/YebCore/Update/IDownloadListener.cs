namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>The screen of the start: shows how it goes, asks the player, and does the app's own part of it.</summary>
public interface IDownloadListener
{
    /// <summary>In how many steps the app loads.</summary>
    int GetLoadCount();

    /// <param name="index">From 1.</param>
    /// <returns>False to be asked for the same step again in the next frame.</returns>
    bool DoLoad(int index);

    /// <summary>The app takes over.</summary>
    void OnLoadDone();
    void ShowUpdateView();

    /// <param name="nVal">Up to 100; the steps of loading may pass that for a moment.</param>
    /// <param name="des">Empty while a download or the loading is on its way.</param>
    void UpdateProgress(int nVal, string des);

    /// <param name="errorStr">More about it, or null.</param>
    /// <param name="sureCall">For the only button.</param>
    void ShowTipView(string tipStr, string btnStr, string errorStr, Action sureCall);
    void ShowConfirmView(string noticeStr, Action sureCall);
}
