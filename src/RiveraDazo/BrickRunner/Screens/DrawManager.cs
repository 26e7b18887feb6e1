namespace BrickRunnerEnter;

/// <summary>How an editor marks things.</summary>
public class DrawManager : Component
{
    public Color circularColor2 = new(1, 0.9f, 0, 1);
    public Vector3 size = new(0.5f, 0.5f, 0.5f);
}
