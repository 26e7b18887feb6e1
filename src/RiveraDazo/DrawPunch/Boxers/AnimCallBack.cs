namespace DrawPunchEnter;

/// <summary>Passes on what clips tell by their events.</summary>
public class AnimCallBack : Component
{
    [NotStored] public Action<string> OnAnimCallBack;

    public void PlayerAnimCallBack(string text) => OnAnimCallBack?.Invoke(text);
}
