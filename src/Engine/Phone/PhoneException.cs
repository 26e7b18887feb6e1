namespace Engine;

/// <summary>The phone has no such class, method, field or argument list, or a test told it to fail.</summary>
public sealed class PhoneException(string message) : Exception(message);
