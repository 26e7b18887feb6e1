namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Holds the stick, which is there while there is something to steer.</summary>
public class PlayerView : Component
{
    public static PlayerView Instance;

    [NotStored] public JoystickUI myJoystickUI;

    public override void Awake()
    {
        Instance = this;
        myJoystickUI = GetComponentInChildren<JoystickUI>(true);
        Hide();
    }

    // A stick that is hidden does not hear that its finger has gone.
    public override void Update()
    {
        if (!Input.GetMouseButton(0)) myJoystickUI.isDragged = false;
    }

    public void Show() => myJoystickUI.gameObject.SetActive(true);
    public void Hide() => myJoystickUI.gameObject.SetActive(false);
}
