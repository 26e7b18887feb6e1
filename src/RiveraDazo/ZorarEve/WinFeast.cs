namespace ZorarEve;

/// <summary>Throws confetti as soon as the player has won: with the last base's fall, or with the result when time was up.</summary>
public class WinFeast : Component
{
    public override void Start()
    {
        GameManager.Instance.onVictory += Play;
        GameManager.Instance.OnGameOver += won =>
        {
            if (won) Play();
        };
    }

    void Play() => GetComponent<ParticleSystem>().Play();
}
