namespace ZizedOzoziru.QoppGame;

public enum LoadStep
{
    /// <summary>What every level needs, and the level's own layout.</summary>
    Static,
    /// <summary>What the tables name: the weapon and the level's targets.</summary>
    Dynamic,
}
