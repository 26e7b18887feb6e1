/*
 * Start hooks the virtual OnButtonClick to the Button beside it, so an override replaces the
 * sound.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Clicks audibly.</summary>
public class MyButton : Component
{
    public override void Start() => GetComponent<Button>().onClick.AddListener(OnButtonClick);

    public virtual void OnButtonClick() => Sound.PlayButton(Sound.Button.Default, 0.5f);
}
