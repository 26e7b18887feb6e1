namespace Engine;

/// <summary>A flat shape of the x-y plane that touches, triggers and is found by rays.</summary>
public abstract class Collider2D : Component;
