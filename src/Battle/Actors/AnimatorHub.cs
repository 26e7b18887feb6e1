namespace Ostrel.Battle;

/// <summary>Several animators that run at one speed.</summary>
[ScriptSlots]
public class AnimatorHub : Component
{
    public Animator[] animators = [];

    public void SetSpeed(float speed)
    {
        foreach (Animator animator in animators)
            if (animator != null) animator.speed = speed;
    }
}
