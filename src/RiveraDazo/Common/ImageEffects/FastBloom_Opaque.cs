namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Glow of solid things; what is clear comes over it.</summary>
[AfterOpaque]
public class FastBloom_Opaque : BloomEffect;
