namespace Engine;

/// <summary>Work on many elements, spread over threads in batches. Else like <see cref="IJob"/>.</summary>
public interface IParallelJob
{
    void Run(int index);
}
