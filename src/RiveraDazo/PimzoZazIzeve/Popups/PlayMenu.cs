using ZAZIzeves.Scripts.Boosts;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>Before a level of the map: one chooses boosts and begins.</summary>
public class PlayMenu : Popup
{
    public void StartLevel()
    {
        // Boosts that are spent on no level would be lost.
        if (!game.CheckLife()) return;
        foreach (BoostButton button in FindObjects<BoostButton>().Where(button => button.selected))
        {
            button.Count--;
            game.boostTypes.AddRange(Enumerable.Repeat(button.boostType, button.parameters.countItems));
        }
        OpenScene("game");
    }

    public void ShowLeadboard() { }
}
