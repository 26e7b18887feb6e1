/*
 * Shows the lesson one step at a time, with a hand that glides again and again from a block to its
 * place. The lists blockObjs and positionTo and the highlight array of the current board share one
 * index, countTutorial, and must be filled before ActiveHandMove's timer rings. ActiveHandMove
 * starts a step, Update moves the hand, and Reset ends the step but keeps the count, so the next
 * call shows the next one.
 */
namespace FallingUnblock;

/// <summary>The hand that shows which block to drag, and where to.</summary>
public class TutorialManager : Component
{
    public static TutorialManager instance { get; private set; }

    public GameObject handObject;
    public Vector3 from, to;

    /// <summary>The hand moves.</summary>
    public bool isUpdate;

    /// <summary>Where the frame goes, by step.</summary>
    public GameObject[] highLightTutorial8x10 = [], highLightTutorial10x12 = [];
    public float smoothSpeed = 1;
    public Vector3 velocity;
    public GridEffect gridEffect;

    /// <summary>Steps shown so far.</summary>
    public int countTutorial;
    public int CountTutorial { set => countTutorial = value; }

    public BlockObj blockObj;
    public List<BlockObj> blockObjs = new();
    public List<Vector3> positionTo = new();

    /// <summary>Off while the board must not be disturbed.</summary>
    public List<Button> buttonsDisable = new();

    public override void Awake() => instance = this;

    public void VisibleButton(bool on) => buttonsDisable.ForEach(button => button.interactable = on);

    /// <summary>
    /// The step is read when the timer rings, not when this is called. Registered under the game's
    /// key, it is dropped when the timers of that key are cancelled.
    /// </summary>
    public void ActiveHandMove(float wait) => Timer.Register(wait, () =>
    {
        blockObj = blockObjs[countTutorial];
        // Half a unit to the right for each blockType: a block at x 2 with blockType 3 puts the
        // hand at 3.5.
        from = new Vector3(blockObj.transform.position.x + blockObj.blockType * 0.5f, blockObj.transform.position.y, 0);
        to = positionTo[countTutorial];
        blockObj.ActiveOutLineTutorial(true);
        handObject.transform.position = from;
        handObject.SetActive(true);
        velocity = Vector3.zero;
        isUpdate = true;
        GameObject[] places = GameController.isBoard8x8 ? highLightTutorial8x10 : highLightTutorial10x12;
        gridEffect.ShowGridTutorial(blockObj, places[countTutorial].transform.position);
        // Raised last, since the lines above still index with the old count.
        countTutorial++;
    }, GameController.TimerKey);

    public override void Update()
    {
        if (!isUpdate) return;
        // It does not lie over what the player's own finger does.
        handObject.SetActive(PlayingController.instance.currentGameState == GameState.PLAY && !PlayingController.instance.BlockDrag);
        Transform hand = handObject.transform;
        hand.position = Follow.Value(hand.position, to, ref velocity, smoothSpeed);
        // A smoothed move slows down near its goal, so half a unit away counts as arrived and the
        // hand starts over.
        if (Vector3.Distance(hand.position, to) > 0.5f) return;
        hand.position = from;
        // Otherwise the next pass would begin with the speed left from this one.
        velocity = Vector3.zero;
    }

    public void Reset()
    {
        handObject.SetActive(false);
        isUpdate = false;
        // There is no block before the first step or after Forget.
        if (blockObj != null) gridEffect.HideGrid(blockObj);
    }

    /// <summary>The lesson begins anew.</summary>
    public void Forget()
    {
        // Comes first, because hiding the grid needs the block that is forgotten below.
        Reset();
        countTutorial = 0;
        blockObj = null;
        blockObjs.Clear();
        positionTo.Clear();
    }
}
