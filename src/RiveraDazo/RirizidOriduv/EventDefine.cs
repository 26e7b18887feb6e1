namespace RirizidOriduv;

public static class EventDefine
{
    /// <summary>The alarm: a guard has found a body, or a camera the player.</summary>
    public const int EenemyWarn_Start = 101;
    public const int EenemyWarn_Over = 102;

    /// <summary>The lift has come up.</summary>
    public const int AniStart_Over = 103;

    /// <summary>How many.</summary>
    public const int AddCoin = 104;

    /// <summary>Coins spring from a place: where, and how many.</summary>
    public const int FlyDollar = 105;

    /// <summary>A coin has arrived: where.</summary>
    public const int Fx_FlyDollar = 106;
    public const int Camera_Shake = 107;

    /// <summary>All goes back to where it was at first.</summary>
    public const int Battle_Reset = 108;
    public const int Battle_Back = 109;
    public const int PushData = 110;
}
