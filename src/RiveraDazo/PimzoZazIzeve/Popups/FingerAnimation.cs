/*
 * Sets one named trigger on its Animator at the start, if any is named.
 */
namespace ZAZIzeves.Scripts.Popups;

public class FingerAnimation : Component
{
    public string trigger = "";

    public override void Start()
    {
        if (trigger != "") GetComponent<Animator>().SetTrigger(trigger);
    }
}
