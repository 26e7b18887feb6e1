/*
 * Music loops through the SoundSource found on this object, while PlaySound adds another source
 * here for an effect, starts it and lists it. Update destroys listed sources once they stop
 * playing; StopSound and StopAllSound end them sooner. The list holds effects alone, so clearing
 * it leaves the music running.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>Music and sounds by the names of their clips. Each sound has a source of its own.</summary>
public class AudioManager : SingletonBehaviour<AudioManager>
{
    public List<SoundClip> aduioClipList = new();

    SoundSource bkMusic;
    GameObject soundObj;
    readonly List<SoundSource> soundAudioList = new();
    float bkValue = 1, soundValue = 1;

    public float BKValue => bkValue;

    /// <summary>How loud the music is at its level.</summary>
    protected virtual float musicVolume => bkValue;

    public override void Awake()
    {
        base.Awake();
        soundObj = gameObject;
        bkMusic = GetComponent<SoundSource>();
        if (bkMusic != null) bkMusic.volume = GameManager.game.musicVolume;
    }

    public override void Update()
    {
        // Runs backwards, because RemoveAt shifts later entries down: with three sources, removing
        // index 1 moves only index 2, which was already checked.
        for (int i = soundAudioList.Count - 1; i >= 0; i--)
        {
            if (soundAudioList[i].isPlaying) continue;
            Destroy(soundAudioList[i]);
            soundAudioList.RemoveAt(i);
        }
    }

    public SoundClip GetSoundClipByName(string name) => aduioClipList.Find(clip => clip.name == name);

    public void PlayBkMusic(string name)
    {
        // An unknown name leaves the current music playing as it was.
        if (bkMusic == null || !GetSoundClipByName(name).Exists(out SoundClip clip)) return;
        (bkMusic.clip, bkMusic.loop, bkMusic.volume) = (clip, true, musicVolume);
        bkMusic.Play();
    }

    public void PauseBKMusic()
    {
        if (bkMusic != null) bkMusic.Pause();
    }

    public void StopBKMusic()
    {
        if (bkMusic != null) bkMusic.Stop();
    }

    public void ChangeBKValue(float v)
    {
        bkValue = v;
        if (bkMusic != null) bkMusic.volume = musicVolume;
    }

    public SoundSource PlaySound(string name, bool isLoop)
    {
        if (soundObj == null) return null;
        if (!GetSoundClipByName(name).Exists(out SoundClip clip))
        {
            GameManager.Tell("不存在该音效:" + name);
            return null;
        }
        var source = soundObj.AddComponent<SoundSource>();
        (source.clip, source.loop, source.volume) = (clip, isLoop, soundValue * GameManager.game.effectVolume);
        source.Play();
        soundAudioList.Add(source);
        return source;
    }

    public void ChangeSoundValue(float value)
    {
        soundValue = value;
        foreach (SoundSource source in soundAudioList) source.volume = value;
    }

    public void StopSound(SoundSource source)
    {
        // Remove returns false for a source that Update has already dropped, so a caller may hand
        // back a sound that has run out.
        if (soundAudioList.Remove(source)) End(source);
    }

    public void StopAllSound()
    {
        // The list is cleared only afterwards, since List.ForEach throws if its list changes
        // during the walk.
        soundAudioList.ForEach(End);
        soundAudioList.Clear();
    }

    static void End(SoundSource source)
    {
        source.Stop();
        Destroy(source);
    }
}
