using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Plays effects from the pools for a while.</summary>
public class VorqVfxMgr : Kits.Vorrik.VorqVfxMgr<Copy>;
