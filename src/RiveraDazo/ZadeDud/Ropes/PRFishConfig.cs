namespace RiveraDazo.ZadeDud;

/// <summary>A row of the table of fish.</summary>
public struct PRFishConfig
{
    public int ID, BasicFight;
}
