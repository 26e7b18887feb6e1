namespace Engine;

/// <summary>Whether a renderer throws a shadow, and whether it is seen itself.</summary>
public enum ShadowCasting { Off, On, TwoSided, ShadowsOnly }
