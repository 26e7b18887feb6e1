/*
 * Gives derived components a GUIEditor hook that does nothing unless overridden.
 */
namespace FallingUnblock;

public abstract class MonoHandler : Component
{
    public virtual void GUIEditor() { }
}
