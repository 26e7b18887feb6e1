using Ostrel.Battle;

/// <summary>Shows the scene of an ultimate skill.</summary>
public class OutsideSkillTrack : TimelineTrack
{
    [NotStored] public BattlePlayer player;
}
