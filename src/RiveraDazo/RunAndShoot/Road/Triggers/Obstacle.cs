namespace RunAndShootEnter;

/// <summary>Ends the run of who touches it.</summary>
public class Obstacle : HeroTrigger
{
    /// <summary>Within its road, from 1; 0 has no number.</summary>
    public int obstacleIndex;

    /// <summary>Where it is set, a hit keeps the place at which he comes back to life.</summary>
    public GameObject parentGo;

    protected override void Reach()
    {
        if (PlayerController.Instance.IsSuperManOrSpurt()) return;
        Log.Info("受伤");
        PlayerController.Instance.DieInTrap();
        if (parentGo != null) PlayerController.Instance.RevertPlayerState(parentGo.transform.position);
    }

    public void DestorySelf() => Destroy(gameObject);
}
