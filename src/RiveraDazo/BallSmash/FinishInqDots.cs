namespace BallSmash;

/// <summary>Hears of what touches the plate, and does nothing.</summary>
public class FinishInqDots : Component
{
    public override void OnTriggerEnter(Collider other) { }
}
