namespace WeaponStormEnter;

/// <summary>On a hunter: whether he has a sword, which he drops when he is beaten. (The name of the field is fixed.)</summary>
public class HoldWeaponProxy : Component
{
    public bool IsHodeWeapon = true;
}
