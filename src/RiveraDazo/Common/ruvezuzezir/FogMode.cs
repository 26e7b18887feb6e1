namespace ruvezuzezir;

/// <summary>How the fog's parts come together.</summary>
public enum FogMode { Multiple, Additive }
