/*
 * Gives a sound source the volume in ConfigMgr.effectVoulme when it is prepared.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr.UI;

public class VorqSfxMgr : VorqSfxMgr<Copy>
{
    protected override void Prepare(SoundSource source) => source.volume = ConfigMgr.effectVoulme;
}
