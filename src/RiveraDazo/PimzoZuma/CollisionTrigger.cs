/*
 * Turns the engine's four callbacks for 2D touches into events, so that other objects can react
 * without being components here. A touch that nobody has subscribed to is dropped.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Passes on what touches its object in the flat world.</summary>
public class CollisionTrigger : Component
{
    public event Action<Collider2D> triggerEnter, triggerExit;
    public event Action<Collision2D> collisionEnter, collisionExit;

    public override void OnTriggerEnter2D(Collider2D other) => triggerEnter?.Invoke(other);
    public override void OnTriggerExit2D(Collider2D other) => triggerExit?.Invoke(other);
    public override void OnCollisionEnter2D(Collision2D collision) => collisionEnter?.Invoke(collision);
    public override void OnCollisionExit2D(Collision2D collision) => collisionExit?.Invoke(collision);
}
