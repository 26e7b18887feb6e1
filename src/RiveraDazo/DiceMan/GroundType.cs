namespace DiceMan;

/// <summary>The grounds, in the order in which <see cref="SwitchGroundType"/> lists them.</summary>
public enum GroundType
{
    Normal,

    /// <summary>One hole.</summary>
    YiGeDong,

    /// <summary>Two holes.</summary>
    LiangGeDong,

    /// <summary>Two pillars.</summary>
    LiangGeYuanzhu,
    X, NewX,

    /// <summary>Four holes.</summary>
    NewSiGeDong,
    NewDiXing3, NewDiXing4, NewDiXing5, NewDiXing6, NewDiXing7, NewDiXing8, NewDiXing9, NewDiXing10,
}
