/*
 * The player's entry closes the wall and plays the pressed state. The button's collider goes off
 * with it, so the button cannot be pressed again until Battle_Reset.
 */
namespace RirizidOriduv;

/// <summary>Switches a wall of beams off.</summary>
public class TurrelWireButton : Component
{
    public GameObject wall;

    public override void Start()
    {
        // Only logged: without a wall the button stays and ignores the player.
        if (wall == null) Log.Error("按钮没有设置对应的门");
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    public override void OnTriggerEnter(Collider other)
    {
        if (other.name != "Character" || wall == null) return;
        wall.GetComponent<WallLaser>().close();
        Show(false, "button");
    }

    void Show(bool isOn, string state)
    {
        GetComponent<BoxCollider>().enabled = isOn;
        GetComponent<Animator>().Play(state);
    }

    public void ReSet() => Show(true, "buttoninit");
}
