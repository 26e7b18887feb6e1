namespace RunAndShootEnter;

/// <summary>Marks a place and does nothing.</summary>
public class ObstacleTrigger : Component;
