namespace ZorarEve;

/// <summary>Points from the edge of the screen to one base.</summary>
public class HintWoundedPointUI : Component
{
    /// <summary>Pixels beyond the base, so that the marker lies at the edge also while the base is in sight.</summary>
    const float Beyond = 3000;

    /// <summary>Metres from the player's base at which a rival counts as coming.</summary>
    const float Alarm = 8;

    static readonly Vector2 outOfSight = new(99999, 99999);

    [NotStored] public Transform Target;
    Camera _camera, uiCamera;
    Rectangle _rectTransform;
    CanvasGroup look;

    /// <summary>Pixels that it keeps from the edges.</summary>
    [NotStored] public Vector2 imageSize;

    /// <summary>The arrow, which points along its x axis.</summary>
    public Transform rotateTran;
    [NotStored] public TowerController towerController;
    [NotStored] public int targetTeamId;
    public Image background, TowerImage, ArrowIamge;

    public void Init(TowerController target, HintWoundedPointUIController controller)
    {
        (towerController, Target, targetTeamId) = (target, target.transform, target.teamIndex);
        target.OnBePreempted += _ => gameObject.SetActive(false);
        if (controller.ItemsOf(targetTeamId) is [var back, var tower, var arrow]) (background.sprite, TowerImage.sprite, ArrowIamge.sprite) = (back, tower, arrow);
    }

    public override void Start()
    {
        (_camera, uiCamera, _rectTransform) = (GameManager.Instance.gameCamera, GameManager.Instance.uiCamera, (Rectangle)transform);
        imageSize = DeviceInfo.Margins;
        look = GetComponent<CanvasGroup>();
    }

    public override void Update()
    {
        if (Target == null)
        {
            _rectTransform.anchoredPosition = outOfSight;
            return;
        }
        Vector3 shown = _camera.WorldToScreenPoint(Target.position);
        // Kept: its place is at the edge also then, but nobody needs it.
        bool isSeen = shown.z > 0 && shown.x > 0 && shown.x < Screen.width && shown.y > 0 && shown.y < Screen.height;
        look.alpha = isSeen ? 0 : 1;
        transform.localScale = Vector3.one * (IsHomeInDanger() ? 1.2f + 0.2f * MathF.Sin(Clock.time * 12) : 1);
        if (shown.z < 0) (shown.x, shown.y) = (-shown.x, -shown.y);
        Vector2 aim = ToParent(shown);
        _rectTransform.anchoredPosition = Place(shown);
        Vector3 way = (Vector3)aim - _rectTransform.localPosition;
        rotateTran.localRotation = Rotation.Euler(0, 0, MathF.Atan2(way.y, way.x) * Maths.ToDegrees);
    }

    /// <summary>Before the first paint falls on it.</summary>
    bool IsHomeInDanger() => targetTeamId == GameManager.Instance.player.characterTeamIndex && TeamManager.Instance.teamControllers.Exists(team =>
        !team.playerTeam && team.characters.Values.Any(one => !one.isDie && Vector3.Distance(one.transform.position, Target.position) < Alarm));

    Vector2 ToParent(Vector2 screen) => GandryToolKit.Instance.ScreenToGuiPosition(screen, (Rectangle)transform.parent, uiCamera);

    Vector2 Place(Vector3 shown)
    {
        float width = Screen.width, height = Screen.height;
        var center = new Vector3(width / 2, height / 2, 0);
        Vector3 end = shown + new Vector3(shown.x - center.x, shown.y - center.y, 0).normalized * Beyond;
        if (end.x >= 0 && end.x <= width && end.y >= 0 && end.y <= height) return outOfSight;
        Vector3 low = Vector3.zero, right = new(width, 0, 0), top = new(0, height, 0), far = new(width, height, 0);
        foreach ((Vector3 from, Vector3 to) in new[] { (low, right), (top, far), (low, top), (right, far) })
        {
            (bool meets, Vector2 point) = TryGetIntersectPoint(end, center, from, to);
            if (!meets) continue;
            return ToParent(new Vector2(Math.Clamp(point.x, imageSize.x, width - imageSize.x), Math.Clamp(point.y, imageSize.y, height - imageSize.y)));
        }
        return outOfSight;
    }

    /// <summary>Where the stretches from a to b and from c to d cross.</summary>
    public static (bool, Vector2) TryGetIntersectPoint(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        Vector3 ab = b - a, cd = d - c, ca = a - c;
        if (Vector3.Cross(ab, cd).sqrMagnitude <= 1e-6f) return default;
        for (int axis = 0; axis < 3; axis++)
            if (MathF.Max(a[axis], b[axis]) < MathF.Min(c[axis], d[axis]) || MathF.Max(c[axis], d[axis]) < MathF.Min(a[axis], b[axis])) return default;
        if (Vector3.Dot(Vector3.Cross(-ca, ab), Vector3.Cross(ab, d - a)) <= 0 || Vector3.Dot(Vector3.Cross(ca, cd), Vector3.Cross(cd, b - c)) <= 0) return default;
        Vector3 across = Vector3.Cross(cd, ab);
        float share = Vector3.Dot(Vector3.Cross(ca, cd), across) / across.sqrMagnitude;
        return (true, new Vector2(a.x + ab.x * share, a.y + ab.y * share));
    }
}
