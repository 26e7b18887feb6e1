namespace WeaponStormEnter;

/// <summary>Marks a level's places for hunters, swords or the boss. It sits on their holder, which gets the copies.</summary>
public class RoleProxy : Component
{
    public RoleType RoleType;

    /// <summary>In the world.</summary>
    public List<Vector3> posList = new();
}
