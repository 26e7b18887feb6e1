namespace ZorarEve;

/// <summary>Throws confetti when the player has won.</summary>
public class WinFeast : Component
{
    public override void Start() => GameManager.Instance.OnGameOver += won =>
    {
        if (won) GetComponent<ParticleSystem>().Play();
    };
}
