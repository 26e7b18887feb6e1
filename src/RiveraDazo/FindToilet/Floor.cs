/*
 * Sets the walker going forward when he touches the floor while Idle, then leaves Idle so that it
 * happens once per landing.
 */
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>Whoever comes down on it walks on.</summary>
public class Floor : ObjectBase
{
    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Taught) || game.levelStatus != LevelStatus.Idle) return;
        walker.SetPlayerForward();
        game.levelStatus = LevelStatus.Floor;
    }

    /// <summary>
    /// He may already be touching the floor when the status turns Idle, and no new enter call would
    /// come.
    /// </summary>
    public override void OnTriggerStay2D(Collider2D other) => OnTriggerEnter2D(other);
}
