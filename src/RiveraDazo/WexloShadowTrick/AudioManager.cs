/*
 * Plays the first listed effect whose Name equals the key, case included; an unknown key is logged
 * and plays nothing.
 */
namespace WexloShadowTrick;

/// <summary>Effects by name.</summary>
public class AudioManager : GandryMonoSingleton<AudioManager>
{
    public SoundSource effectAS;
    public List<SoundItem> effectAudioClipList = new();

    public void PlayFX(string key)
    {
        if (effectAudioClipList.Find(item => item.Name == key) is { } found) effectAS.PlayOnce(found.audioClip);
        else Log.Error("There is no sound '" + key + "'");
    }
}
