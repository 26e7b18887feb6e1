using Ostrel.Battle;

/// <summary>Cracks the ground under the acting card.</summary>
public class CrazingTrack : SkillTrack<CrazingClip, Transform>
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;

    protected override void Fill(CrazingClip clip, Transform bound) => clip.source = source;
}
