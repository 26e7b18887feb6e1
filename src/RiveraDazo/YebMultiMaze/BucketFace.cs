namespace YebMultiMaze;

/// <summary>
/// The bucket is glad or sad about the result, and the camera sinks to it: the card would cover its face. As soon as it can't be
/// filled any more it is sad, too, and the button to begin anew calls.
/// </summary>
public class BucketFace : Component
{
    /// <summary>Seconds from one look at the balls to the next.</summary>
    const float Look = 3;

    const float Delay = 0.8f, Seconds = 1.1f;

    public SpriteRenderer face;
    public Sprite glad, sad;

    /// <summary>Metres that the camera sinks.</summary>
    public float depth = 5.8f;

    Transform eye;
    Vector3 eyePlace;
    float lookTime;
    bool isDecided;

    public override void Start()
    {
        YebMultiMazeEnter.Instance.decided += Show;
        eye = GameMgr.Instance.levelCamera.transform;
        eyePlace = eye.localPosition;
    }

    public override void OnDestroy()
    {
        YebMultiMazeEnter.Instance.decided -= Show;
        // The camera outlives the level.
        if (eye != null) eye.localPosition = eyePlace;
    }

    public override void Update()
    {
        lookTime += Clock.deltaTime;
        if (isDecided || lookTime < Look) return;
        lookTime = 0;
        if (BallFac.Instance.ballList.Count == 0 || FindObject<FillTrigger>().Most() >= GameMgr.Instance.curLevelTargetNum) return;
        face.sprite = sad;
        GameMgr.Instance.levelView.CallToBeginAnew();
    }

    void Show(bool won)
    {
        isDecided = true;
        face.sprite = won ? glad : sad;
        eye.TweenLocalPosition(eyePlace + Vector3.down * depth, Seconds).Delay(Delay).Ease(Ease.QuadInOut).TiedTo(gameObject);
    }
}
