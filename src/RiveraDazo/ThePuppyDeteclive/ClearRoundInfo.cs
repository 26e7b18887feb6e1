namespace ThePuppyDeteclive;

/// <summary>What the settlement round asks for.</summary>
public struct ClearRoundInfo
{
    public int HeartNum, CorrectDogNumRequire;
    public List<DogInfo> DogInfo;
}
