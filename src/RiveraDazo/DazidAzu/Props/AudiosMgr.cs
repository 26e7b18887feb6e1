/*
 * Plays and stops sounds by AudioType, scaled by GameEnter.effectVolume; types beyond the array
 * are ignored.
 */
using RiveraDazo.Kits;

namespace DazidAzu;

public class AudiosMgr : LevelPart<AudiosMgr>
{
    /// <summary>By <see cref="AudioType"/>.</summary>
    public SoundSource[] Audios = [];

    public void PlayAudio(AudioType type, float volume)
    {
        if ((int)type >= Audios.Length) return;
        SoundSource source = Audios[(int)type];
        if (type == AudioType.Slider) source.loop = false;
        // These start over each time. Others that still sound only get the new volume, which is
        // how Joystick silences the slider with 0.
        if (type is AudioType.OpenBox or AudioType.SpeedUp or AudioType.Bricks) source.Stop();
        if (!source.isPlaying) source.Play();
        source.volume = GameEnter.effectVolume * volume;
    }

    public void StopAudio(AudioType type)
    {
        if ((int)type < Audios.Length) Audios[(int)type].Stop();
    }
}
