namespace DrawBreak;

/// <summary>Plays the effects of the race by the names of the sources below "AudioSources".</summary>
public class AudioManager : Component
{
    public static AudioManager instance;
    public static SoundSource audioSource;

    readonly Dictionary<string, SoundSource> acDict = new();

    public override void Awake()
    {
        instance = this;
        audioSource = GetComponent<SoundSource>();
        foreach (Transform source in transform.Find("AudioSources")) acDict.Add(source.name, source.GetComponent<SoundSource>());
    }

    /// <summary>After the race all are silent; one that plays already goes on.</summary>
    public void Play(string effect)
    {
        SoundSource source = acDict[effect];
        if (GameManager.instance.gameOver || source.isPlaying) return;
        source.volume = DrawBreakEnter.effectVolume;
        source.Play();
    }

    public void Stop(string effect)
    {
        if (acDict[effect].isPlaying) acDict[effect].Stop();
    }
}
