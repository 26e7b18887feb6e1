namespace vuskPimzoDTZEnter;

public interface ICanTakeDamage
{
    /// <param name="damage">Of health; its fraction may count for nothing.</param>
    /// <param name="force">In which direction it is pushed.</param>
    /// <param name="hitPoint">In the world.</param>
    /// <param name="instigator">Who did it; null for the player's own arrows.</param>
    /// <param name="weaponEffect">May be null.</param>
    /// <param name="forceEffect">Takes the place of the record's own kind, unless it is normal.</param>
    void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL);
}
