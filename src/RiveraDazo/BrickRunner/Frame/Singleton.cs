/*
 * Makes one T on the first read of Instance and keeps it in a static field of its own for each T.
 */
namespace BrickRunnerEnter;

public class Singleton<T> where T : new()
{
    protected static T _sInstance;

    public static T Instance => _sInstance ??= new T();
}
