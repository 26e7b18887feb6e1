namespace Engine;

/// <summary>The types for which scripts can call a generic method; each gives an overload. Without it they cannot call it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScriptFormsAttribute(params Type[] types) : Attribute
{
    public Type[] types { get; } = types;
}
