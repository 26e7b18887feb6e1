using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Particle effects from pools.</summary>
public class AquaVfxMgr : VorqVfxMgr<Copy>;
