/*
 * Waits for the state PrepareTutorial and looks up the windows for the current level. Without any,
 * or when the board plays by itself, play starts at once. Otherwise ShowNextTutorial opens one
 * window at a time, and each window calls it again when its step is over, until the list is used
 * up.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.LevelHandle;
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.GUI;

/// <summary>Leads through the windows of a level's tutorial, and then lets play begin.</summary>
public class TutorialManager : Component
{
    public TutorialList tutorialLevels;

    /// <summary>Of the window; -1 before the first.</summary>
    public int index;
    /// <summary>
    /// Set in Changed, and needed by ShowNextTutorial.
    /// </summary>
    public TutorialLevel tut;

    /// <summary>
    /// ResourceAssets must have woken earlier, as its Instance is read here.
    /// </summary>
    public override void Awake() => tutorialLevels = ResourceAssets.Instance.tutorialSettings.tutorials;

    public override void OnEnable()
    {
        // ShowNextTutorial counts up before it reads, so the first window is 0.
        index = -1;
        LevelManager.OnGamestateChanged += Changed;
    }

    public override void OnDisable() => LevelManager.OnGamestateChanged -= Changed;

    void Changed(GameState state)
    {
        if (state != GameState.PrepareTutorial) return;
        tut = tutorialLevels.levels.Find(one => one.level == LevelManager.Instance.levelNum);
        if (tut is null || Field.Instance.ai) LevelManager.Instance.GameState = GameState.Playing;
        else ShowNextTutorial();
    }

    public void ShowNextTutorial()
    {
        index++;
        // With two windows, the third call finds index 2 and starts play.
        if (index >= tut.windows.windows.Count)
        {
            LevelManager.Instance.GameState = GameState.Playing;
            return;
        }
        // Holds until the window has appeared and sets the state to Tutorial itself.
        LevelManager.Instance.GameState = GameState.SwitchTutorial;
        TutorialLevelDescription window = tut.windows.windows[index];
        var popup = (TutorialGamePopup)window.tutorialPopup.GetComponent<Popup>().GetPopup(true);
        popup.SetText(window.description, window.showButton);
        popup.Take(window.selection);
        (popup.showNextWindowOn, popup.noFade, popup.uiHighlightObject) = (window.showNextWindowOn, window.noFade, window.uiHighlightObject);
        // Comes last, since the window reads all these settings while it is being shown.
        popup.Show(false, null);
    }
}
