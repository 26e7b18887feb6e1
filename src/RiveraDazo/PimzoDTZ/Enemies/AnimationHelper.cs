/*
 * Finds a clip's length by name, ignoring case, so that SmartEnemyGrounded can time a body's
 * removal; the first match counts.
 */
namespace vuskPimzoDTZEnter;

public static class AnimationHelper
{
    /// <summary>Seconds; 0 where the animator has no such clip.</summary>
    public static float getAnimationLength(Animator animator, string name)
    {
        if (animator == null || animator.plan == null) return 0;
        foreach (Clip clip in animator.clips)
            if (clip.name.Equals(name, StringComparison.OrdinalIgnoreCase)) return clip.length;
        return 0;
    }
}
