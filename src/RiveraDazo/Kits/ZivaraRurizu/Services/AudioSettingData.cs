namespace ZivaraRurizuMiniGame;

/// <summary>What the player wants to hear.</summary>
[Serializable]
public class AudioSettingData : Serializable<AudioSettingData>
{
    public AudioSetting musicSettings = new() { volumn = AudioConfig.musicVol }, sfxSettings = new() { volumn = AudioConfig.sfxVol };
}
