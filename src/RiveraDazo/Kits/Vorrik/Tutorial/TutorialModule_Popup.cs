/*
 * Places a label beside the target, further off the larger the target's radius is, and replaces
 * its text.
 */
namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>A text beside the target.</summary>
public class TutorialModule_Popup<C> : TutorialModule<C> where C : ICopy
{
    const float Margin = 0.15f;

    public Label sceneUiText;

    public void ShowText(Vector2 uvPos, float size, string text)
    {
        StandBeside(uvPos, size + Margin);
        sceneUiText.text = text;
    }
}
