namespace ZorarEve;

/// <summary>Throws confetti as soon as the player has won, and once more with the result.</summary>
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
