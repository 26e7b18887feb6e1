namespace RirizidOriduv;

/// <summary>The lift that brings the player up.</summary>
public class LvStart : Component
{
    /// <summary>Who stands on it, while it rises.</summary>
    [NotStored] public Transform passenger;

    /// <summary>Called by the end of its animation.</summary>
    public void aniOver()
    {
        passenger = null;
        EventManager.Instance.Broadcast(EventDefine.AniStart_Over);
    }

    public override void LateUpdate()
    {
        if (passenger == null) return;
        Vector3 at = passenger.position;
        passenger.position = new Vector3(at.x, transform.position.y, at.z);
        passenger.GetComponent<Body>().velocity = Vector3.zero;
    }
}
