namespace PimzoParkInc;

/// <summary>What the scene does when the yard is empty.</summary>
public class WinFeast : Component
{
    public ParticleSystem[] confetti = [];

    public void Begin(int coins)
    {
        foreach (ParticleSystem one in confetti) one.Play();
        LevelController.Environment.ShowWinPanel(coins);
    }
}
