namespace Engine;

/// <summary>Ties two flat bodies together, or one to the world.</summary>
public abstract class Joint2D : Component;
