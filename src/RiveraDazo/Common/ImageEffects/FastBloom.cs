namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Glow of everything.</summary>
public class FastBloom : BloomEffect;
