/*
 * Takes its state from Sound at the start; a click passes IsOn on once the base class is done.
 */
namespace vuskPimzoZadiEnter;

public class ButtonSoundToggle : TButton
{
    public override void Start()
    {
        base.Start();
        IsOn = Sound.IsEnabled();
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        Sound.SetEnabled(IsOn);
    }
}
