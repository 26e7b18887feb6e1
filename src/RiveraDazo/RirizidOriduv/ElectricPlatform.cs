namespace RirizidOriduv;

/// <summary>A floor that is live from time to time. It flickers a second before it hurts.</summary>
public class ElectricPlatform : Component
{
    const float Pause = 3, Warning = 1;

    public ParticleSystem FxPlay, FxStop;
    public float RamdomTime = Pause;
    float activeTime, lastHitTime = float.NegativeInfinity;
    public float mAtk;

    /// <summary>Seconds between two hits.</summary>
    public float mRate = 1;

    /// <summary>Of being live, with the warning.</summary>
    public float MaxStayTime = 3;

    public override void Update()
    {
        RamdomTime -= Clock.deltaTime;
        if (RamdomTime > 0) return;
        if (!FxPlay.isPlaying)
        {
            FxPlay.Play();
            activeTime = 0;
        }
        activeTime += Clock.deltaTime;
        if (activeTime > Warning) GetComponent<BoxCollider>().enabled = true;
        if (activeTime <= MaxStayTime) return;
        GetComponent<BoxCollider>().enabled = false;
        FxPlay.Stop();
        FxStop.Play();
        RamdomTime = Pause;
    }

    public override void OnTriggerStay(Collider other)
    {
        if (other.name != "Character" || Clock.time - lastHitTime <= mRate) return;
        lastHitTime = Clock.time;
        other.GetComponent<PlayerCtrl>().BeAtk(mAtk, transform.position);
        EventManager.Instance.Broadcast(EventDefine.Camera_Shake);
        AudioManager.Instance.audioPlay().AS_Electro.Play();
    }
}
