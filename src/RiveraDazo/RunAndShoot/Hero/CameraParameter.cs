namespace RunAndShootEnter;

/// <summary>How the camera follows in one situation.</summary>
[Serializable]
public class CameraParameter
{
    /// <summary>Behind him, above him, seconds that it takes, degrees that it looks down.</summary>
    public float distance, height, smoothness, rotateX;
}
