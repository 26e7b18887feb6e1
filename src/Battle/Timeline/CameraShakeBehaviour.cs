/// <summary>Fires a trigger of the stage's animator, whose states are the shakes.</summary>
[Serializable]
public class CameraShakeBehaviour : TimelineBehaviour
{
    public string trigger;
    [NotStored] public Animator animator;

    public override void OnPlay(Playable playable)
    {
        if (!string.IsNullOrEmpty(trigger) && animator != null) animator.SetTrigger(trigger);
    }
}
