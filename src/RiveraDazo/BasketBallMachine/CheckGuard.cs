namespace BasketBallMachine;

/// <summary>Balls that went past it may go back to the tray.</summary>
public class CheckGuard : Component
{
    public override void OnTriggerEnter(Collider other) { if (other.tag == "Ball") other.GetComponent<BallController>().canChange = true; }
}
