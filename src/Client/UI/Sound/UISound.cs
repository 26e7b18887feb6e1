using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>Plays a sound when its element is enabled or released, on a channel of the client's player or on a source of its own.</summary>
[ScriptSlots]
public class UISound : Component
{
    public enum eMixerType { UI, SFX, CV }

    const int Click = 300001;

    public bool createAudioSource;
    public int soundID = Click;
    public bool autoPlay, isLoop;
    public eMixerType MixerType;

    /// <summary>The bundle that the own source holds.</summary>
    [NotStored] public string loadABName;
    [NotStored] public SoundSource source;

    public override void Awake()
    {
        if (soundID == 0) soundID = Click;
        if (!createAudioSource) return;
        source = GetComponent<SoundSource>();
        if (source == null) source = gameObject.AddComponent<SoundSource>();
        (source.loop, source.playOnStart) = (isLoop, autoPlay);
        Route();
    }

    // Screens that exist before the player starts find their group at their first sound.
    void Route()
    {
        if (source.group == null) source.group = MusicController.GroupOf(MixerType switch
        {
            eMixerType.SFX => "Master/SFX",
            eMixerType.CV => "Master/SFX/CV",
            _ => "Master/UI",
        });
    }

    public override void OnEnable()
    {
        if (autoPlay) Play();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (TryGetComponent(out Toggle toggle) && toggle.isOn) return;
        Play();
    }

    public void Play()
    {
        if (soundID == 0) return;
        if (createAudioSource) PlayFxAudio();
        else if (MixerType == eMixerType.UI) MusicController.SetUISound(soundID);
        else if (MixerType == eMixerType.SFX) MusicController.PlayFxAudio(soundID, autoPlay, isLoop);
        else if (MixerType == eMixerType.CV) MusicController.PlayHeroAudio(soundID);
    }

    public void PlayFxAudio()
    {
        if (soundID == 0) return;
        GiveBack();
        loadABName = MusicController.UiPath + soundID + ".mp3";
        AssetLoader.LoadAssetAsync(loadABName, null, clip =>
        {
            if (source == null) return;
            Route();
            source.clip = clip as SoundClip;
            source.Play();
        });
    }

    public override void OnDestroy() => GiveBack();

    void GiveBack()
    {
        if (!string.IsNullOrEmpty(loadABName)) MusicController.GiveBack(loadABName);
        loadABName = null;
    }
}
