namespace YebMultiMaze;

/// <summary>The bucket is glad or sad about the result, and the camera sinks to it: the card would cover its face.</summary>
public class BucketFace : Component
{
    const float Delay = 0.8f, Seconds = 1.1f;

    public SpriteRenderer face;
    public Sprite glad, sad;

    /// <summary>Metres that the camera sinks.</summary>
    public float depth = 5.8f;

    Transform eye;
    Vector3 eyePlace;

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

    void Show(bool won)
    {
        face.sprite = won ? glad : sad;
        eye.TweenLocalPosition(eyePlace + Vector3.down * depth, Seconds).Delay(Delay).Ease(Ease.QuadInOut).TiedTo(gameObject);
    }
}
