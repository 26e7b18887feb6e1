namespace RunAndShootEnter;

/// <summary>Breaks when somebody runs through it at speed.</summary>
public class SpurtTrigger : Component;
