/*
 * Holds what UnRegister needs and clears it afterwards, so a second call on the same copy does
 * nothing.
 */
namespace ThePuppyDeteclive;

/// <summary>Ends one registration.</summary>
public struct TypeEventSystemUnRegister<T> : IUnRegister
{
    public ITypeEventSystem TypeEventSystem;
    public Action<T> OnEvent;

    public void UnRegister()
    {
        TypeEventSystem?.UnRegister(OnEvent);
        (TypeEventSystem, OnEvent) = (null, null);
    }
}
