/*
 * Holds one sound channel's mute flag and its volume, 1 by default.
 */
namespace ZivaraRurizuMiniGame;

[Serializable]
public class AudioSetting
{
    public bool mute;
    public float volumn = 1;
}
