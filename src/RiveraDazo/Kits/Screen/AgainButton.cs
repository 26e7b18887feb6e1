using Ostrel.Script;

namespace RiveraDazo.Kits;

/// <summary>A touch on the button beside it begins the open game's level anew.</summary>
public class AgainButton : Component
{
    public override void Start() => GetComponent<Button>().onClick.AddListener(() => MiniGames.Reset(MiniGames.current));
}
