namespace SlidePoolEnter;

/// <summary>Who is on the deck, and the eye that watches them.</summary>
public class GameManager : Component
{
    /// <summary>Height to width of the screen for which the view was made, and its height in degrees there.</summary>
    const float Portrait = 1.7786666f, LeastView = 60, MostView = 72;

    public static GameManager instance;

    /// <summary>Its first two children are the fireworks.</summary>
    public Camera mainCamera;

    [NotStored] public PlayerController playerController;

    /// <summary>In the order of the sheet; those who fell stay in it.</summary>
    [NotStored] public List<EnemyController> enemyControllers = new();

    /// <summary>A finger goes down on the deck.</summary>
    [NotStored] public BoundEvent onClick = new();

    public override void Awake()
    {
        instance = this;
        Input.multiTouchEnabled = false;
        mainCamera.fieldOfView = Math.Clamp((float)Screen.height / Screen.width / Portrait * LeastView, LeastView, MostView);
    }

    public override void OnDestroy() => onClick.RemoveAllListeners();
}
