namespace RuduvOdururoEnter;

/// <summary>A marker for an enemy. Its name tells how he stands: "3_" slanting, "5_" hanging, "Boss1", "Boss2", "hostage".</summary>
public class EnemyChoose : Component
{
    public int textureIndex;
    public bool isPlay = true;
    public EnemyType enemyType;
    public int _hp = 1;
}
