/*
 * Switches its effect off at each enabling and on when a collider tagged Wheel enters, so it is
 * dark again after re-enabling.
 */
namespace StackLadderEnter;

/// <summary>Lights up when the ladder rolls through.</summary>
public class CheckPointProxy : Component
{
    public GameObject effect;

    public override void OnEnable()
    {
        if (effect == null) effect = transform.Find("Effect").gameObject;
        effect.SetActive(false);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Wheel") effect.SetActive(true);
    }
}
