namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Every thing belongs to one target, and stays there.</summary>
public class MatchLevelBehavior1 : GlidingLevelBehavior
{
    /// <summary>Where each thing comes to rest.</summary>
    public List<Transform> ItemPoses;

    /// <summary>So many are there.</summary>
    [NotStored] public int matchCount;

    protected override void Jugde(int id)
    {
        if (!Items[id].bounds.Intersects(Targets[id].bounds))
        {
            Items[id].GetComponent<MoveToTarget>().StartMove();
            return;
        }
        Glide(id, ItemPoses[id], AddMatchCount);
        Items[id].GetComponent<DragBehavior>().enabled = false;
        if (Items[id].gameObject.TryGetComponent(out BoxCollider2D box)) box.enabled = false;
    }

    void AddMatchCount()
    {
        matchCount++;
        if (matchCount == Targets.Count) Solve();
    }
}
