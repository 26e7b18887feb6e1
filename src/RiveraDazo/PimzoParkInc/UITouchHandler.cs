using vusk;

namespace PimzoParkInc;

/// <summary>Turns a press on a car and a swipe into a move, and tells scenery that it was tapped.</summary>
public class UITouchHandler : Component
{
    public const int CarLayer = 12, ObstacleLayer = 13, SceneryLayer = 14;
    const float Reach = 200, SwipePixels = 50;

    /// <summary>Fingers are thick: so far beside a car still counts.</summary>
    const float Around = 0.3f;

    public static bool Enabled, CanReplay;

    bool isMouseDown;
    DragData dragData;

    public override void Awake() => Enabled = CanReplay = false;

    public override void Update()
    {
        // What was held when the cars went, or time stood, is forgotten.
        if (!isHeard) isMouseDown = false;
        if (Input.GetMouseButtonDown(0)) Press();
        // A quick finger moves on in the frame in which it lifts.
        else if (Input.GetMouseButton(0) || Input.GetMouseButtonUp(0)) Drag();
        if (Input.GetMouseButtonUp(0)) LetGo();
    }

    static bool isHeard => Enabled && PimzoParkIncEnter.Instance.State() == GAME_STATE.PLAYING;

    static bool Touch(int layer, out RayHit hit) => Physics.Raycast(CameraController.MainCamera.ScreenPointToRay(Input.mousePosition), out hit, Reach, 1 << layer);

    static bool TouchAround(out RayHit hit)
    {
        Ray ray = CameraController.MainCamera.ScreenPointToRay(Input.mousePosition);
        return Physics.Sweep(Probe.Sphere(ray.origin, Around), ray.direction, out hit, Reach, 1 << CarLayer);
    }

    void Press()
    {
        isMouseDown = false;
        // Buttons lie above the yard.
        if (!isHeard || EventSystem.current != null && EventSystem.current.IsPointerOver()) return;
        if (!Touch(CarLayer, out RayHit hit) && !TouchAround(out hit) || !hit.collider.GetComponentInParent<MovableController>().Exists(out MovableController car) || !car.IsInteractable) return;
        isMouseDown = true;
        dragData = new DragData { Movable = car, PressPosition = Input.mousePosition };
        car.Answer();
    }

    void Drag()
    {
        if (!isMouseDown) return;
        Vector2 delta = dragData.PressPosition - Input.mousePosition;
        if (delta.magnitude <= SwipePixels) return;
        bool isTaught = TutorialController.Active;
        if (isTaught && !TutorialController.Approve(delta)) return;
        isMouseDown = false;
        if (!dragData.Movable.TryMove(delta)) return;
        if (isTaught) TutorialController.instance.NextStep();
        else
        {
            CanReplay = true;
            GameUIController.ShowReplay(true);
        }
    }

    void LetGo()
    {
        if (isMouseDown) dragData.Movable.ShowWay();
        isMouseDown = false;
        if (Touch(SceneryLayer, out RayHit hit) && hit.collider.GetComponentInParent<EnvironmentProp>().Exists(out EnvironmentProp prop)) prop.Tap();
    }
}
