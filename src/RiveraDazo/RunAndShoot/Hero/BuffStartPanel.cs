/*
 * Reads the two start flags of SceneControl whenever it is enabled, so later changes need another
 * enabling.
 */
namespace RunAndShootEnter;

/// <summary>Shows what this run began with.</summary>
public class BuffStartPanel : Component
{
    public GameObject fireGo, shootSpeedGo;

    public override void OnEnable()
    {
        fireGo.SetActive(SceneControl.Instance.isStartFireUp);
        shootSpeedGo.SetActive(SceneControl.Instance.isStartShootSpeedUp);
    }
}
