namespace RirizidOriduv;

/// <summary>Beams that hurt, until their button is pressed.</summary>
public class WallLaser : Component
{
    float lastHitTime = float.NegativeInfinity;
    public ParticleSystem fxHit;
    public float mAtk;

    /// <summary>Seconds between two hits.</summary>
    public float mRate = 1;

    public override void Start() => EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    public override void OnTriggerStay(Collider other)
    {
        if (other.name != "Character" || Clock.time - lastHitTime <= mRate) return;
        lastHitTime = Clock.time;
        other.GetComponent<PlayerCtrl>().BeAtk(mAtk, transform.position);
        EventManager.Instance.Broadcast(EventDefine.Camera_Shake);
        fxHit.transform.position = other.transform.position + new Vector3(0, 1, 0);
        fxHit.Play();
    }

    void Show(bool isOn, string state)
    {
        GetComponent<BoxCollider>().enabled = isOn;
        GetComponent<Animator>().Play(state);
    }

    public void close() => Show(false, "close");
    public void ReSet() => Show(true, "doorinit");
}
