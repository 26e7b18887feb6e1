/*
 * Measures the orthographic camera's view in world units and lays the three background strips
 * across it after each frame's updates. LateUpdate first refreshes the four edges through
 * UpdateBounds, then takes each strip's width from Left and Right and its x from the camera.
 * Height and depth of the strips stay as placed.
 */
namespace DrawBallWay;

/// <summary>Stretches sky and ground to the view.</summary>
public class BgManager : Component
{
    /// <summary>The strips are one pixel wide, 2048 of them a metre.</summary>
    const float PixelsPerUnit = 2048, Margin = 10;

    [Stored("mBGTrans1")] Transform mBGTrans1;
    [Stored("mBGTrans2")] Transform mBGTrans2;
    [Stored("mFloorTrans")] Transform mFloorTrans;
    Camera mCamera;
    float mScreenRatio;

    public float Left { get; private set; }
    public float Right { get; private set; }
    public float Top { get; private set; }
    public float Bottom { get; private set; }

    public override void Start()
    {
        mCamera = Camera.main;
        mScreenRatio = (float)Screen.width / Screen.height;
    }

    public void UpdateBounds()
    {
        float size = mCamera.orthographicSize;
        Vector3 at = mCamera.transform.position;
        Left = at.x - size * mScreenRatio;
        Right = Left + 2 * size * mScreenRatio;
        Top = at.y + size;
        Bottom = at.y - size;
    }

    public override void LateUpdate()
    {
        UpdateBounds();
        foreach (Transform strip in new[] { mBGTrans1, mBGTrans2, mFloorTrans })
        {
            // A view 20 m wide gives (20 + 10) * 2048 = 61440, so a strip reaches past the view.
            strip.localScale = new Vector3((MathF.Abs(Left - Right) + Margin) * PixelsPerUnit, strip.localScale.y, strip.localScale.z);
            strip.position = new Vector3(mCamera.transform.position.x, strip.position.y, strip.position.z);
        }
    }
}
