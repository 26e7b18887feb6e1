namespace RiveraDazo.LasterOverload;

/// <summary>The templates of a row of levels.</summary>
public class Levels : DataAsset
{
    public LasterOverloadGame[] levels;

    public LasterOverloadGame Get(int index) => Copy(levels[index]);
}
