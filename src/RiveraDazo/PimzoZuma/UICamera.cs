/*
 * Publishes the camera that woke last; an older one's destruction leaves that reference alone.
 */
namespace vuskPimzoZadiEnter;

public class UICamera : CCamera
{
    public static UICamera instance;

    public override void Awake()
    {
        instance = this;
        base.Awake();
    }

    public override void OnDestroy()
    {
        if ((object)instance == this) instance = null;
    }
}
