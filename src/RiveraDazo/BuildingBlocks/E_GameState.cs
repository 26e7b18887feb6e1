namespace BuildingBlocks;

public enum E_GameState
{
    /// <summary>Blocks can be dragged.</summary>
    prepare,

    /// <summary>Blocks fall, the bear walks, the clock runs.</summary>
    game,
    end,
}
