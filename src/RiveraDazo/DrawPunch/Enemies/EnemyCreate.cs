namespace DrawPunchEnter;

/// <summary>Marks where an opponent stands at the beginning of a level.</summary>
public class EnemyCreate : Component
{
    public EnemyWeaponType EnemyWeaponType;

    /// <summary>Otherwise he waits until the player comes near.</summary>
    public bool IsCanMove = true;

    public EnemyWeaponType GetEnemyType() => EnemyWeaponType;
}
