/// <summary>The system comes later than that one.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class RunAfterAttribute(Type dependency) : Attribute
{
    public Type Dependency { get; } = dependency;
}
