namespace RunAndShootEnter;

/// <summary>Marks a body in a group.</summary>
public class PlayerModeItem : Component;
