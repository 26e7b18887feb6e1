namespace StackLadderEnter;

/// <summary>Tells what the wheels run into, and what they are in.</summary>
public class TriggerProxy : Component
{
    public Action<TriggerState, string, GameObject> triggerAction;

    public override void OnTriggerEnter(Collider other) => Tell(TriggerState.Enter, other);
    public override void OnTriggerStay(Collider other) => Tell(TriggerState.Stay, other);

    void Tell(TriggerState state, Collider other)
    {
        if (other.tag is "Wheel" or "Road" || other.name is "human" or "model") return;
        triggerAction?.Invoke(state, tag, other.gameObject);
    }
}
