namespace Engine;

/// <summary>
/// Work for another thread, best a structure with plain values and arrays. It may touch no scene object and no script. One
/// that is <see cref="IDisposable"/> is disposed when it has run, also when it failed: the place to free what it was lent.
/// </summary>
public interface IJob
{
    void Run();
}
