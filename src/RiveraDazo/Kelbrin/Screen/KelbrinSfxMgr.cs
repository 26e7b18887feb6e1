using Ostrel.Script;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.Kelbrin;

public class KelbrinSfxMgr : VorqSfxMgr<Copy>
{
    /// <summary>Plays a sound once, as loud as the client's own.</summary>
    public new void PlaySfxForAWhile(string soundName, float duration, float pitch = 1)
    {
        SoundSource source = base.PlaySfxForAWhile(soundName, duration, pitch);
        if (source != null && SoundEngine.Instance != null && SoundEngine.Instance.mixer.FindGroups("UI") is [var first, ..]) source.group = first;
    }
}
