namespace Engine;

/// <summary>Marks an image effect that works on the picture before the sky and everything transparent is drawn.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AfterOpaqueAttribute : Attribute;
