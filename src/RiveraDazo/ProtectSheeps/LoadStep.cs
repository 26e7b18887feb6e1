namespace ProtectSheeps;

public enum LoadStep
{
    /// <summary>What all levels have.</summary>
    Static,

    /// <summary>The level itself.</summary>
    Dynamic,
}
