namespace RiveraDazo.Kits.Teleport;

/// <summary>For good.</summary>
public class EnemyDead : State;
