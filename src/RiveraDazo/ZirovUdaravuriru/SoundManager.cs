/*
 * Lets sounds be played by SoundType: the value is cast to int and handed to the inherited
 * overload.
 */
using RiveraDazo.Kits;

namespace ZirovUdaravuriru;

public class SoundManager : NumberedSounds<SoundManager>
{
    protected override float loudness => ZirovUdaravuriruEnter.effectVolume;

    public void PlaySoundByType(SoundType type, bool loop = false, GameObject target = null, float volume = 1) => PlaySoundByType((int)type, loop, target, volume);
}
