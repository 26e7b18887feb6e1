/*
 * Gives the button on its object a click sound, finding `SoundController` only when clicked.
 */
namespace FallingUnblock;

public class ButtonSound : Component
{
    public override void Start() => GetComponent<Button>().onClick.AddListener(() => SoundController.instance.OnEventButtonSound());
}
