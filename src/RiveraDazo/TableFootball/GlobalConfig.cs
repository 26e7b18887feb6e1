namespace RiveraDazo.TableFootball;

/// <summary>What holds for all matches of an opening.</summary>
public struct GlobalConfig
{
    /// <summary>Seconds.</summary>
    public float MaxGameTime, DefendDelayTime;

    /// <summary>How likely the opponent's keeper throws himself after a shot.</summary>
    public float PutPrecent;

    /// <summary>No rule uses it.</summary>
    public float PutAngle;

    /// <summary>How likely an opponent passes: back in his own half, and on in the player's.</summary>
    public float BackPass, FrontPass;

    /// <param name="level">The level that the game was opened with. Early ones are shorter.</param>
    public static GlobalConfig From(GlobalConfigStatic table, int level) => new()
    {
        MaxGameTime = level switch { >= 2 and <= 5 => 60, >= 6 and <= 9 => 80, _ => table.Get(0).Param1 * 2 },
        DefendDelayTime = table.Get(1).Param1 / 1000f,
        PutPrecent = table.Get(2).Param1 / 100f,
        PutAngle = table.Get(3).Param1,
        BackPass = table.Get(5).Param1 / 100f,
        FrontPass = table.Get(6).Param1 / 100f,
    };
}
