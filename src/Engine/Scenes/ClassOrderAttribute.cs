namespace Engine;

/// <summary>When a class has its turn among others, lowest first, for every callback. Without it the order is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ClassOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
