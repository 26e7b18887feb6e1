/*
 * Prepares a level and then runs the countdown of its hint button. Init chooses the button's first
 * stage, builds the board and, a moment later, lets BeginOpening show the tutorial and allow
 * drawing. Update adds the played seconds to GameData, so the countdown belongs to the level's
 * progress and not to this object. The button itself is changed only through UIManager.
 */
using vusk;

namespace DedoDaDazu;

/// <summary>Sets the level up: board, map, hint button, and what the first levels show.</summary>
public class LevelEnter : Component
{
    const int TimesLevel = 6, DivisionLevel = 7;

    /// <summary>Of the countdown, after which the hint button is never locked.</summary>
    const float LongestCountdown = 45;

    static readonly int rectPosX = PropertyName.Id("_RectPosX"), rectPosY = PropertyName.Id("_RectPosY");

    /// <summary>The hand beside the box that it shows, on the canvas.</summary>
    static readonly Vector2 handOffset = new(20, -20);

    [NotStored] public MapController mapController;
    [NotStored] public Transform drawArea;

    /// <summary>The dark layer.</summary>
    public Transform blackBG;

    static UIManager ui => UIManager.Instance;

    public void Init(int levelId, MapController mapController, Transform drawArea)
    {
        GetComponent<SoundSource>().volume = DedoDaDazuEnter.bgmVolume;
        ui.restartBtn.gameObject.SetActive(false);
        // The first level has no hint button. In others, enough near tries open it at once; only
        // otherwise does the countdown begin.
        if (levelId == 1) ui.hintBtn.gameObject.SetActive(false);
        else if (!ui.UnlockAfterTries()) ui.HintBtnEntercountdownBG();

        // Must be set before StartGame is called through it below, and BeginOpening reads the
        // boxes from it again.
        GameManager.Instance.generateDrawBoxManager = drawArea.GetComponentInChildren<GenerateDrawBoxManager>();
        ui.UpdateLevelTitle(levelId);
        (this.mapController, this.drawArea) = (mapController, drawArea);
        GameManager.Instance.generateDrawBoxManager.StartGame();
        this.Delay(0.1f, () => BeginOpening(levelId));
    }

    void BeginOpening(int levelId)
    {
        if (levelId == 1)
        {
            ui.tutorialText.text = CSVManager.Instance.GetLang(DedoDaDazuEnter.AllTheWeaponsInOneStroke);
            List<DrawBox> boxes = GameManager.Instance.generateDrawBoxManager.allDrawBoxs;
            // Holes are not in the list, so 0 and 3 are the first and fourth filled boxes in
            // reading order. The first level's board needs at least four.
            ui.Tutorial(OnCanvas(boxes[0].transform.position), OnCanvas(boxes[3].transform.position));
        }
        else if (levelId is TimesLevel or DivisionLevel) ShowOperator(levelId);
        // Comes last, so that the tutorial is in place before a stroke can begin.
        DrawManager.Instance.isCanDraw = true;
    }

    static Vector2 OnCanvas(Vector3 place)
    {
        GameManager cameras = GameManager.Instance;
        return GandryToolKit.Instance.WorldToGUIPosition(place, cameras.mainCamera, cameras.uiCamera, (Rectangle)ui.tutorialHand.transform.parent);
    }

    /// <summary>The board turns dark around the first × or ÷.</summary>
    void ShowOperator(int levelId)
    {
        var dark = blackBG.GetComponent<BlackBG>();
        dark.onMouseDownAction += HideOperator;
        blackBG.gameObject.SetActive(true);
        ui.tutorialGameObject.SetActive(true);

        // If several boxes multiply or divide, the last in reading order gets the hand. With none,
        // the hand goes to the world's origin.
        DrawBox shown = GameManager.Instance.generateDrawBoxManager.allDrawBoxs.FindLast(box => box.prop.drawOperator is DrawOperator.Multiplication or DrawOperator.Division);
        Rectangle hand = ui.tutorialHand.rectangle;
        hand.anchoredPosition = OnCanvas(shown == null ? Vector3.zero : shown.transform.position) + handOffset;
        hand.localScale = Vector3.one * 0.4f;
        hand.TweenScale(0.5f, 0.5f).Ease(Ease.Linear).Loop(-1, true);

        Material window = blackBG.GetComponent<Renderer>().material;
        window.SetFloat(rectPosX, levelId == TimesLevel ? 0.429f : 0.38f);
        window.SetFloat(rectPosY, levelId == TimesLevel ? 0.594f : 0.511f);
        ui.tutorialText.text = CSVManager.Instance.GetLang(levelId == TimesLevel ? DedoDaDazuEnter.TutorialMultiplication : DedoDaDazuEnter.TutorialDivision);
        // For the first half second a press does not close the layer, so a tap still under way
        // cannot skip the explanation.
        this.Delay(0.5f, () => dark.getMouseDown = true);
        this.NewDelay(4, HideOperator);
    }

    /// <summary>
    /// Both a press and the four-second timer can lead here. It only switches things off, so a
    /// second call changes nothing.
    /// </summary>
    void HideOperator()
    {
        blackBG.gameObject.SetActive(false);
        ui.tutorialGameObject.SetActive(false);
    }

    public override void Update()
    {
        DedoDaDazuEnter entry = DedoDaDazuEnter.Instance;
        // Fetched anew each frame, because GameManager replaces the whole GameData when stored
        // progress arrives.
        float[] counted = GameManager.Instance.gameData.countdownTime;
        // A reference into the array: adding to it changes the stored progress directly.
        ref float run = ref counted[entry.levelId - 1];
        // Outside play, or past the longest countdown, the button leaves its countdown without a
        // fade and no time is added.
        if (entry.State() != GAME_STATE.PLAYING || run > LongestCountdown)
        {
            ui.HintBtnEnterReadying(false);
            return;
        }
        run += Clock.deltaTime;
        int whole = CSVManager.Instance.gameConfig.unlockHintTime;
        // With 30 s asked for and 12.4 s run, 17.6 s are left and the text says 18s. The clamp
        // keeps it at 0 while the run goes on.
        float left = Math.Clamp(whole - run, 0, whole);
        ui.hintText.text = MathF.Round(left) + "s";
        // Repeats each frame once the time is up; UIManager ignores the call unless the button is
        // still counting down.
        if (left <= 0) ui.HintBtnEnterReadying(true);
    }
}
