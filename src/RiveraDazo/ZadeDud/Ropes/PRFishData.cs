namespace RiveraDazo.ZadeDud;

/// <param name="currentDisplayFight">What its number shows.</param>
public record struct PRFishData(int ID, int BasicFight, int currentDisplayFight);
