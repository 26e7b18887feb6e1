/*
 * One entry of AudioManager's list: its settings, and the source that AudioManager.Initialize adds
 * for it.
 */
namespace HarnqShuiGuanNew;

[Serializable]
public class Sound
{
    public string name;
    public SoundClip clip;
    public float volume = 0.75f, volumeVariance = 0.1f;
    public float pitch = 1, pitchVariance = 0.1f;
    public bool loop;
    public SoundGroup mixerGroup;

    [NotStored] public SoundSource source;
}
