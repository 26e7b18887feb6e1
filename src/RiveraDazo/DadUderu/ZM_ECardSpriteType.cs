namespace RiveraDazo.DadUderu;

/// <summary>Names of tile pictures.</summary>
public static class ZM_ECardSpriteType
{
    public static string[] list = ["None"];
}
