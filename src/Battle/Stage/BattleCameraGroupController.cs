/*
 * Shifts the weight and radius of members in one target group, so that the camera favours whoever
 * acts. BattleActorManager adds the places after loading; the focus methods then pass a preset
 * through SetFocuse to SetWeight, which looks the member up by its transform. A focus lasts until
 * Recover or another SetWeight on that member, so focusing a second node leaves the first one
 * raised.
 */
namespace Ostrel.Battle;

/// <summary>Weighs what the battle's camera keeps in view: all places of the stage, and its middle.</summary>
[ScriptSlots]
public class BattleCameraGroupController : Component
{
    public enum ChangState { waitting, changing }

    /// <summary>How everything weighs at rest.</summary>
    public FoucesInfo defualt = new(1, 0.5f);
    public FoucesInfo attacker = new(1, 2);
    public FoucesInfo defender = new(1.5f, 2);
    public FoucesInfo skill = new(1.8f, 3);
    public float lineRate = 1.5f;
    public TargetGroup targetGroup;
    public ImpulseSource impluseSource;

    /// <summary>Whether the last change found its member.</summary>
    [NotStored] public ChangState cState;

    public void Add(Transform _node, float _radius) { if (targetGroup != null) targetGroup.Add(_node, defualt.weight, _radius); }
    public void Add(BattleActorNode node) => Add(node.transform, defualt.radius);

    public void SetWeight(Transform _target, float _weight, float _radius)
    {
        // Returns before cState is touched, so it still tells of the change before.
        if (targetGroup == null || targetGroup.isEmpty)
        {
            Log.Error("BattleCameraGroupController: 目标组为空", this);
            return;
        }
        cState = ChangState.waitting;
        int place = targetGroup.Find(_target);
        if (place < 0) return;
        cState = ChangState.changing;
        (targetGroup.members[place].weight, targetGroup.members[place].radius) = (_weight, _radius);
    }

    public void SetFocuse(BattleActorNode node, FoucesInfo _info) => SetWeight(node.transform, _info.weight, _info.radius);
    public void AttackFouces(BattleActorNode node) => SetFocuse(node, attacker);
    public void DefendFouces(BattleActorNode node) => SetFocuse(node, defender);
    public void SkillFouces(BattleActorNode node) => SetFocuse(node, skill);

    /// <summary>Everything weighs the same again.</summary>
    public void Recover()
    {
        if (targetGroup == null) return;
        // Overwrites the radius that was given to Add as well.
        foreach (GroupMember member in targetGroup.members) (member.weight, member.radius) = (defualt.weight, defualt.radius);
    }

    /// <summary>Takes all members out but the middle of the stage.</summary>
    public void Stop()
    {
        if (targetGroup == null) return;
        // The middle is known only by its object's name, so renaming it drops it too. The null
        // test comes first because a missing target has no name to read.
        targetGroup.members.RemoveAll(static member => member.target == null || member.target.name != "Center");
        Log.Info("The battle camera's target group is clean");
    }
}
