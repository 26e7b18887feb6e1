namespace vuskVuduzUzizo.Scripts;

/// <summary>Tells a puzzle that an animation has reached its end.</summary>
public class AniCallBack : Component
{
    public Action<Animator> DeadEndCallback;

    /// <summary>Called by an event of the animation.</summary>
    public void DeadEnd() => DeadEndCallback?.Invoke(GetComponent<Animator>());
}
