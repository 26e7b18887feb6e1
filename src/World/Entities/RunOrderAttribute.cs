/// <summary>Carried for tools; the order of systems follows from <see cref="RunAfterAttribute"/> and <see cref="RunBeforeAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class RunOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
