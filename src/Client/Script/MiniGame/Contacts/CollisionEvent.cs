namespace vusk.MiniGameBase;

/// <summary>The same for <see cref="CollisionTriggerListener"/>.</summary>
public class CollisionEvent<T> : NamedEvent<T>;
