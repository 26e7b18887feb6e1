using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>What lets the game stand: a pause, and the hints of the first level.</summary>
public partial class MenuManager
{
    public GameObject hireMeTutorial, upgradeMeTutorial;

    /// <summary>Lies over the field while a hint holds the time.</summary>
    public GameObject dusk;

    /// <summary>Shows where to aim.</summary>
    public GameObject monsterGuide, guildMask, guildHand, guildText;

    [NotStored] public bool isGuideIng;

    /// <summary>Pixels of the screen.</summary>
    [NotStored] public Vector2 guildPos;

    /// <summary>At which time goes on after a pause; 0 where a hint waits.</summary>
    [NotStored] public float currentTimeScale;

    /// <summary>By the player or the client: touches on the field count for nothing.</summary>
    public bool isPaused { get; private set; }

    bool isHinting;

    public void Pause()
    {
        SoundManager.PlaySfx(SoundManager.Instance.soundPause);
        entry.Pause();
    }

    public void Resume() => entry.Resume();

    /// <summary>Turns the pause on or off. A hint that holds the time is no pause, and holds it after one, too.</summary>
    public void showPause()
    {
        isPaused = !isPaused;
        if (isPaused) currentTimeScale = Clock.timeScale;
        Clock.timeScale = isPaused ? 0 : currentTimeScale;
        // At the end the bars stay away.
        UI.SetActive(!isPaused && GameManager.isPlaying);
        PauseUI.SetActive(isPaused);
        SoundManager.Instance.PauseMusic(isPaused || GameManager.Instance.State is GameManager.GameState.Success or GameManager.GameState.GameOver);
    }

    public void hidePause() { }

    /// <summary>Lets the game stand until the player has done what a hint shows. One hint at a time, and none once the level is decided: touches do nothing by then.</summary>
    public IEnumerator Hint(Action<bool> show, Func<bool> isDone)
    {
        while (isHinting) yield return null;
        if (!GameManager.isPlaying) yield break;
        isHinting = true;
        show(true);
        dusk.SetActive(true);
        SetTime(0);
        while (!isDone() && GameManager.isPlaying) yield return null;
        show(false);
        dusk.SetActive(false);
        SetTime(1);
        isHinting = false;
    }

    void SetTime(float scale)
    {
        if (isPaused) currentTimeScale = scale;
        else Clock.timeScale = scale;
    }

    public void ShowHireMeTutorial(bool b) => hireMeTutorial.SetActive(b);

    public void ShowUpgradeMeTutorial(bool b)
    {
        upgradeMeTutorial.SetActive(b);
        SoundManager.Click();
    }

    /// <summary>Without a target there is nothing to point at.</summary>
    public void ShowWeaponTargetingGuild(bool show)
    {
        GameObject target = CrossbowController.Instance.target;
        // One that has just fallen is no target either.
        if (show ? target == null || target.GetComponentInParent<Enemy>().enemyState == ENEMYSTATE.DEATH : !monsterGuide.activeSelf) return;
        isGuideIng = show;
        monsterGuide.SetActive(show);
        SoundManager.Click();
        if (!show) return;
        Vector3 at = target.transform.position;
        guildPos = Camera.main.WorldToScreenPoint(new Vector3(at.x, at.y, 0));
        guildMask.transform.position = guildHand.transform.position = guildPos;
        guildText.transform.position = guildPos - new Vector2(0, 100);
    }
}
