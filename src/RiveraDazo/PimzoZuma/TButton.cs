namespace vuskPimzoZadiEnter;

/// <summary>A button that is on or off, and looks so.</summary>
public class TButton : MyButton
{
    public Sprite on, off;
    bool _isOn;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            GetComponent<Image>().sprite = value ? on : off;
        }
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        IsOn = !IsOn;
    }
}
