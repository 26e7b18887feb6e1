/*
 * Loads a cut-scene template from a bundle, copies it under the hub on Play and lets the copy run
 * until it reports its end. IsPlaying is more than a question: the call that finds the cut-scene
 * over also gives the input back and destroys the copy. Stop does the same early, and Clear stops
 * before it unloads, so the copy goes before its template.
 */
namespace Ostrel.Battle;

/// <summary>A cut-scene in its own canvas. The stage takes no taps meanwhile.</summary>
[ScriptSlots]
public class EpisodeCutscene : Episode
{
    public string res;
    public GameObject prefab;

    /// <summary>What runs now.</summary>
    public BattleCutscene cutscene;
    readonly BundleHold bundle = new();

    public override void Play(bool main)
    {
        Stop(); // It may still show, when a script plays the battle again.
        if (prefab == null || player.hub == null) return;
        GameObject shown = Objects.Copy(prefab, player.hub.transform);
        // A copy without this component is destroyed at once. The field is null then, so IsPlaying
        // answers false.
        if (!shown.TryGetComponent(out cutscene))
        {
            Objects.Destroy(shown);
            return;
        }
        if (shown.TryGetComponent(out Canvas canvas)) canvas.worldCamera = player.hub.battleCamera;
        if (player.hub.input != null) cutscene.CaptureInput(player.hub.input);
        cutscene.player = player;
        cutscene.Play();
        Log.Notice("播放一个战斗中过场动画");
    }

    public override bool IsPlaying()
    {
        if (cutscene == null) return false;
        if (cutscene.IsPlaying()) return true;
        PutAway();
        return false;
    }

    void PutAway()
    {
        // Comes before the copy is destroyed, as the cut-scene itself must let go of the input
        // that it captured.
        if (player.hub != null && player.hub.input != null) cutscene.ReleaseInput(player.hub.input);
        Objects.Destroy(cutscene.gameObject);
        cutscene = null;
    }

    public override void Stop()
    {
        if (cutscene == null) return;
        cutscene.Stop();
        PutAway();
    }

    public override void Load() { if (!string.IsNullOrEmpty(res)) bundle.Load(res, asset => prefab = Wanted<GameObject>(res, asset)); }

    public override void Unload()
    {
        bundle.Release();
        prefab = null;
    }

    public override void Clear()
    {
        Stop();
        Unload();
        res = null;
        base.Clear();
    }

    /// <summary>A bundle without a template counts too: the battle plays without it.</summary>
    public override bool IsLoaded() => string.IsNullOrEmpty(res) || bundle.arrived;
    public override void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
    public override string GetResourceName() => res;
}
