/*
 * Plays one-shot sounds on the inherited source, whose mute and volume follow AudioManager's sfx
 * event while the component is enabled.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>Plays the sounds.</summary>
public class SfxSubscriber : AudioSubscriber
{
    public override void Init(Transform parent) => PutBelow(parent);

    public override void OnEnable() => AudioManager.instance.UpdateSfxVolumn += UpdateVolumn;
    public override void OnDisable() => AudioManager.instance.UpdateSfxVolumn -= UpdateVolumn;

    public override void UpdateVolumn() => (audioSource.mute, audioSource.volume) = (AudioManager.muteSFX, AudioManager.effectVolume);

    public void SFXPlayOneShot(SoundClip audioClip, bool stopPrevious)
    {
        // Checked before the stop, so a request that plays nothing leaves earlier sounds running.
        if (AudioManager.muteSFX || !audioOn || audioClip == null) return;
        if (stopPrevious) audioSource.Stop();
        audioSource.volume = AudioManager.effectVolume;
        audioSource.PlayOnce(audioClip, AudioManager.sfxVol);
    }
}
