/*
 * Gathers twelve kinds of contact in one component, where the PhysicsListener classes take one
 * kind each. Get finds or adds the component, and the typed Register methods store a callback
 * under its EventName in the dictionary inherited from NamedEvents. When the engine reports a
 * contact, the matching override dispatches it under the same name. Registration and dispatch must
 * agree on the argument type, because NamedEvents casts the stored event to it. The callbacks last
 * until they are unregistered or the component is destroyed.
 */
namespace vusk.MiniGameBase;

/// <summary>Tells callbacks of every kind of contact of its object.</summary>
public class CollisionTriggerListener : NamedEvents<CollisionTriggerListener.EventName>
{
    /// <summary>The same as <see cref="PhysicsEventName"/>.</summary>
    public enum EventName
    {
        /// <summary>
        /// The name decides the argument: Collision or Collision2D for the first six, Collider or
        /// Collider2D for the six triggers. A new kind needs a name here, a pair of methods to
        /// register and unregister, and an override that dispatches the same type.
        /// </summary>
        CollisionEnter, CollisionExit, CollisionStay, CollisionEnter2D, CollisionExit2D, CollisionStay2D,
        TriggerEnter, TriggerExit, TriggerStay, TriggerEnter2D, TriggerExit2D, TriggerStay2D,
    }

    /// <summary>
    /// Called at the first registration of a name. The result has to derive from NamedEvent, since
    /// the base class casts to that and not to CollisionEvent.
    /// </summary>
    protected override NamedEvent<T> Make<T>() => new CollisionEvent<T>();

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static CollisionTriggerListener Get(GameObject go) => On<CollisionTriggerListener>(go);

    /// <summary>
    /// These wrappers tie each name to its type. RegisterCollisionEnter stores an event for
    /// Collision, which OnCollisionEnter later finds with the same type; an Action of Collider put
    /// under CollisionEnter through the generic Register would fail with an InvalidCastException.
    /// </summary>
    public void RegisterCollisionEnter(Action<Collision> action) => Register(EventName.CollisionEnter, action);
    /// <summary>
    /// Does nothing if no callback was ever registered under the name. Taking away the last
    /// callback leaves the empty event in the dictionary, ready for the next registration.
    /// </summary>
    public void UnRegisterCollisionEnter(Action<Collision> action) => UnRegister(EventName.CollisionEnter, action);
    public void RegisterCollisionExit(Action<Collision> action) => Register(EventName.CollisionExit, action);
    public void UnRegisterCollisionExit(Action<Collision> action) => UnRegister(EventName.CollisionExit, action);
    public void RegisterCollisionStay(Action<Collision> action) => Register(EventName.CollisionStay, action);
    public void UnRegisterCollisionStay(Action<Collision> action) => UnRegister(EventName.CollisionStay, action);
    public void RegisterCollisionEnter2D(Action<Collision2D> action) => Register(EventName.CollisionEnter2D, action);
    public void UnRegisterCollisionEnter2D(Action<Collision2D> action) => UnRegister(EventName.CollisionEnter2D, action);
    public void RegisterCollisionExit2D(Action<Collision2D> action) => Register(EventName.CollisionExit2D, action);
    public void UnRegisterCollisionExit2D(Action<Collision2D> action) => UnRegister(EventName.CollisionExit2D, action);
    public void RegisterCollisionStay2D(Action<Collision2D> action) => Register(EventName.CollisionStay2D, action);
    public void UnRegisterCollisionStay2D(Action<Collision2D> action) => UnRegister(EventName.CollisionStay2D, action);
    /// <summary>
    /// Triggers hand over the other collider itself, not a collision.
    /// </summary>
    public void RegisterTriggerEnter(Action<Collider> action) => Register(EventName.TriggerEnter, action);
    public void UnRegisterTriggerEnter(Action<Collider> action) => UnRegister(EventName.TriggerEnter, action);
    public void RegisterTriggerExit(Action<Collider> action) => Register(EventName.TriggerExit, action);
    public void UnRegisterTriggerExit(Action<Collider> action) => UnRegister(EventName.TriggerExit, action);
    public void RegisterTriggerStay(Action<Collider> action) => Register(EventName.TriggerStay, action);
    public void UnRegisterTriggerStay(Action<Collider> action) => UnRegister(EventName.TriggerStay, action);
    public void RegisterTriggerEnter2D(Action<Collider2D> action) => Register(EventName.TriggerEnter2D, action);
    public void UnRegisterTriggerEnter2D(Action<Collider2D> action) => UnRegister(EventName.TriggerEnter2D, action);
    public void RegisterTriggerExit2D(Action<Collider2D> action) => Register(EventName.TriggerExit2D, action);
    public void UnRegisterTriggerExit2D(Action<Collider2D> action) => UnRegister(EventName.TriggerExit2D, action);
    public void RegisterTriggerStay2D(Action<Collider2D> action) => Register(EventName.TriggerStay2D, action);
    public void UnRegisterTriggerStay2D(Action<Collider2D> action) => UnRegister(EventName.TriggerStay2D, action);

    /// <summary>
    /// The type of the parameter settles which event Dispatch casts to. A contact whose name has no
    /// entry costs one lookup and is dropped.
    /// </summary>
    public override void OnCollisionEnter(Collision collision) => Dispatch(EventName.CollisionEnter, collision);
    public override void OnCollisionExit(Collision collision) => Dispatch(EventName.CollisionExit, collision);
    public override void OnCollisionStay(Collision collision) => Dispatch(EventName.CollisionStay, collision);
    public override void OnCollisionEnter2D(Collision2D collision) => Dispatch(EventName.CollisionEnter2D, collision);
    public override void OnCollisionExit2D(Collision2D collision) => Dispatch(EventName.CollisionExit2D, collision);
    public override void OnCollisionStay2D(Collision2D collision) => Dispatch(EventName.CollisionStay2D, collision);
    public override void OnTriggerEnter(Collider other) => Dispatch(EventName.TriggerEnter, other);
    public override void OnTriggerExit(Collider other) => Dispatch(EventName.TriggerExit, other);
    public override void OnTriggerStay(Collider other) => Dispatch(EventName.TriggerStay, other);
    public override void OnTriggerEnter2D(Collider2D other) => Dispatch(EventName.TriggerEnter2D, other);
    public override void OnTriggerExit2D(Collider2D other) => Dispatch(EventName.TriggerExit2D, other);
    public override void OnTriggerStay2D(Collider2D other) => Dispatch(EventName.TriggerStay2D, other);
}
