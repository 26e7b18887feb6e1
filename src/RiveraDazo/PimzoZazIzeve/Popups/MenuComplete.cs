/*
 * Shows the earned stars over time and leads on to the next level or the map. OnEnable starts the
 * stars; the buttons leave through Popup's OpenScene, which loads the scene only once the popup is
 * hidden.
 */
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>The level is won: its stars come one by one.</summary>
public class MenuComplete : Popup
{
    public GameObject[] stars = [];
    public Animator character;

    public override void OnEnable() => StartTask(ShowStars());

    System.Collections.IEnumerator ShowStars()
    {
        foreach (GameObject star in stars) star.SetActive(false);
        int earned = LevelManager.Instance.level.stars.GetEarnedStars(LevelManager.Instance.score.GetValue());
        // Bounded by both, as more stars may be earned than there are objects. Three stars come
        // after 0.5, 1 and 1.5 seconds.
        for (int i = 0; i < earned && i < stars.Length; i++)
        {
            yield return Wait.Seconds(0.5f);
            stars[i].SetActive(true);
        }
    }

    public void AnimateCharacter() => character.SetTrigger("happy");
    public void Home() => QuitLevel();

    public void Next()
    {
        GameSettings settings = LevelManager.Instance.gameSettings;
        // Decided before CurrentLevel goes up: with goMap set and afterLevel 5, finishing level 4
        // leads straight on, finishing level 5 to the map.
        bool direct = !settings.goMap || game._mapProgressManager.CurrentLevel < settings.afterLevel;
        game.openNextLevel = true;
        game._mapProgressManager.CurrentLevel++;
        if (direct) OpenScene("game");
        else QuitLevel();
    }

    public void ShowLeadboard() { }
    public void LoginOnComplete() { }
}
