namespace ZorarEve;

/// <summary>Sounds by number, each from the place where it is made.</summary>
public class AudioManager : GandryMonoSingleton<AudioManager>
{
    /// <summary>0 to 3 sprays, then the numbers below.</summary>
    public List<SoundClip> audioClips = new();

    internal const int Hit = 4, Dive = 5, TurretShot = 6, Death = 7, Swimming = 8, BaseHit = 9, Captured = 10;

    /// <param name="delayDespawn">Seconds until the source is lent again; from 0 down the caller keeps it.</param>
    public SoundSource PlayAudio(Transform place, int index, float delayDespawn, Action onComplete = null)
    {
        var source = ObjectPoolManager.Instance.Spawn(ObjectPoolKey.AudioSource).GetComponent<SoundSource>();
        source.volume = ZorarEveEnter.soundEffectVolume;
        source.group = null;
        source.transform.position = place.position;
        source.clip = audioClips[index];
        source.Play();
        if (delayDespawn > 0)
            source.Delay(delayDespawn, () =>
            {
                onComplete?.Invoke();
                ReturnAudio(source.gameObject);
            });
        return source;
    }

    public void ReturnAudio(GameObject source) => ObjectPoolManager.Instance.DeSpawn(ObjectPoolKey.AudioSource, source);
}
