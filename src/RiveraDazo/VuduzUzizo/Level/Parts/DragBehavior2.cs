namespace vuskVuduzUzizo.Scripts;

/// <summary>The same under the name that some templates use.</summary>
public class DragBehavior2 : DragBehavior;
