namespace vusk.MiniGameBase;

/// <summary>An event that <see cref="NamedEvents{TName}"/> can empty without knowing its argument.</summary>
public class NamedEvent<T> : BoundEvent<T>, INamedEvent;
