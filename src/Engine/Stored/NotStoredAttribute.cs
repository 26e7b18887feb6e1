namespace Engine;

/// <summary>Keeps a public field out of templates, copies and record JSON.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotStoredAttribute : Attribute;
