namespace RunAndShootEnter;

/// <summary>Marks the shock wave of a buff.</summary>
public class BuffShockWave : Component;
