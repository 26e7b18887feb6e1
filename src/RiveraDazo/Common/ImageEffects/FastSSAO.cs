namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Darkens solid things only; what is clear comes over it.</summary>
[AfterOpaque]
public class FastSSAO : OcclusionEffect;
