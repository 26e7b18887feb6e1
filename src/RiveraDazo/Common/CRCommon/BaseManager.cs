namespace CRCommon;

/// <summary>The one object of its class, made on first use.</summary>
public class BaseManager<T> where T : new()
{
    static T instance;

    public static T GetInstnace() => instance ??= new T();
}
