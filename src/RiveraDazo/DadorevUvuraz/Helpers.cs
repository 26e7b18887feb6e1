namespace DadorevUvurazEnter;

/// <summary>Puts lamps and buttons away once the level is decided.</summary>
public class Helpers : Component
{
    public GameObject[] helpers;

    public override void OnEnable() => GameEvent.OnStatus += PutAway;
    public override void OnDisable() => GameEvent.OnStatus -= PutAway;

    void PutAway(GameState status)
    {
        if (status is not (GameState.WinProccess or GameState.OutOfMoves)) return;
        foreach (GameObject helper in helpers) helper.SetActive(false);
    }
}
