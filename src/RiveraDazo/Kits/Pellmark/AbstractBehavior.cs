/*
 * Empty steps, so that a subclass overrides just those it needs.
 */
namespace Pellmark.Comp;

public abstract class AbstractBehavior : Component
{
    public override void Awake() { }
    public override void Start() { }
    public override void Update() { }
}
