namespace DrawBreak;

/// <summary>Whoever touches it is out, before the race too.</summary>
public class DeadPlane : Component
{
    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Player" && !GameManager.instance.gameOver) GameManager.instance.GameFailed();
    }
}
