namespace ZivaraRurizuMiniGame;

/// <summary>How loud it is until the player says otherwise.</summary>
public class AudioConfig : ScriptableSingleton<AudioConfig>
{
    [Stored] float _musicVol = 1, _sfxVol = 1;

    public static float musicVol => instance._musicVol;
    public static float sfxVol => instance._sfxVol;
}
