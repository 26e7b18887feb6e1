/*
 * Reports the hero's first crossing to SceneControl, then destroys its object.
 */
namespace RunAndShootEnter;

public class CrossFinishLineTrigger : OnceTrigger
{
    protected override void Reach()
    {
        SceneControl.Instance.CrossFinishLine();
        Destroy(gameObject);
    }
}
