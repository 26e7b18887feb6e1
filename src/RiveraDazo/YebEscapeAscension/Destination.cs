/*
 * Tells the player when its body touches this goal, and plays the winning animation if the player
 * accepts; a reset of the battle brings the normal one back.
 */
namespace YebEscapeAscension;

/// <summary>Who touches it alive has won.</summary>
public class Destination : Component, IBattleStateListener
{
    static readonly int ANI_NORMAL = Animator.Hash("Normal"), ANI_COMPLETE = Animator.Hash("Complete");

    [Stored("mWinAnimator")] Animator mWinAnimator;

    public override void OnCollisionEnter(Collision touch)
    {
        if (touch.body == null || !touch.body.GetComponentInParent<PlayerController>().Exists(out PlayerController player)) return;
        // The player decides whether the touch counts; on false the animation stays as it was.
        if (player.OnTriggerDestination()) Play(ANI_COMPLETE);
    }

    void Play(int state)
    {
        if (mWinAnimator != null) mWinAnimator.Play(state);
    }

    public void OnResetBattle(float t) => Play(ANI_NORMAL);
    public void OnStartDraw() { }
    public void OnStartRun() { }
    public void OnBattleResult(bool isWin) { }
}
