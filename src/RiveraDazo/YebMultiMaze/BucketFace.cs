namespace YebMultiMaze;

/// <summary>The bucket is glad or sad about the result.</summary>
public class BucketFace : Component
{
    public SpriteRenderer face;
    public Sprite glad, sad;

    public override void Start() => MainCtxEvtManager.AddEvtListener(MainEventDefine.GAME_RESUT_EVENT, Show);
    public override void OnDestroy() => MainCtxEvtManager.RemoveEvtListener(MainEventDefine.GAME_RESUT_EVENT, Show);

    void Show(object result) => face.sprite = result is 1 ? glad : sad;
}
