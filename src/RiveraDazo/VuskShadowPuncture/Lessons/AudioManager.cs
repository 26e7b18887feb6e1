/*
 * Reads the music volume from GameManager.game whenever it is asked.
 */
namespace VuskShadowPuncture;

public partial class AudioManager
{
    protected override float musicVolume => GameManager.game.musicVolume;
}
