namespace RiveraDazo.Kits.Teleport;

/// <summary>How an enemy fights: not at all, by throwing, with a sword, behind a shield, with a rocket, or with his fists.</summary>
public enum EnemyType { unarmed, knife, sword, shielder, rocket, unarmedfight }
