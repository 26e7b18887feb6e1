namespace vuskPimzoZadiEnter;

/// <summary>The first level's hint: it taps where the ball in the cannon finds two of its colour, until some have burst.</summary>
public class ShotHint : Component
{
    const int Enough = 2;

    public GameObject hand;

    Sphere target;
    int bursts;
    float lastBurst;

    public override void Update()
    {
        MainController main = MainController.instance;
        if (main.level != 1 || bursts >= Enough)
        {
            gameObject.SetActive(false);
            return;
        }
        if (main.lastSuccessShootTime > lastBurst)
        {
            lastBurst = main.lastSuccessShootTime;
            bursts++;
        }
        Sphere muzzle = BallShooter.instance.slots[0].sphere;
        if (muzzle == null || !GameState.IsNormal()) target = null;
        else if (target == null || target.status != Sphere.Status.Moving || target.type != muzzle.type) target = Find(muzzle.type);
        hand.SetActive(target != null);
        if (target != null) transform.position = target.transform.position + new Vector3(0, 0, -5);
    }

    /// <summary>Of a pair in sight, the one further on.</summary>
    static Sphere Find(Sphere.Type type) => MainController.instance.sphereControllers.SelectMany(chain => chain.spheres)
        .FirstOrDefault(ball => ball.type == type && ball.follower != null && ball.follower.type == type && ball.speed < 1.5f && MathF.Abs(ball.transform.position.x) < UICamera.instance.width - 0.6f);
}
