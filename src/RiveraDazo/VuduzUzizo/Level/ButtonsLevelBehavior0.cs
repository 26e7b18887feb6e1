/*
 * Gives each button its place in the list as its number and compares a pressed number with
 * MatchIndex. A press locks all buttons; only the end of a wrong mark unlocks them.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A question with its answers on buttons.</summary>
public class ButtonsLevelBehavior0 : LevelBehavior
{
    /// <summary>The right one.</summary>
    public int MatchIndex;
    public List<Button> buttons;

    public override void Start()
    {
        base.Start();
        for (int i = 0; i < buttons.Count; i++)
        {
            // Each listener needs its own copy: with i itself, each press would report
            // buttons.Count.
            int id = i;
            buttons[i].onClick.AddListener(() => OnButtonClick(id));
        }
    }

    public void OnButtonClick(int id)
    {
        Allow(false);
        Vector3 at = buttons[id].transform.position;
        if (id == MatchIndex) Right(at);
        else GameMgr.I.PlayErrorX(false, at, 1, true, () => Allow(true));
    }

    void Allow(bool clicks)
    {
        foreach (Button button in buttons)
            if (button != null) button.interactable = clicks;
    }
}
