/*
 * Offers to go on with a level that has run out of moves. Paying and the reward both end in
 * Continue, which adds the moves and resumes play; declining or the back key ends in GameOver.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>No moves are left: new ones for coins, or the end.</summary>
public class OutOfMoves : Popup
{
    public GameSettings gameSettings;
    public GUICounter coinsPriceGUI;

    public override void Start()
    {
        gameSettings = ResourceAssets.Instance.gameSettings;
        coinsPriceGUI.SetValue(gameSettings.continuePrice);
    }

    public void BuyContinue()
    {
        if (game.Purchasing(gameSettings.continuePrice)) Continue();
    }

    public void Continue()
    {
        // The moves are added before the state changes, so play never resumes without them.
        LevelManager.Instance.moves.IncrementValue(gameSettings.movesContinue);
        LevelManager.Instance.GameState = GameState.Playing;
        Hide();
    }

    public void OnRewarded() => Continue();

    /// <summary>
    /// GameOver is set by OnHide, thus only after the popup has gone.
    /// </summary>
    public void CancelContinue() => HideThen(() => LevelManager.Instance.GameState = GameState.GameOver);

    public override void BackButton()
    {
        CancelContinue();
        base.BackButton();
    }
}
