namespace RiveraDazo.TableFootball;

/// <summary>The first finger, or the left mouse button, in this frame.</summary>
public struct PlayerInput
{
    /// <summary>Went down, is held, went up.</summary>
    public bool down0, on0, up0;

    /// <summary>From the camera through the pointer.</summary>
    public Ray ray0;
}
