namespace RiveraDazo.Kits.Teleport;

/// <summary>Paper around the hero, as soon as the level is won.</summary>
public class WinFeast : Listener
{
    public override void Start() => Hear(MyEventType.GameOver, Throw);

    void Throw()
    {
        var paper = GetComponent<ParticleSystem>();
        if (GameManager.game.isWon && !paper.isPlaying) paper.PlayAt(GameManager.Instance.playerController.rootRig.transform.position);
    }
}
