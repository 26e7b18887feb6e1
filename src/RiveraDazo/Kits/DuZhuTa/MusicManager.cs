using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

/// <summary>The game's sounds: a police goes, is chosen, the thief is caught, or escapes.</summary>
public class MusicManager : Board.SingletonMono<MusicManager>
{
    public List<SoundClip> clips = new();

    /// <summary>Sounds overlap.</summary>
    public void PlayMusic(int index)
    {
        var source = gameObject.AddComponent<SoundSource>();
        source.clip = clips[index];
        source.volume = DuZhuTaEnter.effectVolume;
        source.Play();
        Destroy(source, 1.5f);
    }
}
