namespace SwordCutRun;

/// <summary>A guard at an item's side: a sword that meets it first cuts the item no more.</summary>
public class BroadsideTriggerCtrl : Component
{
    public float reduceLength = 10, reduceScore = 10;

    /// <summary>Of the item; it is switched off once that is cut.</summary>
    public BoxCollider itemBoxCollider;

    public override void OnTriggerEnter(Collider other)
    {
        if (!itemBoxCollider.enabled || !Hits.IsSword(other)) return;
        itemBoxCollider.enabled = false;
        Hits.Hurt(reduceLength, reduceScore);
    }
}
