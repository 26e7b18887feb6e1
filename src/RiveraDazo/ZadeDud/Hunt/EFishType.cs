namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Who a fish of the hunt is.</summary>
public enum EFishType { Player, NormalEnemy, Boss }
