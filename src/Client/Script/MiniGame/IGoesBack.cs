namespace Ostrel.Script;

/// <summary>A game, or a component in it, that lets the back key first close something of the game's own, such as an open hint.</summary>
public interface IGoesBack
{
    /// <returns>Whether there was something to close. Otherwise the player leaves the game.</returns>
    bool GoBack();
}
