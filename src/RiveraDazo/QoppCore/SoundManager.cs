/*
 * Plays effects and background music through one SoundPlayers. Awake makes it, so no other member
 * works before that. Clips come from BundleLoader, and Update lets the players look for sounds
 * that have ended.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace ZizedOzoziru.QoppCore;

/// <inheritdoc cref="SoundPlayers"/>
public class SoundManager : BaseManager
{
    SoundPlayers players;

    /// <summary>
    /// SoundPlayers gets UnloadResource as its way to give clips back; without bundles that call
    /// does nothing.
    /// </summary>
    public override void Awake() => players = new SoundPlayers(gameObject, ResourceLoad.UnloadResource);

    public bool Is2dEffectMute { get => players.Is2dEffectMute; set => players.Is2dEffectMute = value; }
    public bool IsBackgroundMute { get => players.IsBackgroundMute; set => players.IsBackgroundMute = value; }

    /// <summary>
    /// The shorter overloads fill in the rest: a name alone ends as isLoop false, delay 0 and
    /// volume 1.
    /// </summary>
    public int Play2DEffect(string resName) => Play2DEffect(resName, 0);
    public int Play2DEffect(string resName, float delay) => Play2DEffect(resName, false, delay, 1);

    /// <inheritdoc cref="SoundPlayers.Play2DEffect"/>
    public int Play2DEffect(string resName, bool isLoop, float delay, float volume) =>
        players.Play2DEffect(() => BundleLoader.LoadAudioClip(resName), isLoop, delay, volume);

    /// <summary>
    /// The id is the number that Play2DEffect returned.
    /// </summary>
    public bool Is2DEffectPlaying(int id) => players.Is2DEffectPlaying(id);
    public SoundSource GetAudioSource(int id) => players.GetAudioSource(id);
    public void Stop2DEffect(int id) => players.Stop2DEffect(id);
    public void StopAll2DEffect() => players.StopAll2DEffect();

    /// <inheritdoc cref="SoundPlayers.PlayBackground"/>
    public void PlayBackground(string resName, float volume) => players.PlayBackground(resName, BundleLoader.LoadAudioClip, volume);
    public void StopBackground() => players.StopBackground();

    /// <summary>
    /// Nothing else in this class calls CheckIsOver, so the check depends on this component being
    /// updated.
    /// </summary>
    public override void Update() => players.CheckIsOver();
}
