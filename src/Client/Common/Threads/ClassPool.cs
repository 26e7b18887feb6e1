/*
 * Get takes the top of the stack, or builds an object when it is empty, and Release puts one back;
 * countAll grows only when one is built.
 */
namespace Ostrel.Common;

/// <summary>Reuses plain objects; the last one given back is handed out first. Not for several threads.</summary>
public class ClassPool<T>(Action<T> actionOnGet, Action<T> actionOnRelease) where T : class, new()
{
    readonly Stack<T> m_Stack = new();
    readonly Action<T> m_ActionOnGet = actionOnGet, m_ActionOnRelease = actionOnRelease;

    public int countAll { get; private set; }
    /// <summary>
    /// With 3 built and 1 on the stack, 2 are in use.
    /// </summary>
    public int countActive => countAll - countInactive;
    public int countInactive => m_Stack.Count;

    public T Get()
    {
        if (!m_Stack.TryPop(out T element))
        {
            element = new T();
            countAll++;
        }
        m_ActionOnGet?.Invoke(element);
        return element;
    }

    public void Release(T element)
    {
        if (m_Stack.TryPeek(out T top) && ReferenceEquals(top, element))
        {
            Log.Error("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }
        // Runs before the push, so what lies on the stack has already been through it.
        m_ActionOnRelease?.Invoke(element);
        m_Stack.Push(element);
    }
}
