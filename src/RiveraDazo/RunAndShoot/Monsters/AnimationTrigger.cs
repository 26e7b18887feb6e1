namespace RunAndShootEnter;

/// <summary>A mark on figures that move by themselves.</summary>
public class AnimationTrigger : Component;
