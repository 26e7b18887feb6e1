namespace DiceMan;

/// <summary>What a side's men look like.</summary>
public enum ABCharacterType
{
    Blue, Red,

    /// <summary>Tycoon.</summary>
    DaHeng,

    /// <summary>Rich man.</summary>
    FuHao,

    /// <summary>Cowboy.</summary>
    NiuZai,

    /// <summary>Boxer.</summary>
    QuanJi,

    /// <summary>Alien.</summary>
    WaiXingRen,
    Worker,

    /// <summary>Astronaut.</summary>
    YuHangYuan,
}
