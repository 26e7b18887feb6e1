namespace Quenmoor;

/// <summary>What events derive from. Their class is the key by which handlers listen.</summary>
public class BaseEvent;
