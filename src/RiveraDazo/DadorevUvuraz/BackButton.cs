namespace DadorevUvurazEnter;

/// <summary>The phone's back key closes the menu.</summary>
public class BackButton : Component
{
    public override void Update()
    {
        if (Application.platform == Platform.Android && Input.backKeyDown) GetComponent<AnimationManager>().CloseMenu();
    }
}
