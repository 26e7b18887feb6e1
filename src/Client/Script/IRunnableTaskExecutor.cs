namespace Ostrel.Base;

public interface IRunnableTaskExecutor
{
    void AddTask(IRunnableTask task);

    /// <summary>The most steps in one frame; below 1 nothing moves.</summary>
    void SetMaxConcurrent(int v);
}
