namespace RirizidOriduv;

/// <summary>Hurts the player who stands in it, again and again.</summary>
public abstract class Shock : Component
{
    float lastHitTime = float.NegativeInfinity;
    public float mAtk;

    /// <summary>Seconds between two hits.</summary>
    public float mRate = 1;

    public override void OnTriggerStay(Collider other)
    {
        if (other.name != "Character" || Clock.time - lastHitTime <= mRate) return;
        lastHitTime = Clock.time;
        other.GetComponent<PlayerCtrl>().BeAtk(mAtk, transform.position);
        EventManager.Instance.Broadcast(EventDefine.Camera_Shake);
        ShowHit(other.transform.position);
    }

    /// <param name="place">Of the player who was hit.</param>
    protected abstract void ShowHit(Vector3 place);
}
