namespace ThePuppyDeteclive;

[Serializable]
public class EachRoundData
{
    public int DogNumber;

    /// <summary>So many of them are of the breed that is looked for, the dog itself included.</summary>
    public int TargetDogNumRequire;
}
