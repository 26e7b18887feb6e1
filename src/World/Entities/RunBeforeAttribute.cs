/// <summary>The system comes earlier than that one.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public class RunBeforeAttribute(Type target) : Attribute
{
    public Type Target { get; } = target;
}
