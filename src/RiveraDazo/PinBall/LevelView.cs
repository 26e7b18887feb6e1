/*
 * Writes the level's number once on waking and a side's ball count whenever UpdateBallCount is
 * called. Both click handlers do nothing once the match has ended; going back ends it by setting
 * the shared state to End.
 */
using System.Globalization;

namespace PinBall;

/// <summary>The level's number and the balls left to both sides.</summary>
public class LevelView : Component
{
    public Label levelText, aiBallText, ballText;

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    public override void Awake() => levelText.text = Text(PinBallEnter.Instance.Level);

    public void UpdateBallCount(PlayerType side, int count) => (side == PlayerType.Real ? ballText : aiBallText).text = Text(count);

    public void OnClickReset() { if (GameManager.Instance.State != GameState.End) PinBallEnter.Instance.Reset(); }
    public void OnClickGoBack() { if (GameManager.Instance.State != GameState.End) GameManager.Instance.State = GameState.End; }
    public void OnReset() { }
}
