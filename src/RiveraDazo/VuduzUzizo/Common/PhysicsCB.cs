/*
 * Hands the engine's 2D physics messages to delegates: those with C for collisions, those with T
 * for triggers. Each passes its own object first, so a shared handler can tell who was touched.
 * Delegates that are not set are passed over.
 */
namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Tells others what its object meets: the object, and the touch.</summary>
public class PhysicsCB : Component
{
    public Action<GameObject, Collision2D> CEnter, CStay, CExit;
    public Action<GameObject, Collider2D> TEnter, TStay, TExit;

    public override void OnCollisionEnter2D(Collision2D collision) => CEnter?.Invoke(gameObject, collision);
    public override void OnCollisionStay2D(Collision2D collision) => CStay?.Invoke(gameObject, collision);
    public override void OnCollisionExit2D(Collision2D collision) => CExit?.Invoke(gameObject, collision);
    public override void OnTriggerEnter2D(Collider2D other) => TEnter?.Invoke(gameObject, other);
    public override void OnTriggerStay2D(Collider2D other) => TStay?.Invoke(gameObject, other);
    public override void OnTriggerExit2D(Collider2D other) => TExit?.Invoke(gameObject, other);
}
