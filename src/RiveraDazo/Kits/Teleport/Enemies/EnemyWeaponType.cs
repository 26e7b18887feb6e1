namespace RiveraDazo.Kits.Teleport;

/// <summary>What an enemy holds.</summary>
public enum EnemyWeaponType { knife, knife2, boomerang, sword, sword2, sword3, sword4, sword5, rocket, shielder, unarmed }
