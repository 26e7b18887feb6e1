using Ostrel.Battle;

/// <summary>Shows the scene of an ultimate skill while a clip lasts.</summary>
public class OutsideSkillTrack : TimelineTrack<OutsideSkillClip, BattleOutsideSkillManager>
{
    [NotStored] public BattlePlayer player;

    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        BattleOutsideSkillManager manager = BoundOn(go);
        foreach (OutsideSkillClip clip in assets) (clip.manager, clip.player) = (manager, player);
        return graph.Create(new DefaultMixerBehaviour());
    }
}
