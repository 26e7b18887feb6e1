/// <summary>A value with the name under which scripts find it.</summary>
public abstract class Injection<T> : InjectionName
{
    public T value;
}
