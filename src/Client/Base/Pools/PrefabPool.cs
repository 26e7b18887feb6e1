/*
 * Reuses the copies of one template: Get pops an idle copy or makes one, Release stacks or
 * destroys it, and Clear ends the pool once nothing is out. countActive is derived: with 3 made
 * and 1 stacked, 2 are out. After Clear has returned true the template is gone, so Get must not be
 * called again.
 */
namespace Ostrel.Base;

/// <summary>The copies of one template that the caller holds.</summary>
public class PrefabPool<T>(T prefab, Action<T> actionOnGet, Action<T> actionOnRelease, Action<T, PrefabPool<T>> actionOnAdd, Action<T, PrefabPool<T>> actionOnRemove) where T : EngineObject
{
    readonly Stack<T> m_Stack = new();
    T m_Prefab = prefab;

    /// <summary>Copies made and not destroyed by the pool.</summary>
    public int countAll { get; private set; }
    public int countInactive => m_Stack.Count;
    public int countActive => countAll - countInactive;

    public T Get()
    {
        T element = null;
        while (element == null && m_Stack.Count > 0)
        {
            element = m_Stack.Pop();
            // Destroyed elsewhere.
            if (element == null) countAll--;
        }
        if (element == null)
        {
            element = Copy(m_Prefab);
            Persist(element);
            countAll++;
        }
        actionOnAdd?.Invoke(element, this);
        actionOnGet?.Invoke(element);
        return element;
    }

    /// <summary>
    /// With destroy the copy leaves countAll and actionOnRelease is not run; otherwise countAll
    /// stays and the copy only moves to the stack.
    /// </summary>
    public void Release(T element, bool destroy)
    {
        if (m_Stack.Contains(element))
        {
            Log.Error("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }
        actionOnRemove?.Invoke(element, this);
        if (destroy)
        {
            Destroy(element);
            countAll--;
            return;
        }
        actionOnRelease?.Invoke(element);
        m_Stack.Push(element);
    }

    /// <returns>Whether nothing is out, and the pool has ended.</returns>
    public bool Clear()
    {
        // Taken off before the loop, so countActive is too low until the stack is empty: with 3
        // made and 1 stacked it reads 1 here and 2 at the test below.
        countAll -= m_Stack.Count;
        while (m_Stack.Count > 0)
        {
            T element = m_Stack.Pop();
            actionOnRemove?.Invoke(element, this);
            Destroy(element);
        }
        if (countActive != 0) return false;
        m_Prefab = null;
        return true;
    }
}
