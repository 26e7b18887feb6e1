namespace DrawBallWay;

/// <summary>A sprite of the background that moves at its own speed, comes again and again, and copies itself until no gap shows.</summary>
public class ParallaxLayer : Component
{
    /// <summary>A copy is made when the view is wider than this share of the free space between two.</summary>
    const float Spare = 0.8f;

    /// <summary>Metres against the camera for each metre that it moves; below 0 the layer seems far.</summary>
    [Stored("mScrollSpeed")] float mScrollSpeed = 1;

    /// <summary>How many widths of the parent lie between two appearances.</summary>
    [Stored("mSpaceScale")] int mSpaceScale = 1;
    SpriteRenderer mSpriteRenderer;
    Camera mCamera;
    ParallaxParentLayer mParentParallax;
    float mCameraStartX, mCameraStartY, mStartX, mStartY;

    float parentWidth => mParentParallax.InitBounds.size.x;

    public override void Start()
    {
        mSpriteRenderer = GetComponent<SpriteRenderer>();
        mCamera = Camera.main;
        mParentParallax = GetComponentInParent<ParallaxParentLayer>();
        RecalcStarts();
    }

    public void RecalcStarts()
    {
        Vector3 camera = mCamera.transform.position, here = transform.position;
        (mCameraStartX, mCameraStartY, mStartX, mStartY) = (camera.x, camera.y, here.x, here.y);
    }

    public override void LateUpdate()
    {
        float half = mCamera.orthographicSize * mCamera.aspect, camera = mCamera.transform.position.x;
        float from = mStartX - (camera - mCameraStartX) * mScrollSpeed, period = parentWidth * mSpaceScale;
        float left = MathF.Floor((camera - from - half) / period), right = MathF.Floor((camera - from + half) / period);
        float x = from + period * right;
        if (left == right && MathF.Abs(x - camera) > MathF.Abs(x + period - camera)) x += period;
        transform.position = new Vector3(x, transform.position.y, transform.position.z);
        if (2 * half > Spare * (period - mSpriteRenderer.bounds.size.x)) Double();
    }

    void Double()
    {
        ParallaxLayer copy = Copy(this, transform.parent);
        copy.transform.localPosition = transform.localPosition + new Vector3(parentWidth * mSpaceScale, 0, 0);
        copy.mSpaceScale = mSpaceScale *= 2;
        RecalcStarts();
    }
}
