namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Darkens the whole picture.</summary>
public class FastSSAOO_Transparent : OcclusionEffect;
