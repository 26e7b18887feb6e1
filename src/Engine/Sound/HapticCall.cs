namespace Engine;

/// <summary>What a device was asked to let the player feel.</summary>
/// <param name="preset">From −1, none, to 8; only for presets.</param>
/// <param name="duration">Seconds; 0 where the device decides.</param>
public readonly record struct HapticCall(HapticKind kind, int preset = -1, float amplitude = 0, float frequency = 0, float duration = 0);
