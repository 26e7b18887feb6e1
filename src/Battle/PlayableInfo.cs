namespace Ostrel.Battle;

/// <summary>What plays on a lent director.</summary>
[ScriptSlots]
public class PlayableInfo
{
    public Episode episode;
    public SkillType skillType;
    public EpisodeState skillState = EpisodeState.Prepare;
}
