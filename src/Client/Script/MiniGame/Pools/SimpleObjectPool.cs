/*
 * Makes new objects with the parameterless constructor that T must have.
 */
namespace vusk.MiniGameBase;

public class SimpleObjectPool<T> : BaseObjectPool<T> where T : class, new()
{
    protected override T Allocate() => new();
}
