namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Plays effects, each known by a number, and one piece of music. Players that are silent are used again.</summary>
/// <param name="holder">The object that gets the players.</param>
/// <param name="release">Takes a clip back that is no longer played.</param>
public class SoundPlayers(GameObject holder, Action<SoundClip> release)
{
    readonly Dictionary<int, SoundSource> _playingAudioSourceDic = new();
    readonly List<SoundSource> _allAudioSourceList = new();
    readonly Dictionary<int, SoundClip> _clipCacheDic = new();
    readonly List<int> _tmpList = new();

    int _automaticId;
    bool _2dEffectMute, _backgroundMute;
    SoundSource _backgroundAudioSource;
    string _curBackgroundResName = "";
    SoundClip _curBackgroundClip;

    public bool Is2dEffectMute
    {
        get => _2dEffectMute;
        set
        {
            foreach (SoundSource player in _allAudioSourceList) player.mute = value;
            _2dEffectMute = value;
        }
    }

    public bool IsBackgroundMute
    {
        get => _backgroundMute;
        set
        {
            if (_backgroundAudioSource != null) _backgroundAudioSource.mute = value;
            _backgroundMute = value;
        }
    }

    /// <returns>The effect's number, also when there is no such clip.</returns>
    public int Play2DEffect(Func<SoundClip> load, bool isLoop, float delay, float volume)
    {
        CheckIsOver();
        int id = _automaticId++;
        SoundSource player = _allAudioSourceList.Find(one => !one.isPlaying);
        if (player == null) _allAudioSourceList.Add(player = AddPlayer());
        _playingAudioSourceDic.Add(id, player);
        (player.clip, player.loop, player.mute, player.volume) = (_clipCacheDic[id] = load(), isLoop, _2dEffectMute, volume);
        player.PlayDelayed(delay);
        return id;
    }

    SoundSource AddPlayer()
    {
        var player = holder.AddComponent<SoundSource>();
        player.playOnStart = false;
        return player;
    }

    public bool Is2DEffectPlaying(int id) => GetAudioSource(id).Exists(out SoundSource player) && player.isPlaying;

    /// <returns>Null for a number whose effect is over.</returns>
    public SoundSource GetAudioSource(int id) => _playingAudioSourceDic.GetValueOrDefault(id);

    public void Stop2DEffect(int id)
    {
        if (!_playingAudioSourceDic.Remove(id, out SoundSource player)) return;
        player.Stop();
        if (_clipCacheDic.Remove(id, out SoundClip clip) && clip != null) release(clip);
    }

    public void StopAll2DEffect() => Stop(static _ => true);

    /// <summary>Gives back what has come to its end. Called each frame.</summary>
    public void CheckIsOver() => Stop(static player => !player.isPlaying);

    void Stop(Predicate<SoundSource> which)
    {
        _tmpList.Clear();
        foreach ((int id, SoundSource player) in _playingAudioSourceDic)
            if (which(player)) _tmpList.Add(id);
        foreach (int id in _tmpList) Stop2DEffect(id);
    }

    /// <summary>Music that plays already goes on as it is, also when another volume is asked for.</summary>
    public void PlayBackground(string resName, Func<string, SoundClip> load, float volume)
    {
        if (_backgroundAudioSource == null) _backgroundAudioSource = AddPlayer();
        if (_backgroundAudioSource.isPlaying && _curBackgroundResName == resName) return;
        StopBackground();
        _curBackgroundResName = resName;
        _curBackgroundClip = load(resName);
        SoundSource player = _backgroundAudioSource;
        (player.clip, player.loop, player.mute, player.volume) = (_curBackgroundClip, true, _backgroundMute, volume);
        player.Play();
    }

    public void StopBackground()
    {
        if (_backgroundAudioSource != null && _backgroundAudioSource.isPlaying)
        {
            _backgroundAudioSource.Stop();
            _curBackgroundResName = "";
        }
        if (_curBackgroundClip != null) release(_curBackgroundClip);
        _curBackgroundClip = null;
    }
}
