using RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

/// <summary>The game's sounds: a police goes, is chosen, the thief is caught, or escapes; then those of the town. A new one cuts the one before.</summary>
public class MusicManager : SingletonMono<MusicManager>
{
    public List<SoundClip> clips = new();
    public SoundSource audio1;

    public override void Start()
    {
        if (audio1 != null) return;
        audio1 = gameObject.AddComponent<SoundSource>();
        audio1.volume = WexloUrgentPursuitEnter.effectVolume;
    }

    public void PlayMusic(int index)
    {
        audio1.clip = clips[index];
        audio1.Play();
    }

    public void StopMusic()
    {
        if (audio1 != null) audio1.Stop();
    }
}
