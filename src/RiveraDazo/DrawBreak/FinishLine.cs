/*
 * Decides the race by whichever tag touches the trigger first: "Player" leads to GameSucceed,
 * "tag3" to GameFailed.
 */
namespace DrawBreak;

public class FinishLine : Component
{
    public List<ParticleSystem> fireWorks = new();

    public override void Start() => fireWorks.ForEach(static one => one.Stop());

    public override void OnTriggerEnter(Collider other)
    {
        GameManager race = GameManager.instance;
        // Either result sets gameOver and vecorty, so whatever crosses later, such as the other
        // cart, changes nothing.
        if (!race.isRunning || race.gameOver || race.vecorty) return;
        if (other.tag == "Player")
        {
            AudioManager.instance.Play("Win");
            fireWorks.ForEach(static one => one.Play());
            race.GameSucceed();
        }
        else if (other.tag == "tag3")
        {
            AudioManager.instance.Play("Fail");
            CameraManager.instance.target = race.enemy.chairPlayer.gameObject;
            race.GameFailed();
        }
    }
}
