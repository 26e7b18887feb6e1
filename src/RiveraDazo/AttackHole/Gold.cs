namespace AttackHole;

/// <summary>Marks gold; nothing more.</summary>
public class Gold : Component;
