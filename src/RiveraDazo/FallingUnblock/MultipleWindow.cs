/*
 * Compares the screen's size with the last known one in each frame; a change calls
 * WindowChangeStart on the listeners once, then WindowChangeUpdate in each frame until
 * durationUpdate seconds have passed.
 */
namespace FallingUnblock;

/// <summary>Tells when the picture's size has changed.</summary>
[ClassOrder(-50)]
public class MultipleWindow : Component
{
    public static MultipleWindow instance { get; private set; }

    public int currentWidth, currentHeight;

    /// <summary>Until then the listeners get updates.</summary>
    public float beginUpdate;
    public float durationUpdate = 0.5f;
    public List<IWindowChangeAction> windows = new();

    public override void Awake()
    {
        instance = this;
        (currentWidth, currentHeight) = (Screen.width, Screen.height);
    }

    public void AddWindowChange(IWindowChangeAction listener) => windows.Add(listener);

    public override void Update()
    {
        if ((currentWidth, currentHeight) != (Screen.width, Screen.height))
        {
            (currentWidth, currentHeight) = (Screen.width, Screen.height);
            windows.ForEach(listener => listener.WindowChangeStart());
            // A further change within this time moves the end on: with 0.5, changes at 10.0 and
            // 10.3 give updates until 10.8.
            beginUpdate = (float)Clock.time + durationUpdate;
        }
        if (Clock.time <= beginUpdate) windows.ForEach(listener => listener.WindowChangeUpdate());
    }
}
