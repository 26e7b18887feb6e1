using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Particle effects from pools.</summary>
public class VfxMgr : Kits.Vorrik.VorqVfxMgr<Copy>;
