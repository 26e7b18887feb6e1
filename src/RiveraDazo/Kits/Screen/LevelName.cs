using Ostrel.Script;

namespace RiveraDazo.Kits;

/// <summary>Writes what the open level is called on the label beside it.</summary>
public class LevelName : Component
{
    public override void Start() => GetComponent<Label>().text = MiniGames.levelName;
}
