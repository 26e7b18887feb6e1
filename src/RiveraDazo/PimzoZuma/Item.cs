namespace vuskPimzoZadiEnter;

/// <summary>Lies on the field for a while. A ball that is shot through it catches it.</summary>
public class Item : Component
{
    const float Life = 10;

    /// <summary>The ball that caught it.</summary>
    public Sphere flyingSphere;

    public override void Start() => Destroy(gameObject, Life);

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Sphere" || !other.GetComponent<Sphere>().Exists(out Sphere ball) || ball.status != Sphere.Status.Flying) return;
        flyingSphere = ball;
        DoTask();
    }

    public virtual void DoTask() => Destroy(gameObject, 0.1f);

    /// <summary>A coloured ball is used up by what it catches.</summary>
    protected void EndFlight()
    {
        GameState.EndFlying();
        flyingSphere.MyDestroy();
    }

    /// <summary>The same, with something for the cannon.</summary>
    protected void Load(Action load)
    {
        flyingSphere.MyDestroy();
        BallShooter.instance.hasCaught = true;
        load();
    }

    /// <summary>Special balls bring a booster home instead, and fly on.</summary>
    protected void Reward(int booster) => MainController.instance.GiveBonusBooster(transform.position, booster);
}
