/*
 * Chooses the normal or quick scene, hands it to the behaviour and fits the playable's length to
 * that scene.
 */
using Ostrel.Battle;

public class OutsideSkillClip : ClipAsset
{
    public OutsideSkillBehaviour template = new();
    public GameObject SkillObjectNormal;

    /// <summary>Taken when the battle plays at its top speed.</summary>
    public GameObject SkillObjectQuick;

    /// <summary>As if it did.</summary>
    public bool testMaxSpeed;
    [NotStored] public BattleOutsideSkillManager manager;
    [NotStored] public BattlePlayer player;

    /// <summary>
    /// A missing scene gives way to the other one; top speed matters just when both are there.
    /// </summary>
    bool isQuick => SkillObjectQuick != null && (SkillObjectNormal == null || testMaxSpeed || player != null && player.isMaxSpeed);

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<OutsideSkillBehaviour> made = graph.Create(template);
        made.behaviour.manager = manager;
        made.behaviour.skillObject = isQuick ? SkillObjectQuick : SkillObjectNormal;
        double end = made.behaviour.GetEndTiming();
        Log.Info(string.Format("CurDuration={0}，NewDuration={1}", made.duration, end));
        // The scene's length replaces the clip's own; it is 0 without a scene or a director on it.
        made.duration = made.time = end;
        return made;
    }
}
