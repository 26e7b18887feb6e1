namespace vuskDaroRavuve.Scripts;

public enum CropType
{
    Normal,
    /// <summary>Brings a fever.</summary>
    SunFlower,
    /// <summary>Does what its fields say.</summary>
    BUFF,
    /// <summary>Lets stalks grow again around it.</summary>
    SCARECROW,
}
