namespace vuskPimzoDTZEnter;

/// <summary>What a hit does besides its damage. Times are seconds.</summary>
[Serializable]
public class WeaponEffect
{
    public WEAPON_EFFECT effectType;
    public float poisonTime = 5, poisonDamagePerSec = 80, freezeTime = 5, lightningTime = 5;
}
