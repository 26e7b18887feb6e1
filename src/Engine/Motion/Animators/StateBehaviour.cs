namespace Engine;

/// <summary>
/// Code on a state of an animator. Each animator has an instance of its own for each state, and fields keep their values
/// between entries.
/// </summary>
[Serializable]
public abstract class StateBehaviour
{
    public virtual void OnStateEnter(Animator animator, StateInfo state, int layer) { }
    public virtual void OnStateUpdate(Animator animator, StateInfo state, int layer) { }
    public virtual void OnStateExit(Animator animator, StateInfo state, int layer) { }
}
