/*
 * Starts the sign's falling animation when it is tapped.
 */
namespace PimzoParkInc;

public class BuildingSign : EnvironmentProp
{
    public override void Tap() => animator.SetTrigger("Has Fallen Trigger");
}
