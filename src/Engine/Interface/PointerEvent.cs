namespace Engine;

/// <summary>What a pointer does. One record for each pointer, updated in place.</summary>
public partial class PointerEvent : InterfaceEvent;
