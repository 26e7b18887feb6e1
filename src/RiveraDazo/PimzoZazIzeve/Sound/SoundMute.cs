namespace ZAZIzeves.Scripts;

/// <summary>Lets a toggle switch a volume off; its picture is pale then.</summary>
public class SoundMute : Component
{
    public SoundMixer audioMixer;
    public Graphic canvasRenderer;

    /// <summary>In the mixer, and in the preferences.</summary>
    public string volumeVariable = SoundBase.VolumeKey;

    public override void Start() => GetComponent<Toggle>().onValueChanged.AddListener(Store);

    public override void OnEnable() => SetSound(Preferences.GetInt(volumeVariable));

    /// <param name="volume">In decibels.</param>
    public void SetSound(int volume)
    {
        audioMixer.SetFloat(volumeVariable, volume);
        Color color = canvasRenderer.color;
        color.a = volume >= 0 ? 1 : 0.3f;
        canvasRenderer.color = color;
    }

    public void Mute(Toggle toggle) => Store(toggle.isOn);

    void Store(bool on)
    {
        Preferences.SetInt(volumeVariable, on ? 0 : -80);
        Preferences.Save();
        SetSound(Preferences.GetInt(volumeVariable));
    }
}
