/*
 * Sends the hero to the target at the start and again on each update, so that he follows one that
 * moves. A target that is gone, or a bar already used, ends the run as a failure.
 */
namespace RiveraDazo.RovoviZuze.Game.Script.Movement;

/// <summary>Runs to a bar. It fails when somebody else takes that first.</summary>
[Serializable]
public class SearchSeek : TreeMovement
{
    public TreeVariable<GameObject> target = new();

    public override void OnStart()
    {
        base.OnStart();
        if (target.value != null) SetDestination(target.value.transform.position);
    }

    public override TreeStatus OnUpdate()
    {
        // Tested first: a hero who is there succeeds even if the bar has just been used.
        if (HasArrived()) return TreeStatus.Succeeded;
        GameObject there = target.value;
        if (there == null) return TreeStatus.Failed;
        if (there.TryGetComponent(out Bar bar) && bar.IsUsed) return TreeStatus.Failed;
        SetDestination(there.transform.position);
        return TreeStatus.Running;
    }

    public override void OnReset()
    {
        base.OnReset();
        target = null;
    }
}
