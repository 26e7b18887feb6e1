namespace Engine;

/// <summary>
/// A service of the client that creates itself on first use. Even when a game is the first to use it, it belongs to the
/// host and outlives the game.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HostServiceAttribute : Attribute;
