namespace RiveraDazo.Kits.Teleport;

/// <summary>Marks a weapon in a template.</summary>
public class EnemyWeaponTag : Component;
