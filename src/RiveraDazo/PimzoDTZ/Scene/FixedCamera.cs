namespace vuskPimzoDTZEnter;

/// <summary>Each screen shows the width for which the scene was made.</summary>
public class FixedCamera : Component
{
    /// <summary>Half the height of that scene, in metres.</summary>
    public float orthographicSize = 3.8f;

    /// <summary>Half of what shows from left to right.</summary>
    [NotStored] public float fixedWidth;

    public override void Start()
    {
        if (GameMode.Instance == null) return;
        Vector2 made = GameMode.Instance.resolution;
        fixedWidth = orthographicSize * (made.x / made.y);
        Camera.main.orthographicSize = fixedWidth / Camera.main.aspect;
    }
}
