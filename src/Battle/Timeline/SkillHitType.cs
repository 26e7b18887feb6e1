/// <summary>How the effects of a skill reach its targets.</summary>
public enum SkillHitType
{
    /// <summary>From the caster to each.</summary>
    Normal,
    /// <summary>From one actor to the next.</summary>
    LightChainSkill,
}
