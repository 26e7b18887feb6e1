/*
 * Lends queues from one pool for each C and T, and empties them on return.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class QueuePool<C, T> where C : ICopy
{
    static readonly LentPool<Queue<T>> pool = new(queue => queue.Clear(), "queue", "queue");

    public static Queue<T> New() => pool.New(() => new());
    public static void Free(Queue<T> queue) => pool.Free(queue);
}
