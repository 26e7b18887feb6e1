namespace ZizedOzoziru.QoppGame;

/// <summary>The weapon in use.</summary>
public class BattleWeaponItem
{
    /// <summary>The hero has not taken it up yet.</summary>
    public bool isNewer;
    public float damage;
    public string weaponPath = "", trailPath = "", shootPath = "";
    public float speedRatio;

    /// <summary>What flies.</summary>
    public string bulletPath = "";

    /// <summary>The sound of a throw.</summary>
    public string audioPath = "";

    /// <summary>Shows at each hit, besides the effect of what was hit.</summary>
    public string atkEffect = "";

    /// <summary>Above 0 a hit's damage is multiplied by it and by a share drawn from the two that follow, in ten-thousandths.</summary>
    public float critVal;
    public int minCritPer, maxCritPer;
}
