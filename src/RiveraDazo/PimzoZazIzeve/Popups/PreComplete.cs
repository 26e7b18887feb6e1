/*
 * Waits two seconds after being enabled, then moves the level on to PreWinAnimation and hides
 * itself.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>Cheers before the last fireworks.</summary>
public class PreComplete : Popup
{
    public override void OnEnable() => StartTask(Cheer());

    System.Collections.IEnumerator Cheer()
    {
        yield return Wait.Seconds(1);
        yield return Wait.Seconds(1);
        LevelManager.Instance.GameState = GameState.PreWinAnimation;
        Hide();
    }
}
