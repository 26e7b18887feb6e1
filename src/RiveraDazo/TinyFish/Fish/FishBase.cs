namespace RiveraDazo.TinyFish;

/// <summary>A fish: its body, its number, and where it looks.</summary>
public class FishBase : Component
{
    [NotStored] public FishEntity fishEntity;

    /// <summary>The number over it.</summary>
    public FishGradeView fishGard;

    /// <summary>Tilts with the way that it swims.</summary>
    public Transform directionTf;

    /// <summary>The animated body.</summary>
    public BoneFigure armatureComponent;
    public float moveSpeed;

    /// <summary>Nothing reads it.</summary>
    public bool isEat;

    /// <summary>It looks to the right.</summary>
    protected bool _isForward;

    /// <summary>Frozen.</summary>
    protected bool _stop;
    Vector3 _gradePosition;
    public Transform mouthTf;

    /// <summary>Hears of each clip of the player's fish that is over: "complete", and the clip.</summary>
    [NotStored] public Action<string, string> OnAnimationComplete;

    /// <summary>The clip that was played last.</summary>
    protected string _palyAction = Config.AnimationNameConst.stand;
    protected Collider2D _collider;
    Vector2 _colliderOffset;

    /// <summary>Of its collider in the world. Two fish meet when their middles are nearer than that, in width and in height.</summary>
    public Vector2 size;

    internal bool isForward => _isForward;

    public virtual void initWizardActor(FishEntity entity, Vector3 position)
    {
        _stop = false;
        fishEntity = entity;
        moveSpeed = entity.speed;
        _isForward = entity.speed > 0;
        transform.position = position;
        if (fishGard != null) fishGard.ShowGrad(entity);
        directionTf = transform.Find("fish");
        armatureComponent = GetComponentInChildren<BoneFigure>();
        mouthTf = armatureComponent.transform.Find("mouth");
        _collider = GetComponent<Collider2D>();
        TakeSize();
        SetComponentTowards();

        _collider.isTrigger = !entity.isMain;
        if (entity.isMain)
        {
            armatureComponent.completed -= _OnAnimationComplete;
            armatureComponent.completed += _OnAnimationComplete;
            Play(_palyAction, _palyAction == Config.AnimationNameConst.stand ? 0 : -1);
        }
        else Play(_palyAction, 0);
    }

    /// <summary>As large as its entity says.</summary>
    internal void TakeSize()
    {
        float scale = fishEntity.scall * 0.01f;
        transform.localScale = new Vector3(scale, scale, scale);
        if (_collider is CapsuleCollider2D capsule) size = capsule.size * scale;
        else if (_collider is BoxCollider2D box) size = box.size * scale;
    }

    void _OnAnimationComplete(string clip) => OnAnimationComplete?.Invoke("complete", clip);

    /// <param name="playTimes">0 goes on without end, -1 is as often as the clip itself says.</param>
    public void Play(string name, int playTimes)
    {
        _palyAction = name;
        armatureComponent.Play(name, playTimes);
    }

    public void Stop() => _stop = true;

    /// <summary>Turns body and collider to where it looks.</summary>
    public void SetComponentTowards()
    {
        if (armatureComponent == null) return;
        Vector2 offset = _collider.offset;
        if (_isForward == offset.x > 0 && offset.x != 0) _collider.offset = _colliderOffset = new Vector2(-offset.x, offset.y);
        armatureComponent.flipX = !_isForward;
    }

    /// <summary>The mouth turns with the body.</summary>
    public Vector3 GetMouthPostion() => mouthTf.position;

    public void BindingFishGradView(FishGradeView view) => fishGard = view;

    public GameObject UnBindingFishGradeView()
    {
        GameObject label = fishGard != null ? fishGard.gameObject : null;
        fishGard = null;
        return label;
    }

    /// <summary>The number follows.</summary>
    public void SetGradPosition()
    {
        if (fishGard == null) return;
        _gradePosition = transform.position + new Vector3(0, size.y * 0.5f, 0);
        fishGard.SetPosition(_gradePosition, _isForward);
    }
}
