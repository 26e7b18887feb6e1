/*
 * Gives each Sound of the list its own source component, so that different sounds can play at
 * once. Play and Pause look a sound up by name, draw its volume and pitch anew around the set
 * values and then act on its source. Initialize has to run first, since it creates those sources.
 */
using Ostrel.Script;

namespace HarnqShuiGuanNew;

/// <summary>Plays sounds by name, no two quite alike. The first one of an early level puts the hint away.</summary>
public class AudioManager : InstanceBase<AudioManager>
{
    /// <summary>The last level with a hint.</summary>
    const int Beginners = 6;

    public Sound[] sounds;

    [NotStored] public SoundGroup mixerGroup;
    [NotStored] public GameObject rookie;

    static bool isForBeginners => HarnqShuiGuanNewEnter.levelNum <= Beginners;

    protected override void Initialize()
    {
        Transform hint = transform.Find("Rookie");
        if (hint != null) rookie = hint.gameObject;
        if (rookie != null && isForBeginners) rookie.SetActive(true);
        // Where there is no sound engine, or no group of that path, the sources get null as their
        // group.
        if (SoundEngine.Instance != null) mixerGroup = SoundEngine.Instance.mixer.FindGroups("Master/SFX").FirstOrDefault();
        foreach (Sound sound in sounds)
        {
            sound.source = gameObject.AddComponent<SoundSource>();
            (sound.source.playOnStart, sound.source.clip, sound.source.loop, sound.source.group) = (false, sound.clip, sound.loop, mixerGroup);
        }
    }

    public void Play(string name)
    {
        if (rookie != null && isForBeginners) rookie.transform.Find("Image").gameObject.SetActive(false);
        if (Find(name) is not { } sound) return;
        // "win" varies only in volume; its source keeps the pitch it has.
        Vary(sound, name != "win");
        sound.source.Play();
    }

    public void Pause(string name)
    {
        if (Find(name) is not { } sound) return;
        Vary(sound, true);
        sound.source.Pause();
    }

    Sound Find(string name)
    {
        // Of two sounds with the same name the first is found. For an unknown name the callers do
        // nothing beyond the warning.
        Sound found = Array.Find(sounds, sound => sound.name == name);
        if (found is null) Log.Warning("Sound: " + name + " not found!");
        return found;
    }

    static void Vary(Sound sound, bool pitchToo)
    {
        sound.source.volume = sound.volume * Around1(sound.volumeVariance);
        if (pitchToo) sound.source.pitch = sound.pitch * Around1(sound.pitchVariance);
    }

    /// <summary>
    /// The variance is the whole width of the spread: 0.1 gives a factor between 0.95 and 1.05.
    /// </summary>
    static float Around1(float variance) => 1 + Chance.Range(-variance / 2, variance / 2);
}
