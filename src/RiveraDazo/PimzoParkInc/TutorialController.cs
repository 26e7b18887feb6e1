/*
 * Leads the player through a level's first swipes: one car at a time answers, while a pointer
 * image slides along it. Begin needs instance from Awake and a filled movables list; it looks up
 * the tutorial and shows step 0. While Active, the touch handler puts a swipe to Approve and calls
 * NextStep once the car has accepted the move. pointerCase holds the running animation, so that it
 * can be stopped before another starts.
 */
namespace PimzoParkInc;

/// <summary>The hand that shows the first swipes. Meanwhile all cars but one are grey.</summary>
public class TutorialController : Component
{
    const float FadeSeconds = 0.5f, SlideSeconds = 1.5f, LiftedBy = 1;

    public static TutorialController instance;

    static readonly List<(MovableController car, SwipeDirection direction)> steps = new();
    static TutorialInfo tutorial;

    public static bool Active { get; private set; }

    /// <summary>-1 outside of a tutorial.</summary>
    public static int CurrentStepId { get; private set; } = -1;

    static Tween pointerCase;

    public TutorialDatabase database;
    public GameObject tutorialCanvas;
    public Rectangle tutorialCanvasRect;
    public Image pointerImage;

    public override void Awake()
    {
        instance = this;
        tutorialCanvas.SetActive(false);
        (Active, CurrentStepId, tutorial) = (false, -1, null);
    }

    /// <summary>Looks whether the current level has a tutorial.</summary>
    public static void Begin() => instance.Check();

    void Check()
    {
        pointerCase?.Stop();
        tutorial = database.tutorials.Find(t => t.level == LevelController.CurrentLevel);
        Active = tutorial is not null;
        steps.Clear();
        CurrentStepId = -1;
        tutorialCanvas.SetActive(Active);
        if (!Active)
        {
            FreeAll();
            return;
        }
        // carId is an index into movables. A tutorial needs at least one step, as ShowStep reads
        // steps[0] at once.
        foreach (TutorialStep step in tutorial.steps) steps.Add((LevelObjectsSpawner.movables[step.carId], step.direction));
        CurrentStepId = 0;
        ShowStep();
        GameUIController.ShowReplay(false);
        GameUIController.ShowSkip(false);
    }

    static void FreeAll()
    {
        foreach (MovableController car in LevelObjectsSpawner.movables) car.SetInteractable(true);
    }

    void ShowStep()
    {
        foreach (MovableController car in LevelObjectsSpawner.movables) car.SetInteractable(car == steps[CurrentStepId].car);
        PointAtCar();
    }

    /// <param name="delta">From the finger's place back to where it went down.</param>
    public static bool Approve(Vector2 delta) => DirectionOf(delta) == steps[CurrentStepId].direction;

    /// <summary>
    /// The delta points backwards, so a negative y means up. Pressed at (300, 200) and now at (310,
    /// 280) gives (-10, -80): 10 &lt;= 80 picks the vertical, -80 &lt;= 0 gives Top. A tie counts
    /// as vertical.
    /// </summary>
    public static SwipeDirection DirectionOf(Vector2 delta) => MathF.Abs(delta.x) <= MathF.Abs(delta.y)
        ? delta.y <= 0 ? SwipeDirection.Top : SwipeDirection.Down
        : delta.x <= 0 ? SwipeDirection.Right : SwipeDirection.Left;

    public void NextStep()
    {
        CurrentStepId++;
        pointerCase?.Stop();
        Tween fading = pointerCase = Fade(0);
        if (CurrentStepId < steps.Count)
        {
            fading.OnEnd(ShowStep);
            // The next car answers at once, during the half second of fading; ShowStep only brings
            // the pointer back afterwards.
            foreach (MovableController car in LevelObjectsSpawner.movables) car.SetInteractable(car == steps[CurrentStepId].car);
            return;
        }
        CurrentStepId = -1;
        // Swipes count as normal play from here, though the other cars stay locked until the
        // pointer has faded.
        Active = false;
        fading.OnEnd(() =>
        {
            tutorialCanvas.SetActive(false);
            FreeAll();
        });
    }

    Tween Fade(float opacity) => pointerImage.TweenAlpha(opacity, FadeSeconds);

    void PointAtCar()
    {
        (MovableController car, SwipeDirection direction) = steps[CurrentStepId];
        Vector2 from = OnCanvas(car.BackPosition), to = OnCanvas(car.ForwardPosition);
        bool isRight = direction switch
        {
            SwipeDirection.Left => to.x < from.x,
            SwipeDirection.Right => to.x > from.x,
            SwipeDirection.Top => to.y > from.y,
            _ => to.y < from.y,
        };
        // The pointer follows the swipe, not the nose: for a car facing right, from x 100 to 300,
        // a Left step fails 300 < 100, so the ends swap.
        if (!isRight) (from, to) = (to, from);
        Rectangle pointer = pointerImage.rectangle;
        pointerImage.color = pointerImage.color with { a = 0 };
        pointerCase = Tweens.Sequence().Call(() => pointer.anchoredPosition = from)
            .Append(Fade(1)).Wait(0.5f)
            .Append(Tweens.To(() => pointer.anchoredPosition, at => pointer.anchoredPosition = at, to, SlideSeconds).From(from).Ease(Ease.SineInOut)).Wait(1.5f)
            .Append(Fade(0)).Wait(2).Loop(-1).TiedTo(gameObject);
    }

    Vector2 OnCanvas(Vector3 place) => tutorialCanvasRect.SeenAt(place + Vector3.up * LiftedBy, CameraController.MainCamera);
}
