namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Marks the top of a level's template.</summary>
public class GameRootTag : Component;
