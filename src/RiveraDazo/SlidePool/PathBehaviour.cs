namespace SlidePoolEnter;

/// <summary>The way down a water slide.</summary>
public class PathBehaviour : Component
{
    public Transform[] paths = [];
}
