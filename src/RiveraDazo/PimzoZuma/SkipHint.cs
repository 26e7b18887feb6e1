namespace vuskPimzoZadiEnter;

/// <summary>Shows how a ball is shot away, while the one in the cannon has the colour of none that can be seen.</summary>
public class SkipHint : Component
{
    /// <summary>With fewer on the path its colour may still come.</summary>
    const int Enough = 12;

    public GameObject picture;

    public override void Update()
    {
        Sphere muzzle = BallShooter.instance.slots[0].sphere;
        Sphere[] chain = [.. MainController.instance.sphereControllers.SelectMany(path => path.spheres)];
        picture.SetActive(muzzle != null && muzzle.type < Sphere.Type.Pusher && chain.Length >= Enough && !Array.Exists(chain, ball => ball.type == muzzle.type));
    }
}
