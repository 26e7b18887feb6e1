namespace RunAndShootEnter;

/// <summary>How the summoning boss comes and goes.</summary>
public class BossBehaviour : Component
{
    public static BossBehaviour Instance;

    public void PlayBossRunAwaryAni() { }
}
