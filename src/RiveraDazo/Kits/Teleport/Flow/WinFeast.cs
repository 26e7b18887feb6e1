namespace RiveraDazo.Kits.Teleport;

/// <summary>Paper where the last enemy was struck, as soon as the level is won.</summary>
public class WinFeast : Listener
{
    public override void Start() => Hear(MyEventType.GameOver, Throw);

    void Throw()
    {
        var paper = GetComponent<ParticleSystem>();
        if (GameManager.game.isWon && !paper.isPlaying) paper.PlayAt(GameManager.Instance.weaponCtrl.transform.position);
    }
}
