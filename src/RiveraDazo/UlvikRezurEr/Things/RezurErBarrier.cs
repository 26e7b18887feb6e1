using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Tells cups what they touch.</summary>
public class RezurErBarrier : VorqMono
{
    public EBarrierType type;
}
