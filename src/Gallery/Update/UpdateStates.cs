/*
 * Plays a fixed run of states through AssetsUpdator's own callbacks: progress to about 60 percent,
 * a failed download, a demanded store update, a reinstall, and last the second child of
 * ConfirmRoot. Start subscribes before it loads the startup scene, so that its arrival makes Play
 * destroy the updater object and begin Steps.
 */
using System.Collections;

namespace Gallery;

/// <summary>The update screen without an updater: what it shows during downloads, after errors and when it asks something.</summary>
public class UpdateStates : Demo
{
    public override void Start()
    {
        Persist(gameObject);
        Scenes.sceneLoaded += Play;
        Scenes.Load("startup");
    }

    public override void OnDestroy() => Scenes.sceneLoaded -= Play;

    void Play(Scene scene, SceneMode mode)
    {
        DestroyNow(GameObject.Find("AssetsUpdator"));
        StartTask(Steps());
    }

    static IEnumerator Steps()
    {
        const int Total = 48 << 20;
        AssetsUpdator.StartDownloadApk("1.4.0");
        for (int part = 1; part <= 60; part++)
        {
            // Dividing first keeps the product within an int: 503316 * 60 is 30198960, while Total
            // * 60 would pass three billion and overflow.
            AssetsUpdator.OnProgress(Total / 100 * part, Total);
            yield return null;
        }
        yield return Wait.Seconds(1);
        AssetsUpdator.OnError(AssetsUpdator.ErrCode.EDownloadPatch, "nobody answers");
        yield return Wait.Seconds(1);
        AssetsUpdator.OnError(AssetsUpdator.ErrCode.EShowAppStoreUI, "too old");
        yield return Wait.Seconds(1);
        GameObject.Find("ForcedUpdate").SetActive(false);
        AssetsUpdator.OnError(AssetsUpdator.ErrCode.EReinstall, "too old");
        yield return Wait.Seconds(1);
        GameObject.Find("Reinstall").SetActive(false);
        GameObject.Find("ConfirmRoot").transform.GetChild(1).gameObject.SetActive(true);
    }
}
