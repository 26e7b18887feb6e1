namespace RunAndShootEnter;

/// <summary>Marks the bubble of a box.</summary>
public class BoxBubbleCtr : Component;
