using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

public class GameConfig : RiveraDazo.Kits.ZivaraRurizu.GameConfig
{
    public const string path = "riveradazo/zivararurizudoll/game/zivararurizugame.prefab";

    const float Nut = -3.67f, Hand = -6.6f, Z = -1.36f;

    public static readonly List<PosInfo> RopePosInfoSimple = RopePosInfo;

    /// <summary>Where the dolls' hands are, and above them the nuts of ropes that hold no doll.</summary>
    public static readonly List<PosInfo> RopePosInfoDoll =
    [
        new([new(0, Nut, Z)]),
        new([new(-0.1f, Hand, Z), new(0.2f, Hand, Z)]),
        new([new(-1.63f, Nut, Z), new(-0.15f, Hand, Z), new(0.3f, Hand, Z)]),
        new([new(-1.65f, Hand, Z), new(-1.3f, Hand, Z), new(1.34f, Hand, Z), new(1.82f, Hand, Z)]),
    ];
}
