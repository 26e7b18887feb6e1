namespace RunAndShootEnter;

/// <summary>Ends the run of who touches it.</summary>
public class Obstacle : Component;
