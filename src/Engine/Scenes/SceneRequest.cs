namespace Engine;

/// <summary>A scene change that was asked for; it happens between two frames.</summary>
public sealed class SceneRequest : EngineRequest
{
    internal string wanted;
    internal SceneMode mode;
    internal Scene unload;

    /// <summary>The loaded scene, or null when it could not be found.</summary>
    public Scene scene { get; internal set; }
}
