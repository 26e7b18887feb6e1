namespace DadorevUvurazEnter;

/// <summary>The game goes on a second after this menu has gone.</summary>
public class MenuPause : Component
{
    public override void OnDisable()
    {
        // Whoever lets the game go on by another way has set the status before.
        if (GameEvent.Instance != null && GameEvent.Instance.GameStatus == GameState.Pause) GameEvent.Instance.GameStatus = GameState.WaitAfterClose;
    }
}
