/*
 * Records destruction in a flag for subclasses, whose own OnDestroy must call the base to set it.
 */
namespace Chores;

public abstract class BaseEntity : Component
{
    protected bool _destroyed;

    public override void OnDestroy() => _destroyed = true;
}
