/*
 * Copies PlayerControl.showCount to a label, and hides the sign at zero or once the run is over.
 */
namespace BrickRunnerEnter;

/// <summary>How many boards he stands on.</summary>
public class RidingBoards : Component
{
    public GameObject ground;
    public Label text;
    /// <summary>
    /// No real count, so the first Update writes even a 0.
    /// </summary>
    int shown = -1;

    public override void Update()
    {
        int count = PlayerControl.instance.showCount;
        ground.SetActive(count > 0 && !PlayerControl.instance.gameOver);
        if (count == shown) return;
        shown = count;
        text.text = count.ToString();
    }
}
