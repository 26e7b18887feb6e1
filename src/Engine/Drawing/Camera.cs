namespace Engine;

/// <summary>Shows a part of the world on the screen or in a texture.</summary>
public sealed partial class Camera : Component;
