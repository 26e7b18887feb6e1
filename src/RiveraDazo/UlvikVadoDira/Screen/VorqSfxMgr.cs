/*
 * Puts the shared effectVolume on a sound source when it is prepared.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

public class VorqSfxMgr : VorqSfxMgr<Copy>
{
    /// <summary>Of every sound.</summary>
    public static float effectVolume = 1;

    protected override void Prepare(SoundSource source) => source.volume = effectVolume;
}
