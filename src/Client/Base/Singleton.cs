namespace Ostrel.Base;

/// <summary>One plain object of a class for the process, made on first use.</summary>
public class Singleton<T> where T : class, new()
{
    protected static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance is not null) return _instance;
            // A constructor may lead back here: the object that came first stays, since others hold it already.
            var made = new T();
            return _instance ??= made;
        }
    }
}
