namespace Engine;

/// <summary>Where the light in the shade comes from.</summary>
public enum AmbientKind { Sky = 0, Color = 3 }
