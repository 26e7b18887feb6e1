namespace ZoraVurEzororu;

/// <summary>What powers add to squads that set out from now on.</summary>
public class HeightenManager : GandryMonoSingleton<HeightenManager>
{
    /// <summary>For those who fight hand to hand, for those who shoot, and for all. Kept: also for the enemy.</summary>
    [NotStored] public CharacterAttributes meleeCharacterAttributesHeighten, longCharacterAttributesHeighten, allCharacterAttributesHeighten;

    /// <summary>The pace of barracks that are built from now on.</summary>
    [NotStored] public float barracksGenerateCharacterSpeedUp = 1;
}
