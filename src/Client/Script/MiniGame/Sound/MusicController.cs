using Ostrel.Script;
using HostMusic = Ostrel.Script.MusicController;

namespace vusk.MiniGameBase;

/// <summary>Music and sounds of a mini-game. While it lives, the client's own music and listener are silent.</summary>
public class MusicController : Component
{
    public static MusicController Instance;

    static readonly List<MusicController> all = new();

    /// <summary>Begin with the first piece of music.</summary>
    public bool AutoPlayFirstOne = true;

    /// <summary>Sounds of the interface are taken from <see cref="FX"/>; nothing reads <see cref="UI"/>.</summary>
    public List<SoundItem> BGM = new(), UI = new(), FX = new();

    [NotStored] public SoundSource BGM_AS, UI_AS;

    /// <summary>One for each of <see cref="FX"/>.</summary>
    [NotStored] public List<SoundSource> FX_AS = new();

    SoundListener ear;
    SoundGroup bgm_AM, ui_AM, fx_AM;
    PlayScope game;

    public override void Awake()
    {
        Instance = this;
        game = PlayScope.current;
        all.Add(this);
    }

    public override void Start()
    {
        ear = gameObject.AddComponent<SoundListener>();
        BGM_AS = AddSource(null);
        UI_AS = AddSource(null);
        foreach (SoundItem item in FX) FX_AS.Add(AddSource(item.audioClip));
        SetHostListener(false);
        bgm_AM = GroupOf("Master/BGM");
        ui_AM = GroupOf("Master/UI");
        fx_AM = GroupOf("Master/SFX");
        BGM_AS.group = bgm_AM;
        UI_AS.group = ui_AM;
        foreach (SoundSource source in FX_AS) source.group = fx_AM;
        HostMusic.AS.mute = true;

        if (!AutoPlayFirstOne || BGM.Count == 0) return;
        BGM_AS.clip = BGM[0].audioClip;
        BGM_AS.loop = BGM_AS.playOnStart = true;
        BGM_AS.Play();
    }

    SoundSource AddSource(SoundClip clip)
    {
        var source = gameObject.AddComponent<SoundSource>();
        source.playOnStart = false;
        source.clip = clip;
        return source;
    }

    static SoundGroup GroupOf(string path) => SoundEngine.Instance.mixer.FindGroups(path) is { Length: > 0 } found
        ? found[0]
        : throw new InvalidOperationException("The client's mixer has no group '" + path + "'");

    public override void OnDestroy()
    {
        all.Remove(this);
        // The next level's may be there already.
        if (ReferenceEquals(Instance, this)) Instance = null;
        // The client may end before the game does.
        if (HostMusic.AS == null) return;
        HostMusic.AS.mute = false;
        SetHostListener(true);
    }

    // As the client: what a closed game switches would not count.
    static void SetHostListener(bool on) => PlayScope.AsHost(() =>
    {
        if (HostMusic.AS.gameObject.TryGetComponent(out SoundListener listener)) listener.enabled = on;
    });

    /// <summary>Gives the client its music back when a game has left its controller behind.</summary>
    internal static void DestroyThoseOf(PlayScope game)
    {
        foreach (MusicController left in all.FindAll(m => m.game == game))
            foreach (Component part in (Component[])[left.ear, left.BGM_AS, left.UI_AS, .. left.FX_AS, left])
                if (part != null) DestroyNow(part);
    }

    public SoundGroup GetBGMAudioMixer() => bgm_AM;
    public SoundGroup GetUIAudioMixer() => ui_AM;
    public SoundGroup GetFXAudioMixer() => fx_AM;

    public void SetBackgroundMusic(string key, bool auto, bool loop)
    {
        if (!Contains(BGM, key, out int index))
        {
            Log.Error("bgm -- " + key + " == null");
            return;
        }
        BGM_AS.clip = BGM[index].audioClip;
        if (auto) BGM_AS.Play();
        BGM_AS.loop = loop;
    }

    /// <summary>Finds the first item of a name that has a clip.</summary>
    public bool Contains(List<SoundItem> items, string key, out int index)
    {
        index = items.FindIndex(i => i.Name == key && i.audioClip != null);
        return index >= 0;
    }

    /// <summary>Plays a sound over what plays already.</summary>
    public void PlayUI(string key)
    {
        if (Contains(FX, key, out int index)) UI_AS.PlayOnce(FX[index].audioClip);
        else Log.Error("FX -- " + key + " == null");
    }

    /// <summary>Plays an effect from its start.</summary>
    public void PlayFX(string key)
    {
        SoundClip clip = Effect(key).audioClip;
        FX_AS.Find(source => source.clip == clip).Play();
    }

    /// <param name="callback">Gets the length of the sound in seconds, at once.</param>
    public void PlayFX(string key, Vector3 position, Action<float> callback)
    {
        SoundClip clip = Effect(key).audioClip;
        SoundSource.PlayAt(clip, position);
        callback?.Invoke(clip.length);
    }

    public void PlayFX(string key, Vector3 position, ScriptFunction callback) => PlayFX(key, position, length => callback?.Run(length));

    SoundItem Effect(string key) => FX.Find(i => i.Name == key) ?? throw new ArgumentException("There is no effect '" + key + "'", nameof(key));
}
