namespace YebMultiMaze;

public enum EnumDoorType
{
    /// <summary>Does nothing to balls.</summary>
    kAdd,

    /// <summary>Takes so many balls, then is gone.</summary>
    kReduce,
    kMultiply,

    /// <summary>Lets one of so many balls pass.</summary>
    kDivision,
}
