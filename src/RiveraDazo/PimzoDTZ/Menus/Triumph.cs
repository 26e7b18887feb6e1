namespace vuskPimzoDTZEnter;

/// <summary>Opens the panel with the stars once the level is won, and throws confetti.</summary>
public class Triumph : Component, IListener
{
    public ParticleSystem confetti;

    public void ISuccess()
    {
        confetti.Play();
        MenuManager.Instance.setVictoryUIActive(true);
        float left = FindObjects<TheFortrest>().Max(w => w.currentHealth / w.maxHealth);
        (PimzoDTZEnter.Instance.stars, PimzoDTZEnter.Instance.allStars) = (left > 0.8f ? 3 : left > 0.5f ? 2 : 1, 3);
    }

    public void IPlay() { }
    public void IPause() { }
    public void IUnPause() { }
    public void IGameOver() { }
    public void IOnRespawn() { }
    public void IOnStopMovingOn() { }
    public void IOnStopMovingOff() { }
}
