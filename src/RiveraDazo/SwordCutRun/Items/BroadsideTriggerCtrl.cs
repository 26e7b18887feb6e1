namespace SwordCutRun;

/// <summary>A guard at an item's side: a sword that meets it first cuts the item no more.</summary>
public class BroadsideTriggerCtrl : Component
{
    public float reduceLength = 10, reduceScore = 10;

    /// <summary>The item's.</summary>
    public BoxCollider itemBoxCollider;

    public override void OnTriggerEnter(Collider other)
    {
        if (itemBoxCollider.GetComponent<ItemCtrl>().IsCut || !Hits.IsSword(other)) return;
        itemBoxCollider.enabled = false;
        Hits.Hurt(reduceLength, reduceScore);
    }
}
