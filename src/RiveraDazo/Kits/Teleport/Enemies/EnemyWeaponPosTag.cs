namespace RiveraDazo.Kits.Teleport;

/// <summary>On a hand: its children are the weapons that it can hold, in a fixed order.</summary>
public class EnemyWeaponPosTag : Component
{
    public PosTag posTag;
}
