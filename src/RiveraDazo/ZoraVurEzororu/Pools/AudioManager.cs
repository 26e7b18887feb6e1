namespace ZoraVurEzororu;

/// <summary>Plays the level's sounds by their number.</summary>
public class AudioManager : GandryMonoSingleton<AudioManager>
{
    const string Pool = "AudioSource";

    public List<SoundClip> audioClips = new();

    /// <param name="player">It sounds from here.</param>
    /// <param name="delayDespawn">Seconds until its source is free again; 0 or less: never.</param>
    public SoundSource PlayAudio(Transform player, int index, float delayDespawn, Action onPlayerComplete = null)
    {
        var source = ObjectPoolManager.Instance.Spawn(Pool).GetComponent<SoundSource>();
        source.volume = ZoraVurEzororuEnter.soundEffectVolume;
        source.transform.position = player.position;
        source.clip = audioClips[index];
        source.Play();
        if (delayDespawn > 0)
            source.gameObject.Delay(delayDespawn, () =>
            {
                onPlayerComplete?.Invoke();
                ReturnAudio(source.gameObject);
            });
        return source;
    }

    public void ReturnAudio(GameObject source) => ObjectPoolManager.Instance.DeSpawn(Pool, source, true);
}
