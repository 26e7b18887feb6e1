namespace vusk.MiniGameBase;

/// <summary>Plays clips of its own list on one source.</summary>
public class AudioPlayer : Component
{
    /// <summary>Found or added on first use when it is not set.</summary>
    public SoundSource audoiSource;
    public List<SoundClip> clipList = new();
    Dictionary<string, SoundClip> clipDic;

    void Prepare()
    {
        if (audoiSource == null && !gameObject.TryGetComponent(out audoiSource))
        {
            audoiSource = gameObject.AddComponent<SoundSource>();
            audoiSource.playOnStart = false;
        }
        // A clip that is missing must not silence the others.
        clipDic ??= clipList.Where(clip => clip != null).ToDictionary(clip => clip.name);
    }

    public SoundClip GetClipByIndex(int index)
    {
        Prepare();
        if (index >= 0 && index < clipList.Count) return clipList[index];
        Log.Error("索引值不正确: " + index);
        return null;
    }

    public SoundClip GetClipByName(string name)
    {
        Prepare();
        if (clipDic.TryGetValue(name, out SoundClip clip)) return clip;
        Log.Error("找不到对应名字的Audio: " + name);
        return null;
    }

    /// <summary>Puts a clip on the source without playing it.</summary>
    public void SwitchByIndex(int index) => Switch(GetClipByIndex(index));
    public void SwitchByName(string name) => Switch(GetClipByName(name));
    void Switch(SoundClip clip) => audoiSource.clip = clip;

    /// <summary>Plays a clip over what plays already.</summary>
    public void PlayOneShotByIndex(int index) => PlayOneShot(GetClipByIndex(index));
    public void PlayOneShotByName(string name) => PlayOneShot(GetClipByName(name));

    void PlayOneShot(SoundClip clip)
    {
        if (clip != null) audoiSource.PlayOnce(clip);
    }

    public void PlayByIndex(int index) => Play(GetClipByIndex(index));
    public void PlayByName(string name) => Play(GetClipByName(name));

    void Play(SoundClip clip)
    {
        if (clip == null) return;
        Switch(clip);
        audoiSource.Play();
    }

    public void Stop()
    {
        if (audoiSource != null) audoiSource.Stop();
    }
}
