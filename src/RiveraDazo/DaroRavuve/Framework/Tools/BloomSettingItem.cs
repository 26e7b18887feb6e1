namespace vuskDaroRavuve.Scripts.Framework.Tools;

public class BloomSettingItem : MsgBehaviour
{
    public Component bloomComponent;

    public void OnBloomToggleChanged(object[] senders) => bloomComponent.enabled = (bool)senders[0];
}
