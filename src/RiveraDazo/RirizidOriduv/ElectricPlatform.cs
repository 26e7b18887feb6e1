namespace RirizidOriduv;

/// <summary>A floor that is live from time to time. It flickers a second before it hurts.</summary>
public class ElectricPlatform : Shock
{
    const float Pause = 3, Warning = 1;

    public ParticleSystem FxPlay, FxStop;
    public float RamdomTime = Pause;
    float activeTime;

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

    protected override void ShowHit(Vector3 place) => AudioManager.Instance.audioPlay().AS_Electro.Play();
}
