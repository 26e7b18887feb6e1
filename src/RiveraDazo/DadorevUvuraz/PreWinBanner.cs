/*
 * Stop moves the game's status on to the win menu.
 */
namespace DadorevUvurazEnter;

public class PreWinBanner : Component
{
    public void Stop() => GameEvent.Instance.GameStatus = GameState.WinMenu;
}
