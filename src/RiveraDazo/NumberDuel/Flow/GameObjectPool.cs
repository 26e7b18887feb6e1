namespace NumberDuelEnter;

/// <summary>Tiles, effects, the player and his camera. What is switched off is lent again.</summary>
public class GameObjectPool : RiveraDazo.Kits.Launch.GameObjectPool<GameObjectPool>;
