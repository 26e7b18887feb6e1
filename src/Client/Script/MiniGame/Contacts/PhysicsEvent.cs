namespace vusk.MiniGameBase;

/// <summary>Callbacks for one kind of contact, called in the order in which they were added.</summary>
public class PhysicsEvent<T> : BoundEvent<T>;
