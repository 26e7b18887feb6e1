namespace ThePuppyDeteclive;

public struct LevelData
{
    /// <summary>Cooldowns of the props.</summary>
    public int PropCDFreeze, PropCDResetTimer, PropCDErase;

    /// <summary>Seconds a round.</summary>
    public int Counter;
    public int LevelIndex, RoundNum;
    public List<DogInfo> AvailableDogs;
    public DogInfo NewDog;
    public List<EachRoundData> RoundDatas;
}
