namespace vuskDaroRavuve.Scripts;

/// <summary>What fills the bars of a car.</summary>
public static class GameDefaultData
{
    public static int speedMax = 150;
    public static float feverMax = 20;
}
