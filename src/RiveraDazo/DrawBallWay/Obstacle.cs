/*
 * Handles two separate things: the ball's collision, and a warning sign at the right edge of the
 * view. A hit during a run paints a spot through a material block and then tells the ball.
 * LateUpdate places and scales the sign from the obstacle's distance to that edge, and starts or
 * stops its blinking.
 */
namespace DrawBallWay;

/// <summary>Ends the game when the ball touches it, keeps a spot there, and warns before it comes into view.</summary>
public class Obstacle : Component
{
    const float FlashDistance = 10, HardestHit = 15, FadeSeconds = 0.25f;

    public static readonly int SPOT_TEX_ID = PropertyName.Id("_SpotTex"), SPOT_COLOR_ID = PropertyName.Id("_SpotColor"),
        SPOT_SIZE_ID = PropertyName.Id("_SpotSize"), SPOT_X_ID = PropertyName.Id("_X"), SPOT_Y_ID = PropertyName.Id("_Y");

    /// <summary>Metres beyond the right edge of the view.</summary>
    [Stored("mWarnDistance")] float mWarnDistance;
    [Stored("mWarnGO")] GameObject mWarnGO;

    MaterialBlock mProperyBlock;
    SpriteRenderer mSpriteRenderer;
    SpriteRenderer[] mWarnSpriteArr;
    bool mIsWarnTweening;
    Camera mCamera;

    SpriteRenderer shown => mSpriteRenderer != null ? mSpriteRenderer : mSpriteRenderer = GetComponent<SpriteRenderer>();
    SpriteRenderer[] signs => mWarnSpriteArr ??= mWarnGO.GetComponentsInChildren<SpriteRenderer>(true);

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        // Hits before the first stroke or after the end are ignored, so a run cannot be lost twice
        // by touching a second obstacle.
        if (LevelEnter.Instance.BattleState != LevelEnter.EBattleState.Battling || collision.collider.tag != "Ball" || collision.contacts.Length == 0) return;
        Ball ball = collision.collider.GetComponent<Ball>();
        if (ball == null) return;
        Vector2 at = collision.contacts[0].point;
        AddSpotTex(at, collision.relativeVelocity);
        ball.HitObstacle(at);
    }

    public void AddSpotTex(Vector3 pos, Vector2 relativeVelocity)
    {
        Vector3 local = transform.InverseTransformPoint(pos);
        float width = shown.bounds.size.x;
        if (mProperyBlock == null) mProperyBlock = new MaterialBlock();
        // Loads the values the renderer already has, so that setting the block below changes only
        // the spot.
        shown.GetBlock(mProperyBlock);
        mProperyBlock.SetTexture(SPOT_TEX_ID, LevelEnter.Instance.GetRandomTex());
        mProperyBlock.SetColor(SPOT_COLOR_ID, Color.white);
        // Size runs from 1 to 2: an impact at 7.5 gives 1.5, and 15 or more gives 2.
        mProperyBlock.SetFloat(SPOT_SIZE_ID, Math.Clamp(relativeVelocity.magnitude / HardestHit, 0, 1) + 1);
        // Moves the middle of the obstacle to 0.5. At width 4, a hit 1 to the right of it gives
        // 0.75.
        mProperyBlock.SetFloat(SPOT_X_ID, Math.Clamp(local.x / width + 0.5f, 0, 1));
        // By the width too: spots stay round on flat obstacles.
        mProperyBlock.SetFloat(SPOT_Y_ID, Math.Clamp(local.y / width + 0.5f, 0, 1));
        shown.SetBlock(mProperyBlock);
    }

    public override void LateUpdate()
    {
        if (mWarnGO == null) return;
        if (mCamera == null) mCamera = Camera.main;
        float edge = mCamera.transform.position.x + mCamera.orthographicSize * mCamera.aspect, beyond = transform.position.x - edge;
        // The sign goes once the obstacle is within 1 m of the edge, as it is about to be seen
        // itself.
        bool isNear = beyond > 1 && beyond < mWarnDistance;
        if (isNear)
        {
            mWarnGO.SetActive(true);
            mWarnGO.transform.position = new Vector3(edge, transform.position.y, 0);
            // Grows on approach: with a warning distance of 20, an obstacle 5 m away shows the
            // sign at 0.75.
            mWarnGO.transform.localScale = Vector3.one * Math.Clamp(1 - beyond / mWarnDistance, 0, 1);
        }
        if (isNear && beyond < FlashDistance) StartFlashing();
        else StopFlashing();
        if (!isNear) mWarnGO.SetActive(false);
    }

    public void StartFlashing()
    {
        // Called every frame while near; the flag keeps a second endless sequence from being
        // started on the same sign.
        if (mWarnGO == null || mIsWarnTweening) return;
        mIsWarnTweening = true;
        foreach (SpriteRenderer sign in signs)
            Tweens.Sequence().Append(sign.TweenColor(new Color(1, 1, 1, 0), FadeSeconds)).Append(sign.TweenColor(Color.white, FadeSeconds)).Loop(-1).TiedTo(sign);
    }

    public void StopFlashing()
    {
        if (!mIsWarnTweening) return;
        mIsWarnTweening = false;
        foreach (SpriteRenderer sign in signs)
        {
            Tweens.Stop(sign);
            // A blink may be stopped halfway, which would leave the sign faint the next time.
            sign.color = Color.white;
        }
    }
}
