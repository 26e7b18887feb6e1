namespace ZizedOzoziru.QoppGame;

/// <summary>Music and effects, each with a switch.</summary>
public static class SoundUtil
{
    /// <summary>Music plays while it is not 0. (The name is fixed, and says the opposite.)</summary>
    static int _bgmOff = 1;
    static string _bgmName = "Audio/rain";
    static float _volume = 1;

    /// <summary>Effects play while it is not 0.</summary>
    static int _soundOff = 1;

    public static int GetBGMOff() => _bgmOff;

    // Kept: only 1 starts the music, although all but 0 lets it play.
    public static void SetBGMOff(int off)
    {
        _bgmOff = off;
        if (off == 1) PlayBackground();
        else StopBackground();
    }

    public static string GetBGMPath() => _bgmName;
    public static void SetBGMPath(string path) => _bgmName = path;
    public static void SetBgVolume(float volume) => _volume = volume;
    public static int GetSoundOff() => _soundOff;
    public static void SetSoundOff(int off) => _soundOff = off;

    public static void PlayBackground()
    {
        if (_bgmOff != 0) InstanceManager.Sound.PlayBackground(_bgmName, _volume);
    }

    public static void StopBackground() => InstanceManager.Sound.StopBackground();

    public static void Play2DEffect(string resName)
    {
        if (_soundOff != 0) InstanceManager.Sound.Play2DEffect(resName);
    }
}
