/*
 * Finds clips by resource name and leaves the playing to a SoundPlayers made in Awake, which hands
 * clips back to ResourceLoad.UnloadResource once they are no longer played.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <inheritdoc cref="SoundPlayers"/>
public class SoundManager : BaseManager<SoundManager>
{
    const string Ending = ".wav";

    /// <summary>
    /// Null until Awake has run; any sound call before that throws.
    /// </summary>
    SoundPlayers players;

    public override void Awake() => players = new SoundPlayers(gameObject, ResourceLoad.UnloadResource);

    public bool Is2dEffectMute { get => players.Is2dEffectMute; set => players.Is2dEffectMute = value; }
    public bool IsBackgroundMute { get => players.IsBackgroundMute; set => players.IsBackgroundMute = value; }

    public int Play2DEffect(string resName) => Play2DEffect(resName, 0);
    public int Play2DEffect(string resName, float delay) => Play2DEffect(resName, false, delay, 1, Ending);

    /// <inheritdoc cref="SoundPlayers.Play2DEffect"/>
    public int Play2DEffect(string resName, bool isLoop, float delay, float volume, string ext) =>
        players.Play2DEffect(() => ResourceLoad.LoadAudioClip(resName, ext), isLoop, delay, volume);

    public bool Is2DEffectPlaying(int id) => players.Is2DEffectPlaying(id);
    /// <summary>
    /// A player is used again after its effect has ended, so ask by number each time instead of
    /// keeping what this returns.
    /// </summary>
    public SoundSource GetAudioSource(int id) => players.GetAudioSource(id);
    public void Stop2DEffect(int id) => players.Stop2DEffect(id);
    public void StopAll2DEffect() => players.StopAll2DEffect();

    /// <inheritdoc cref="SoundPlayers.PlayBackground"/>
    public void PlayBackground(string resName, float volume) => players.PlayBackground(resName, name => ResourceLoad.LoadAudioClip(name), volume);
    public void StopBackground() => players.StopBackground();

    /// <summary>
    /// Effects that have ended are noticed here or when another starts; without this call their
    /// clips would stay held in between.
    /// </summary>
    public override void Update() => players.CheckIsOver();
    public override void OnDestroy() => Instance = null;
}
