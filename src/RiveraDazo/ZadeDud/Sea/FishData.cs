namespace RiveraDazo.ZadeDud;

/// <summary>What a fish is now.</summary>
/// <param name="BasicFight">Its number.</param>
/// <param name="currentDisplayFight">The number that was last shown.</param>
public record struct FishData(int ID, int BasicFight, int currentDisplayFight, int evoluteNum, int NextID, float Scale, float adsorpteRadiation, float adsorpteOffset);
