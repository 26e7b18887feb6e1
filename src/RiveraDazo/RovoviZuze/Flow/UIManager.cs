/*
 * Plays the sound of a won or lost race, shows the matching panel, and takes the level down on
 * exit. Awake sets the shared Instance and Start adds the sound source, so Win and Lost need Start
 * to have run. GameExit drops that Instance before it clears the bars and the heroes.
 */
using RiveraDazo.RovoviZuze.Game.Script.Tag;

namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Endings and the way out.</summary>
public class UIManager : Component
{
    const float Gone = 0.2f;

    public static UIManager Instance;

    public GameObject GameOverPanel, GameWinPanel;

    /// <summary>Carries the <see cref="GameJoystickView"/>.</summary>
    public GameObject JoyStick;
    public SoundClip win, lost;

    SoundSource audioSource;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        audioSource = gameObject.AddComponent<SoundSource>();
        audioSource.playOnStart = false;
    }

    public void Win() => Play(win);
    public void Lost() => Play(lost);

    void Play(SoundClip clip)
    {
        audioSource.clip = clip;
        audioSource.Play();
    }

    /// <summary>
    /// Must be run as a task: until then not even the stick is reset. Only the panel waits for the
    /// end of the frame.
    /// </summary>
    public System.Collections.IEnumerator OpenGameOverPanelWaitFrame(bool isWin)
    {
        JoyStick.GetComponent<GameJoystickView>().OnReset();
        yield return Wait.FrameEnd;
        (isWin ? GameWinPanel : GameOverPanel).SetActive(true);
    }

    /// <summary>For templates. Nothing happens yet.</summary>
    public void OpenStartGame() { }

    public void GameExit()
    {
        BehaviourTree.StopAll();
        Instance = null;
        MapBarManger.Instance.Clear();
        if (FindObject<GameRootTag>().Exists(out GameRootTag root)) Destroy(root.gameObject, Gone);
        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>())
        {
            // Puts the hero back and starts a wait of 0.1 seconds, which is over before Gone
            // removes him.
            hero.OnGameExit();
            Destroy(hero.gameObject, Gone);
        }
    }
}
