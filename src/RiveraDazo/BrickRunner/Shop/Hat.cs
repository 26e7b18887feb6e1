namespace BrickRunnerEnter;

/// <summary>Sits on the figure's head, which moves.</summary>
public class Hat : Component
{
    public Transform head;

    public override void Awake() => transform.SetParent(head, false);
}
