namespace Ostrel.Script;

/// <summary>What screens ask of the battle.</summary>
public interface IBattleCalls
{
    /// <param name="battlePlayer">Nothing happens when it has no stage.</param>
    void ClearSkillInfo(Component battlePlayer);

    /// <param name="skillEffectConfig">The effect.</param>
    /// <param name="node">The actor's node.</param>
    void FollowActor(Component skillEffectConfig, Component node);
}
