/*
 * Keeps one source for the background music and two pools of sources for short sounds. Flat sounds
 * and sounds at a place both go through Play, which borrows a source, sets it up, starts it and
 * gives it back after the clip's length. Initial has to run first, since Play pops from the pools
 * made there. The music methods do not read the sound setting; SoundInstanceCtrl does so before it
 * calls them.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>The music, and sources that are lent for single sounds: flat ones, and ones in the world.</summary>
public class SoundManager : SingleBhv<SoundManager>
{
    /// <summary>Of flat sounds.</summary>
    const float Volume = 0.8f;

    public SoundSource bgMusic;
    public Transform d2SoundSourceParent, d3SoundSourceParent;
    public SoundSource d2SoundSourceTemp, d3SoundSourceTemp;
    public string d2SoundSourceTempKey = "d2SoundSourceTemp", d3SoundSourceTempKey = "d3SoundSourceTemp";

    public override void Initial()
    {
        RemoveSurplus();
        GoPoolManager.Instance.CreatePool(d2SoundSourceTempKey, d2SoundSourceTemp.gameObject, true);
        GoPoolManager.Instance.CreatePool(d3SoundSourceTempKey, d3SoundSourceTemp.gameObject, true);
    }

    /// <summary>For later: it does not play yet.</summary>
    public void SetPlayBgMusic(SoundClip clip)
    {
        if (clip != null) bgMusic.clip = clip;
    }

    /// <param name="clip">Null: the one that was set last.</param>
    public void StartPlayBgMusic(SoundClip clip)
    {
        SetPlayBgMusic(clip);
        // StopPlayBgMusic switches the source off, so it must be on again before it can play.
        bgMusic.enabled = true;
        bgMusic.Stop();
        bgMusic.Play();
    }

    public void StopPlayBgMusic() => bgMusic.enabled = false;

    public void Start2DSound(SoundClip clip) => Play(clip, d2SoundSourceTempKey, d2SoundSourceParent, Volume, null);
    /// <summary>
    /// The volume reaches the source as given: a hit at 40 metres a second comes from
    /// SoundInstanceCtrl as 40 / 80 = 0.5.
    /// </summary>
    public void Start3DSound(SoundClip clip, float volume, Vector3 worldPos) => Play(clip, d3SoundSourceTempKey, d3SoundSourceParent, volume, worldPos);
    public void Play3DSound(SoundClip clip, float volume, Vector3 worldPos) => Start3DSound(clip, volume, worldPos);

    // Kept: these do nothing.
    public void Play2DSound(string resourcesPath) { }
    public void Play3DSound(string resourcesPath, float volume, Vector3 worldPos) { }

    static void Play(SoundClip clip, string key, Transform parent, float volume, Vector3? place)
    {
        if (clip == null || !DataManager.Instance.settingData.isOpenSound) return;
        GameObject go = GoPoolManager.Instance.Pop(key);
        go.transform.SetParent(parent);
        PoolTool.Reset(go.transform);
        if (place is { } at) go.transform.position = at;
        go.SetActive(true);
        var source = go.GetComponent<SoundSource>();
        (source.clip, source.volume, source.enabled) = (clip, volume, true);
        source.Stop();
        source.Play();
        // Holds on to key and go, so that the source returns to the pool it was taken from without
        // the caller's help.
        CoroutineHelper.Instance.Delay(clip.length, () => GoPoolManager.Instance.Push(key, go));
    }
}
