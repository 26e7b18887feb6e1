using System.Text.Json;

namespace RiveraDazo.TinyFish.EventArgs;

/// <summary>What an event tells. As a text it is JSON.</summary>
public abstract class BaseEventArgs
{
    static readonly JsonSerializerOptions plain = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public override string ToString() => JsonSerializer.Serialize(this, GetType(), plain);
}

/// <summary>The finger has left the touch pad.</summary>
public class GameJoystickUpEventArgs : BaseEventArgs
{
    /// <summary>In the world.</summary>
    public Vector2 UpPosition;

    /// <summary>The same place on the screen.</summary>
    public Vector2 DownPosition;
    public bool IsDrag;
}

public class ShowViewEventArgs : BaseEventArgs
{
    public UIRootLayer Layer;
    public string UIName, ParentUIName, ModuleName;
    public int CanvasIdx_ScrollView;
}

public class CloseViewEventArgs : BaseEventArgs
{
    /// <summary>It is not only hidden, but destroyed.</summary>
    public bool IsDispose;
    public UIRootLayer Layer;
    public string UIName;
}

/// <summary>Nobody sends these two.</summary>
public class ApplicationBackgroundEventArgs : BaseEventArgs
{
    public float DeltaTime, FixedTime;
}

public class ApplicationFrontEventArgs : BaseEventArgs
{
    public float DeltaTime, FixedTime;
}
