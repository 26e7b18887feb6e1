using Ostrel.Battle;

/// <summary>Sets the speed of the acting card's animator, and gives it back when the skill stops.</summary>
[Serializable]
public class AnimationSpeedBehaviour : TimelineBehaviour
{
    /// <summary>Over the share of the clip. Without keys <see cref="speed"/> counts.</summary>
    public Curve speedCurve = new();
    public float speed = 1;
    public bool revertWhenEnd = true;
    float? oldSpeed;
    Animator animator;
    float inverseDuration;

    public override void OnGraphStart(Playable playable)
    {
        inverseDuration = playable.duration > 0 ? (float)(1 / playable.duration) : 0;
        // Now, before an earlier clip of the skill changes it.
        if (AnimatorOf(playable).Exists(out Animator found)) oldSpeed = found.speed;
    }

    public override void OnFrame(Playable playable)
    {
        if (animator == null)
        {
            animator = AnimatorOf(playable);
            if (animator == null) return;
            oldSpeed ??= animator.speed;
            ((BattleActorNode)playable.bound).card.MarkResetting(CardResetting.AnimationSpeed);
        }
        animator.speed = speedCurve.length == 0 ? speed : speedCurve.Evaluate(inverseDuration * (float)playable.time);
    }

    public override void OnGraphStop(Playable playable)
    {
        if (revertWhenEnd && animator != null) animator.speed = oldSpeed ?? 1;
    }

    static Animator AnimatorOf(Playable playable) =>
        playable.bound is BattleActorNode node && node != null && node.card != null && node.card.animator != null ? node.card.animator : null;
}
