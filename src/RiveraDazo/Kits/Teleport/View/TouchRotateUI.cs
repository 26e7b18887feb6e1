namespace RiveraDazo.Kits.Teleport;

/// <summary>The arrow on the weapon: turns and stretches with the drag, and becomes the throw. The guide's finger can lead it, too.</summary>
public class TouchRotateUI : CanvasPart
{
    /// <summary>Metres a second for each pixel of the drag.</summary>
    const float Force = 0.05f;

    protected Rectangle rectTransform, childRectTrans;
    [NotStored] public Vector2 startPos, dragPos, direction;

    /// <summary>How long the drag counts, in pixels: no less and no more than these.</summary>
    [NotStored] public float dis;
    public float maxDis = 260, minDis = 60;
    Transform weapon;

    /// <summary>The guide's finger leads it.</summary>
    [NotStored] public bool isGuide;
    Rectangle finger;

    public override void Awake()
    {
        rectTransform = (Rectangle)transform;
        childRectTrans = (Rectangle)transform.GetChild(0);
    }

    public override void Start()
    {
        Hear(MyEventType.StartThrowWeapon, StartThrowWeapon);
        Hear(MyEventType.DuringThrowWeapon, DuringThrowWeapon);
        Hear(MyEventType.FinishThrowWeapon, FinishThrowWeapon);
        Hear(MyEventType.GameOver, GameOver);
        gameObject.SetActive(false);
    }

    void FollowWeapon()
    {
        weapon = manager.weaponCtrl.transform;
        isGuide = false;
        rectTransform.anchoredPosition = WorldToSceneUiInRect(weapon.position);
    }

    public virtual void StartThrowWeapon()
    {
        gameObject.SetActive(true);
        FollowWeapon();
        startPos = Input.mousePosition;
    }

    public void DuringThrowWeapon()
    {
        // A finger that was down before the level took input begins its drag here.
        if (isGuide || !gameObject.activeSelf) StartThrowWeapon();
        else FollowWeapon();
        Drag(Input.mousePosition);
    }

    void Drag(Vector2 to)
    {
        dragPos = to;
        direction = dragPos - startPos;
        if (direction.sqrMagnitude < 1e-10f) direction = Vector2.up;
        rectTransform.localRotation = Rotation.Euler(0, 0, Vector2.SignedAngle(Vector2.up, direction));
        dis = Math.Clamp(direction.magnitude, minDis, maxDis);
        childRectTrans.sizeDelta = new Vector2(childRectTrans.sizeDelta.x, (dis - minDis) * 100 / (maxDis - minDis));
    }

    /// <summary>The arrow is gone, and the weapon flies next.</summary>
    protected virtual void BeforeThrow() { }

    public void FinishThrowWeapon()
    {
        gameObject.SetActive(false);
        BeforeThrow();
        EventCenter.Broadcast(MyEventType.ShootWeapon, direction.normalized * dis * Force);
    }

    public void GameOver() => gameObject.SetActive(false);

    public virtual void ShowGuide(Vector2 pos, Rectangle finger)
    {
        GameManager.Tell("ShowGuide");
        // Who aims already keeps his arrow.
        if (manager.playerController.isClick) return;
        gameObject.SetActive(true);
        rectTransform.anchoredPosition = startPos = pos;
        isGuide = true;
        this.finger = finger;
    }

    public override void LateUpdate()
    {
        if (isGuide) Drag(finger.anchoredPosition);
    }
}
