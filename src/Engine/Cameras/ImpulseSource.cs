namespace Engine;

/// <summary>Marks where shocks for cameras come from. Templates refer to it; nothing reads it.</summary>
public sealed class ImpulseSource : Component;
