namespace BrickRunnerEnter;

/// <summary>Would look for enemies; there are none.</summary>
public class AttackHit : Component;
