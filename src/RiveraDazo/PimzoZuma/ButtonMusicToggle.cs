/*
 * Takes its state from Music at the start; a click passes IsOn on after the base class has handled
 * it.
 */
namespace vuskPimzoZadiEnter;

public class ButtonMusicToggle : TButton
{
    public override void Start()
    {
        base.Start();
        IsOn = Music.IsEnabled();
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        Music.SetEnabled(IsOn, true);
    }
}
