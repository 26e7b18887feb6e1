/*
 * Keeps its sources on AudioRoot: each loop gets its own, while single sounds share ad, so that
 * they don't interrupt the music. Once the game is over, Update stops the sources there in each
 * frame, so a sound begun later is cut off too.
 */
namespace BasketBallMachine;

/// <summary>0 rim or board, 1 basket, 2 floor, 3 and 4 two and three points, 5 win, 6 lose, 7 music.</summary>
public class AudioManager : SingletonMono<AudioManager>
{
    const int Music = 7;

    public List<SoundClip> gameMusic = new();
    public GameObject AudioRoot;
    SoundSource ad;

    public override void Start()
    {
        if (AudioRoot == null)
        {
            AudioRoot = new GameObject("AudioRoot");
            AudioRoot.transform.SetParent(transform);
            ad = Add();
        }
        PlayLoopMusic(Music);
    }

    SoundSource Add()
    {
        SoundSource source = AudioRoot.AddComponent<SoundSource>();
        // Read once: a later change of bgmVolume doesn't reach this source.
        source.volume = BasketBallMachine.bgmVolume;
        return source;
    }

    public void PlayLoopMusic(int index)
    {
        // A missing clip means silence: with 7 clips, index 7 plays nothing.
        if (index >= gameMusic.Count) return;
        SoundSource source = Add();
        (source.clip, source.loop) = (gameMusic[index], true);
        source.Play();
    }

    public void PlayOneceMusic(int index) { if (index < gameMusic.Count && ad != null) ad.PlayOnce(gameMusic[index]); }

    public override void Update()
    {
        if (!GameManager.Instance.levelEnter.isGameOver()) return;
        foreach (SoundSource source in AudioRoot.GetComponents<SoundSource>()) source.Stop();
    }
}
