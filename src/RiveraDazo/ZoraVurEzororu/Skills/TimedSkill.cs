namespace ZoraVurEzororu;

/// <summary>Helps for a while.</summary>
public abstract class TimedSkill : SkillBase
{
    /// <summary>In seconds.</summary>
    public float timeOfDuration;

    protected static HeightenManager raises => HeightenManager.Instance;

    public override void Awake()
    {
        foreach (ParticleSystem particles in GetComponentsInChildren<ParticleSystem>()) particles.lifetime = new Vector2(timeOfDuration, timeOfDuration);
    }

    /// <param name="undo">Kept: what lasts when the game ends stays.</param>
    protected void EndWith(Action undo) => this.Delay(timeOfDuration, () =>
    {
        undo();
        Destroy(gameObject);
    });
}
