namespace RiveraDazo.TinyFish.EventArgs;

/// <summary>The finger has left the touch pad.</summary>
public class GameJoystickUpEventArgs : BaseEventArgs
{
    /// <summary>In the world.</summary>
    public Vector2 UpPosition;

    /// <summary>The same place on the screen.</summary>
    public Vector2 DownPosition;
    public bool IsDrag;
}
