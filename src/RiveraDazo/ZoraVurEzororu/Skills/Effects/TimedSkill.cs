namespace ZoraVurEzororu;

/// <summary>Helps the player's army for a while.</summary>
public abstract class TimedSkill : SkillBase
{
    /// <summary>In seconds.</summary>
    public float timeOfDuration = 5;

    /// <summary>What is to be seen lasts as long.</summary>
    public override void Awake()
    {
        foreach (ParticleSystem effect in GetComponentsInChildren<ParticleSystem>()) effect.lifetime = new Vector2(timeOfDuration, timeOfDuration);
    }

    /// <param name="help">Gives, and takes again, as much as it is told.</param>
    protected void HelpForAWhile(Action<float> help)
    {
        help(atk);
        // Kept: dropped once the game is over.
        this.Delay(timeOfDuration, () =>
        {
            help(-atk);
            Destroy(gameObject);
        });
    }
}
