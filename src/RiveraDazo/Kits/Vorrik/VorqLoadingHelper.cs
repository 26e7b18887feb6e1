/*
 * Collects one flag for each pending load and lets a coroutine wait, frame by frame, until callers
 * have set them all. Ending the wait drops the list, so one helper serves one batch.
 */
using System.Collections;
using System.Globalization;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Waits until everything of a batch has come.</summary>
public class VorqLoadingHelper
{
    const int LogEvery = 60;

    public List<VorqLoadingRefer> loadingList = new();

    public VorqLoadingRefer NewLoadingRefer()
    {
        var one = new VorqLoadingRefer();
        loadingList.Add(one);
        return one;
    }

    public IEnumerator WaitAllLoaded(string debug)
    {
        // The cast keeps the fraction: 1 of 4 logs 0.25, not 0.
        void Tell() => Log.Info(string.Format(CultureInfo.InvariantCulture, "{0} :Loading Progeress : {1:F2}", debug, loadingList.Count(l => l.loaded) / (float)loadingList.Count));
        Tell();
        while (loadingList.Exists(l => !l.loaded))
        {
            if (!string.IsNullOrEmpty(debug) && Clock.frameCount % LogEvery == 1) Tell();
            yield return null;
        }
        loadingList = null;
    }
}
