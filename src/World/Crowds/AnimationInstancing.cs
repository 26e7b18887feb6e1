using GPUAnimationBaker.Engine;

/// <summary>Plays the baked animations of the unit on the same object by their numbers.</summary>
public class AnimationInstancing : Component
{
    GpuAnimatorBehaviour unit => GetComponent<GpuAnimatorBehaviour>();

    /// <summary>How many there are.</summary>
    public int count => unit == null ? 0 : unit.animations.Length;

    public void PlayAnimation(int index) => unit.SetAnimatorState(index);
}
