/*
 * Adds start, win and fail handlers with empty bodies, so implementers write only those they need.
 */
namespace ThePuppyDeteclive;

public interface IUseGameProcessEvents : IUseEvents
{
    void OnGameStart(GameStartEvent e) { }
    void OnGameWin(GameWinEvent e) { }
    void OnGameFail(GameFailEvent e) { }
}
