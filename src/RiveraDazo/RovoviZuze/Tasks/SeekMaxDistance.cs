/*
 * Sends the hero to the target again on each update, so that he follows one that moves, and
 * succeeds when he arrives or carries no bar.
 */
namespace RiveraDazo.RovoviZuze.Game.Script.Movement;

/// <summary>Climbs until the hero is there or has spent his last bar.</summary>
[Serializable]
public class SeekMaxDistance : TreeMovement
{
    /// <summary>The second is not read.</summary>
    public TreeVariable<GameObject> target = new(), centerPoint = new();

    PlayerHeroComponent hero;

    public override void OnStart()
    {
        base.OnStart();
        hero = GetComponent<PlayerHeroComponent>();
        if (target.value == null) Log.Info(" target == null");
        else if (hero == null) Log.Info(" PlayerHeroComponent == null");
        else SetDestination(target.value.transform.position);
    }

    public override TreeStatus OnUpdate()
    {
        // Comes before the check of the target: a hero whose bars are spent succeeds even when the
        // target has gone.
        if (HasArrived() || hero == null || hero.Count < 1) return TreeStatus.Succeeded;
        if (target.value == null) return TreeStatus.Failed;
        SetDestination(target.value.transform.position);
        return TreeStatus.Running;
    }

    public override void OnReset()
    {
        base.OnReset();
        target = null;
    }
}
