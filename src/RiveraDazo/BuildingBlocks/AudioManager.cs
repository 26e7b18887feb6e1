namespace BuildingBlocks;

/// <summary>Plays the game's sounds by number. They fall silent with the result.</summary>
public class AudioManager : SingletonMono<AudioManager>
{
    /// <summary>0 is free; then: picked, dropped, steps, button, eating, won, lost, ghost.</summary>
    public List<SoundClip> gameMusic = new();
    public GameObject AudioRoot;
    public SoundSource ad;

    public override void Awake()
    {
        base.Awake();
        if (AudioRoot != null) return;
        AudioRoot = new GameObject("AudioRoot");
        AudioRoot.transform.SetParent(transform);
        ad = AudioRoot.AddComponent<SoundSource>();
    }

    public override void Update()
    {
        if (!LevelEnter.isGameOver) return;
        foreach (SoundSource source in AudioRoot.GetComponents<SoundSource>()) source.Stop();
    }

    public void PlayOneceMusic(int index)
    {
        if (index < gameMusic.Count) ad.PlayOnce(gameMusic[index]);
    }

    public void PlayLoopMusic(int index)
    {
        if (index >= gameMusic.Count) return;
        var source = AudioRoot.AddComponent<SoundSource>();
        (source.loop, source.clip) = (true, gameMusic[index]);
        source.Play();
        GameManager.Instance.winCallBack += source.Stop;
        GameManager.Instance.loseCallBack += source.Stop;
    }
}
