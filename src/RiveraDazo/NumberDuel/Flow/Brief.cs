namespace NumberDuelEnter;

/// <summary>Its object switches itself off after some seconds, and is free for the pool.</summary>
public class Brief : Component
{
    public float seconds = 1;

    public override void OnEnable() => CallLater(nameof(End), seconds);

    void End() => gameObject.SetActive(false);
}
