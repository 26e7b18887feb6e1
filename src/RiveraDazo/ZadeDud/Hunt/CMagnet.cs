namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Pulls pickups and smaller fish into the player.</summary>
public class CMagnet : CProps
{
    /// <summary>Units around him.</summary>
    public float skillRange = 1;
}
