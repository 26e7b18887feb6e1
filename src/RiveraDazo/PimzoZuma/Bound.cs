namespace vuskPimzoZadiEnter;

/// <summary>The field. A shot that leaves it is over.</summary>
public class Bound : Component
{
    public override void OnTriggerExit(Collider other)
    {
        if (!other.GetComponent<Sphere>().Exists(out Sphere ball) || ball.status != Sphere.Status.Flying) return;
        // One that has caught coins has ended its flight already, and the next shot may be in the air.
        if (ball == BallShooter.instance.flyingBall) GameState.EndFlying();
        ball.MyDestroy();
    }
}
