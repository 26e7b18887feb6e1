namespace vuskPimzoZadiEnter;

// What is to be seen while the client waits with its card.
public partial class MainController
{
    const float DownSpeed = 11;

    public GameObject feast;

    void Celebrate()
    {
        feast.SetActive(true);
        Sound.Play(Sound.Others.Win, 0.7f);
        BallShooter.instance.Dance();
    }

    /// <summary>For the client's card: how many of the level's balls are gone.</summary>
    void CountBalls()
    {
        int all = numPaths * attacks.attacks.Sum(attack => attack.Count), come = sphereControllers.Sum(chain => chain.spawned);
        PimzoZadiEnter.Instance.goal = all;
        PimzoZadiEnter.Instance.reached = Math.Clamp(come - GetTotalBalls() - numBallFallHoles, 0, all);
    }

    /// <summary>The other balls rush after those that are lost.</summary>
    void RunDown()
    {
        Sound.Play(Sound.Others.Fail, 0.7f);
        foreach (SphereController chain in sphereControllers)
        {
            chain.defaultSpeed = DownSpeed;
            foreach (Sphere ball in chain.spheres)
                if (ball.IsHeader) ball.Run(DownSpeed, 1);
        }
    }
}
