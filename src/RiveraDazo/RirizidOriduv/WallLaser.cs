/*
 * Turns the beam's collider and its animation on and off together: ReSet brings both back at each
 * Battle_Reset event, and close ends both.
 */
namespace RirizidOriduv;

/// <summary>Beams that hurt, until their button is pressed.</summary>
public class WallLaser : Shock
{
    public ParticleSystem fxHit;

    public override void Start() => EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    protected override void ShowHit(Vector3 place)
    {
        // The effect plays 1 above the place that was hit.
        fxHit.transform.position = place + new Vector3(0, 1, 0);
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
