namespace Engine;

/// <summary>A shape that touches, triggers and is found by rays.</summary>
public abstract class Collider : Component;
