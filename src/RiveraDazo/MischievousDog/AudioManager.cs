/*
 * Puts three sound sources on its own object: one for music, one for the surroundings, one for
 * effects. Overloads that take a name load the clip through Resources and hand it to the overload
 * that takes a clip. Music and surroundings replace what their source was playing; effects go
 * through PlayOnce.
 */
namespace MischievousDog;

/// <summary>Plays clips, also by their names in the client's own package.</summary>
public class AudioManager : MonoSingleton<AudioManager>
{
    public SoundSource envPlayer, sePlayer, Player;

    protected override void OnAwake()
    {
        (envPlayer, sePlayer, Player) = (gameObject.AddComponent<SoundSource>(), gameObject.AddComponent<SoundSource>(), gameObject.AddComponent<SoundSource>());
        // Set for music alone; the other two keep the loop setting they were created with.
        Player.loop = true;
    }

    static SoundClip Find(string name) => Resources.Load<SoundClip>(name);

    static void Play(SoundSource source, SoundClip clip, float volume)
    {
        if (source.isPlaying) source.Stop();
        (source.clip, source.volume) = (clip, volume);
        source.Play();
    }

    public void PlayMusic(string name, float volume) => PlayMusic(Find(name), volume);
    public void PlayMusic(SoundClip clip, float volume) => Play(Player, clip, volume);
    public void StopMusic() => Player.Stop();
    public void ChangeMusicVolume(float volume) => Player.volume = volume;

    public void PlayEnvMusic(string name, float volume) => PlayEnvMusic(Find(name), volume);
    public void PlayEnvMusic(SoundClip clip, float volume) => Play(envPlayer, clip, volume);
    public void StopEnvMusic() => envPlayer.Stop();

    public void PlaySeSound(string name, float volume) => PlaySeSound(Find(name), volume);
    /// <summary>
    /// Goes past Play, so a new effect neither stops sePlayer nor changes its clip or volume here.
    /// </summary>
    public void PlaySeSound(SoundClip clip, float volume) => sePlayer.PlayOnce(clip, volume);

    public void PlaySeSoundOnObject(string name, GameObject on, float volume) => PlaySeSoundOnObject(Find(name), on, volume);

    public void PlaySeSoundOnObject(SoundClip clip, GameObject on, float volume)
    {
        SoundSource source = on.GetComponent<SoundSource>();
        // Added on the first sound only; later calls find it again.
        if (source == null) source = on.AddComponent<SoundSource>();
        // Stays on the object's source afterwards, replacing whatever volume it had.
        source.volume = volume;
        source.PlayOnce(clip);
    }
}
