namespace ZoraVurEzororu;

/// <summary>A soldier who fights as his profession does.</summary>
public class Character : CharacterBase
{
    [NotStored] public AttackBase attackBase;
}
