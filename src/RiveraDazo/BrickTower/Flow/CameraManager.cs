namespace BrickTower;

/// <summary>Knows the scene's camera.</summary>
public class CameraManager : Component
{
    public static CameraManager instance;

    /// <summary>Set in the template; the game only reads it.</summary>
    public Camera main;

    public override void Awake() => instance = this;

    public override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
