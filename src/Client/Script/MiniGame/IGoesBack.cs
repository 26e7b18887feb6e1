namespace Ostrel.Script;

/// <summary>A game in which the back key first closes something of the game's own, such as an open hint.</summary>
public interface IGoesBack
{
    /// <returns>Whether there was something to close. Otherwise the player leaves the game.</returns>
    bool GoBack();
}
