/*
 * Lends stacks from one pool for each C and T, and empties them on return.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class StackPool<C, T> where C : ICopy
{
    static readonly LentPool<Stack<T>> pool = new(stack => stack.Clear(), "stack", "stack");

    public static Stack<T> New() => pool.New(() => new());
    public static void Free(Stack<T> stack) => pool.Free(stack);
}
