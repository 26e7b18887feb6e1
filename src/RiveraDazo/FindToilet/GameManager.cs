/*
 * Holds the state that the pieces of the house read and change: gameStatus for the game as a
 * whole, levelStatus for what the walker is on. Start hooks up the buttons and the guide event,
 * Init takes in a loaded level and lays out the screen for it, and Exit unhooks everything. Button
 * clicks and finished guide steps move gameStatus along and stop or restart the player. Levels 1
 * and 2 begin in a guide status, other levels in Prepare.
 */
using TinyStaticData;
using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>The screen around the house: its buttons, the guided steps of the first two levels, and what state the game is in.</summary>
public class GameManager : MonoSingleton<GameManager>
{
    const float GuideSeconds = 0.8f;

    /// <summary>The text of level N has this number and N.</summary>
    const int FirstText = 27710000;

    public Camera mCamera;
    public GameObject mRoot;
    public Rectangle mLevelBox;
    public Label mLevelTxt, mDescTxt;
    [NotStored] public int levelId;
    [NotStored] public GameStatus gameStatus;
    [NotStored] public LevelStatus levelStatus;
    [NotStored] public Level csLevel;

    /// <summary>The last one goes on after a pause. (The name is fixed: templates use it.)</summary>
    public Button StartBtn, PauseBtn, RagainBtn;

    /// <summary>What guides show, each with a child "finger".</summary>
    public GameObject guild1, guild2, guild3;

    /// <summary>
    /// Loops without end, so it runs until ShowGuide stops it.
    /// </summary>
    [NotStored] public Tween guildTween;
    public Image mapImage;
    public Sprite tileMap, sandMap, woodMap;
    public Transform levelBox;
    [NotStored] public MusicController mc;

    public Camera UICamera => mCamera;
    public GameObject Root => mRoot;

    /// <summary>
    /// While this holds, Level answers a touch on a wrong room with a shake and StressGuide.
    /// </summary>
    public bool isTeaching => gameStatus is GameStatus.Guild1 or GameStatus.Guild2 or GameStatus.Guild3;

    Button[] buttons => [StartBtn, PauseBtn, RagainBtn];

    public override void Awake()
    {
        base.Awake();
        mc = GetComponent<MusicController>();
    }

    public override void Start()
    {
        EventMessager.Instance.Register(Guild, OnGuildEvent);
        StartBtn.onClick.AddListener(OnStartClick);
        PauseBtn.onClick.AddListener(OnPauseClick);
        RagainBtn.onClick.AddListener(OnRagainClick);
    }

    public void Init(int levelId, GameObject levelObject)
    {
        this.levelId = levelId;
        // Has to be set before InitUI, which reads the map and slot type from it.
        csLevel = levelObject.GetComponent<Level>();
        InitUI();
    }

    public void InitUI()
    {
        mLevelTxt.text = levelId.ToString();
        // Level 3, for example, gets text 27710003.
        mDescTxt.GetComponent<TinyLocalizationText>().id = FirstText + levelId;
        mapImage.sprite = csLevel.mapType switch { MapType.Tile => tileMap, MapType.Sand => sandMap, _ => woodMap };
        levelStatus = LevelStatus.Idle;
        switch (levelId)
        {
            case 1:
                // A reset in the middle of the drag step finds the buttons disabled, and this step
                // needs the tap.
                StartBtn.enabled = true;
                gameStatus = GameStatus.Guild1;
                Transform tapping = ShowGuide(guild1);
                tapping.localScale = Vector3.one;
                guildTween = tapping.TweenScale(0.7f, GuideSeconds).Loop(-1);
                break;
            case 2:
                gameStatus = GameStatus.Guild3;
                // The start button is shown but dead until the room has been dragged; OnGuildEvent
                // enables it again.
                EnableButtons(false);
                ShowDrag(guild3, new(-168, 120, 0), new(180, -120, 0));
                break;
            default:
                gameStatus = GameStatus.Prepare;
                ShowGuide(null);
                break;
        }
        (float box, float text, float button) = csLevel.slotType switch
        {
            SlotType.Small => (-120, -336, 270),
            SlotType.Middle => (-110, -211, 150),
            _ => (-80f, -125f, 100f),
        };
        // The slot type picks three heights that belong together: Small puts the house at -120,
        // the text at -336 and the buttons at 270. The buttons share one place, since no more than
        // one is shown at a time.
        mLevelBox.anchoredPosition = new Vector2(0, box);
        mDescTxt.rectangle.anchoredPosition = new Vector2(0, text);
        foreach (Button b in buttons) ((Rectangle)b.transform).anchoredPosition = new Vector2(0, button);
        ShowButton(StartBtn);
    }

    void ShowButton(Button shown)
    {
        // Null matches no button and hides them all.
        foreach (Button b in buttons) b.gameObject.SetActive(b == shown);
    }

    void EnableButtons(bool on)
    {
        foreach (Button b in buttons) b.enabled = on;
    }

    /// <returns>Its finger.</returns>
    Transform ShowGuide(GameObject shown)
    {
        // Null hides all three guides. The old tween is stopped before a caller starts the next,
        // or two loops would run at once.
        foreach (GameObject guide in new[] { guild1, guild2, guild3 }) guide.SetActive(guide == shown);
        guildTween?.Stop();
        guildTween = null;
        return shown == null ? null : shown.transform.Find("finger");
    }

    void ShowDrag(GameObject guide, Vector3 from, Vector3 to)
    {
        Transform finger = ShowGuide(guide);
        finger.localPosition = from;
        guildTween = finger.TweenLocalPosition(to, GuideSeconds).Loop(-1);
    }

    /// <summary>Something else was tried: this is not the move, and the hand that shows it jumps.</summary>
    public void StressGuide()
    {
        PlaySound("refused");
        Transform finger = (gameStatus switch { GameStatus.Guild1 => guild1, GameStatus.Guild2 => guild2, _ => guild3 }).transform.Find("finger");
        Tweens.Stop(finger.GetChild(0), jumpToEnd: true);
        // The punch goes to the finger's child because the guide's own loop is already scaling or
        // moving the finger. Stopping the last punch at its end first keeps quick repeats from
        // starting at a half-grown size.
        finger.GetChild(0).PunchScale(Vector3.one * 0.5f, 0.5f, 6);
    }

    /// <summary>The guided step is done; which one it was, the status tells.</summary>
    public void OnGuildEvent(int key, object argument)
    {
        if (gameStatus == GameStatus.Guild1)
        {
            gameStatus = GameStatus.Guild2;
            EnableButtons(false);
            ShowDrag(guild2, new(166, -100, 0), new(166, 130, 0));
        }
        else if (gameStatus is GameStatus.Guild2 or GameStatus.Guild3)
        {
            // In level 1 start was tapped before the drag, so he sets off at once. In level 2 the
            // drag comes first, and he waits in Prepare for the button.
            bool walks = gameStatus == GameStatus.Guild2;
            gameStatus = walks ? GameStatus.Start : GameStatus.Prepare;
            EnableButtons(true);
            ShowGuide(null);
            if (walks) csLevel.player.RestartPlay();
        }
    }

    public void OnStartClick()
    {
        // In level 1 the first tap only finishes the guide step: the status goes from Guild1 to
        // Guild2 and he stays put until the room is dragged.
        if (gameStatus == GameStatus.Guild1) EventMessager.SendEvent(Guild, null);
        else Walk();
        ShowButton(PauseBtn);
    }

    /// <summary>There is nothing to pause any more: going on would let him walk away from his end.</summary>
    public void EndWalk()
    {
        // End also closes the house to dragging, since Level neither picks nor moves a room in
        // this status.
        gameStatus = GameStatus.End;
        ShowButton(null);
    }

    public void OnPauseClick()
    {
        ShowButton(RagainBtn);
        // Rooms can still be dragged in Pause; Level remembers that he stood and doesn't restart
        // him after the drop.
        gameStatus = GameStatus.Pause;
        csLevel.player.StopPlay();
    }

    public void OnRagainClick()
    {
        ShowButton(PauseBtn);
        Walk();
    }

    void Walk()
    {
        gameStatus = GameStatus.Start;
        csLevel.player.RestartPlay();
    }

    public void Reset()
    {
        csLevel.Reset();
        if (levelId == 1)
        {
            // Level 1 starts over with its guide, so the whole screen is set up again.
            InitUI();
            return;
        }
        // Level 2 may have been in its guide, which does not come back.
        ShowGuide(null);
        // The guide of level 2 had disabled them.
        EnableButtons(true);
        ShowButton(StartBtn);
        gameStatus = GameStatus.Prepare;
    }

    public void Exit()
    {
        StartBtn.onClick.RemoveListener(OnStartClick);
        PauseBtn.onClick.RemoveListener(OnPauseClick);
        RagainBtn.onClick.RemoveListener(OnRagainClick);
        EventMessager.Instance.UnRegister(Guild, OnGuildEvent);
        // There is no level yet if loading was refused before Init.
        if (csLevel != null) csLevel.Exit();
    }

    /// <summary>
    /// Stairs and ladders ask this to choose between up and down.
    /// </summary>
    public bool isContainPlayer(GameObject room) => csLevel.isWallContainPlayer(room);

    public void PlaySound(string key) => mc.PlayUI(key);
}
