namespace MischievousDog;

/// <summary>How the camera follows a bird in flight.</summary>
public partial class Bird
{
    /// <summary>Of the gliding camera: how quickly it comes near, a second.</summary>
    public float smooth = 8;
    public bool isCamFollow = true;

    /// <summary>Where the camera last looked for it.</summary>
    public float posX;

    public void OnCancelCamFollow() { if (isFly) isCamFollow = false; }

    void LeadCamera()
    {
        float now = level.m_camera.transform.position.x;
        posX = rg.position.x;
        if (level.isCamFollowLevel)
        {
            float wanted = Math.Clamp(posX, 0, level.camLimitX);
            level.PlaceCamera(now + (wanted - now) * Math.Clamp(smooth * Clock.deltaTime, 0, 1));
        }
        // Never back to the left.
        else if (posX < level.camCancelFollowX) level.PlaceCamera(Math.Min(Math.Max(posX, now), level.camLimitX));
        else
        {
            isCamFollow = false;
            level.MoveCamera(level.camLimitX, 2);
        }
    }
}
