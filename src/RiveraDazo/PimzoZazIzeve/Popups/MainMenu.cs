/*
 * Leads from the menu into the game by the map type: to the grid, to the map or level, or to the
 * play popup.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

public class MainMenu : Popup
{
    public void StartGame()
    {
        GameSettings settings = ResourceAssets.Instance.gameSettings;
        switch (settings.mapType)
        {
            case MapTypes.GridLevels: Scenes.Load("grid"); break;
            // With afterLevel 5, level 5 still opens the game directly and level 6 opens the map.
            case MapTypes.ScrollingsMap: Scenes.Load(settings.afterLevel < game._mapProgressManager.CurrentLevel ? "map" : "game"); break;
            case MapTypes.NoMap:
                game._mapProgressManager.CurrentLevel = game._mapProgressManager.GetLastLevel();
                popups.play1.Show();
                break;
        }
    }
}
