namespace Engine;

/// <summary>An interface element that shows something.</summary>
[Requires(typeof(Rectangle))]
public abstract partial class Graphic : Component;
