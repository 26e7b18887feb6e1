namespace RiveraDazo.ZadeDud;

/// <summary>Which colour of an effect is tinted.</summary>
public enum ParticleSystemColorType { StartColor, ColorWithOverTime }
