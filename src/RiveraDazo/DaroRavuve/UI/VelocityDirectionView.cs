namespace vuskDaroRavuve.Scripts.UI;

public class VelocityDirectionView : MsgBehaviour
{
    public static VelocityDirectionView instance;

    public override void Awake() => instance = this;

    public void RelateOne(Role role) { }
    public void Decoupling(Role role) { }
}
