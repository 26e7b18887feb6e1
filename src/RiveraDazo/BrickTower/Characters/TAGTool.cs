/*
 * Accepts a transform only if it has a player's or bot's component and a known character tag too;
 * a character with another tag is logged and refused.
 */
namespace BrickTower;

public static class TAGTool
{
    /// <summary>Whether somebody has run into a character.</summary>
    public static bool HitOtherCharacter(Transform hitOne)
    {
        if (hitOne.GetComponent<EnemyManager>() == null && hitOne.GetComponent<PlayerManager>() == null) return false;
        if (DATA_TAG.TAG_Enemies.Contains(hitOne.tag) || hitOne.tag == DATA_TAG.TAG_Player) return true;
        Log.Info("Detect Null TAG Character");
        return false;
    }
}
