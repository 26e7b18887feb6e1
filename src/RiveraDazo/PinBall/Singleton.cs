namespace PinBall;

/// <summary>Made at its first use and kept.</summary>
public class Singleton<T> where T : new()
{
    static T instance;

    public static T Instance => instance ??= new T();
}
