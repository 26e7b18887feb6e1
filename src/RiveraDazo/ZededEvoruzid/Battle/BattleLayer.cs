namespace ZizedOzoziru.QoppGame;

/// <summary>Layers of the scene. They say what a knife has hit.</summary>
public enum BattleLayer
{
    BattleBackground = 12,
    BattleGround = 13,
    /// <summary>Men.</summary>
    BattleRole = 14,
    /// <summary>Things that break, and grass.</summary>
    BattleBarrel = 15,
    BattleFloor = 16,
}
