/*
 * Runs the level's interface from the opening panel to the result. Start launches Begin, which
 * shows StartUI for a second, then swaps in the bars and starts the game. During play, wall health
 * and spawn counts pass through here to uiControl. At the end, ISuccess and IGameOver start tasks
 * that hide the bars, wait and report to the entry. The pause and the hints in the other half of
 * the class act on the same clock.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>All that lies over the field: bars and buttons, hints, pause, and what the end shows.</summary>
public partial class MenuManager : LevelPart<MenuManager>, IListener
{
    public GameObject StartUI, UI, VictotyUI, FailUI, PauseUI, LoadingUI;

    /// <summary>Of all enemies.</summary>
    public HealthBarEnemyNew healthBarObj;

    /// <summary>Asks for a touch on the field.</summary>
    public GameObject tapOnScreenTutorial;
    public Image soundImage, musicImage;
    public Sprite soundImageOn, soundImageOff, musicImageOn, musicImageOff;
    public Label levelTxt, progressText;
    public Slider slider;

    [NotStored] public UI_UI uiControl;

    static PimzoDTZEnter entry => PimzoDTZEnter.Instance;

    public override void Awake()
    {
        base.Awake();
        foreach (GameObject one in (GameObject[])[StartUI, VictotyUI, FailUI, PauseUI, LoadingUI, hireMeTutorial, upgradeMeTutorial]) one.SetActive(false);
        tapOnScreenTutorial.SetActive(true);
        isGuideIng = false;
        levelTxt.text = string.Format(entry.levelText, GlobalValue.levelPlaying);
        uiControl = GetComponentInChildren<UI_UI>(true);
    }

    public override void Start()
    {
        ShowSwitches();
        // Only the switched-off case is handled here. SoundManager.Start also sets music to 0 when
        // it is off, so either Start may run first. Both sources must exist by now, and
        // SoundManager.Awake makes them.
        if (!GlobalValue.isSound) SoundManager.SoundVolume = 0;
        if (!GlobalValue.isMusic) SoundManager.MusicVolume = 0;
        StartTask(Begin());
    }

    IEnumerator Begin()
    {
        StartUI.SetActive(true);
        UI.SetActive(false);
        yield return Wait.Seconds(1);
        StartUI.SetActive(false);
        UI.SetActive(true);
        GameManager.Instance.StartGame();
        yield return Wait.Seconds(5);
        // Goes out five seconds into the game, whether or not a touch came.
        tapOnScreenTutorial.SetActive(false);
    }

    /// <summary>
    /// A pause or a hint may have left the clock at 0, and being static it would stay so after this
    /// menu is gone.
    /// </summary>
    public override void OnDisable() => Clock.timeScale = 1;

    void ShowSwitches()
    {
        soundImage.sprite = GlobalValue.isSound ? soundImageOn : soundImageOff;
        musicImage.sprite = GlobalValue.isMusic ? musicImageOn : musicImageOff;
    }

    public void TurnSound()
    {
        GlobalValue.isSound = !GlobalValue.isSound;
        ShowSwitches();
        SoundManager.SoundVolume = GlobalValue.isSound ? 1 : 0;
    }

    public void TurnMusic()
    {
        GlobalValue.isMusic = !GlobalValue.isMusic;
        ShowSwitches();
        // Music comes back at its own level, 0.5 by default, while sounds come back at 1.
        SoundManager.MusicVolume = GlobalValue.isMusic ? SoundManager.Instance.musicsGameVolume : 0;
    }

    public void LoadHomeMenuScene()
    {
        SoundManager.Click();
        VictotyUI.SetActive(false);
        FailUI.SetActive(false);
        entry.Close();
    }

    public void RestarLevel()
    {
        SoundManager.Click();
        entry.Reset();
    }

    public void LoadNextLevel()
    {
        SoundManager.Click();
        GlobalValue.levelPlaying++;
    }

    public void SetAutoShooting()
    {
        SoundManager.Click();
        CrossbowShootPointBtn.Instance.StopWorking();
    }

    public void setVictoryUIActive(bool b) => VictotyUI.SetActive(b);
    public void setFailUIActive(bool b) => FailUI.SetActive(b);

    public void UpdateHealthbar(float current, float max) => uiControl.UpdateHealthbar(current, max);

    public void UpdateEnemyWavePercent(int currentSpawn, int max)
    {
        // The counts become floats in this call, so 3 of 10 fills 0.3 of the bar instead of an
        // integer division's 0.
        uiControl.UpdateEnemyWavePercent(currentSpawn, max);
        // With 10 enemies in level 1, the aiming hint starts when the fifth has come. If there is
        // no target, isGuideIng stays false, so the hint is done at once and time goes on.
        if (GlobalValue.levelPlaying == 1 && currentSpawn == Maths.RoundToInt(max * 0.5f)) StartTask(Hint(ShowWeaponTargetingGuild, () => !isGuideIng));
    }

    public void ISuccess()
    {
        // The client hears of it later, but who leaves now keeps the win.
        entry.Celebrate();
        StartTask(Won());
    }

    IEnumerator Won()
    {
        UI.SetActive(false);
        yield return Wait.Seconds(1.5f);
        entry.Finish();
    }

    public void IGameOver() => StartTask(Lost());

    IEnumerator Lost()
    {
        Log.Info("结束");
        UI.SetActive(false);
        SoundManager.PlaySfx(SoundManager.Instance.soundFail);
        yield return Wait.Seconds(2);
        SoundManager.PlaySfx(SoundManager.Instance.soundScreams);
        // Comes last, since Fail may switch off the object named MenuManager.
        entry.Fail();
    }
}
