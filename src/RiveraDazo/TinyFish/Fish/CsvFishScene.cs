namespace RiveraDazo.TinyFish;

/// <summary>A level.</summary>
[Serializable]
public class CsvFishScene
{
    public string id = "";
    public int lockId;

    /// <summary>Names of the music and of the picture behind the fish.</summary>
    public string bgSound = "", bgImage = "";

    /// <summary>1: grow by the target value; 2: eat as many fish as that; any other: eat everybody.</summary>
    public int targetType, targetValue;

    /// <summary>The player begins with the body that he would have at this growth.</summary>
    public int initValue;

    /// <summary>Nothing reads it.</summary>
    public List<int> startPoint = new();

    /// <summary>Who swims where: pairs of a fish's number and how many come. A single pair counts as none.</summary>
    public List<int> upFish = new(), middleFish = new(), downFish = new();
}
