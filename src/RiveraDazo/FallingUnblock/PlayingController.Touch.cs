/*
 * Turns a touch into a move: OnTouchStart picks the block and its limits, OnDrag moves it along
 * its row, and OnTouchEnd rounds it to a column and either puts it back or starts a turn. Blocks
 * can be taken and moved only in GameState.PLAY. A touch that begins earlier is kept in early, and
 * SetStateGame replays it through TakeEarlyTouch once the board rests.
 */
namespace FallingUnblock;

/// <summary>A finger drags one block along its row.</summary>
public partial class PlayingController
{
    /// <summary>Where the left end of the dragged block may lie.</summary>
    public int blockMovePointMin, blockMovePointMax;

    /// <summary>The dragged block, and what marks the place that it came from.</summary>
    public GameObject selectedBlock, shadowBlock;
    public bool blockDrag;
    public Vector2 FirstSelectPoint, FirstBlockPoint;
    public Vector3 originPositionBlock, selectedPositionBlock;

    public bool BlockDrag => blockDrag;

    Vector2 WorldPoint(TouchGesture finger) => GameCamera.ScreenToWorldPoint(new Vector3(finger.position.x, finger.position.y, 10));

    /// <summary>Of a finger that went down while the board still moved: its first place, and where it is.</summary>
    (TouchGesture first, TouchGesture now)? early;

    /// <summary>The board rests: a finger that is down already drags its block.</summary>
    void TakeEarlyTouch()
    {
        if (early is not var (first, now)) return;
        early = null;
        OnTouchStart(first);
        OnDrag(now);
    }

    void OnTouchStart(TouchGesture finger)
    {
        early = currentGameState == GameState.PLAY ? null : (finger, finger);
        if (currentGameState != GameState.PLAY || finger.touched == null || finger.touched.transform.parent == null) return;
        // A line that still waits below the board has a y under 0 and cannot be taken.
        if (!finger.touched.transform.parent.GetComponent<BlockObj>().Exists(out BlockObj block) || block.transform.position.y < 0) return;
        FirstSelectPoint = WorldPoint(finger);
        blockDrag = true;
        selectedBlock = block.gameObject;
        originPositionBlock = selectedPositionBlock = new Vector3(block.GetIntPositionX, block.GetIntPositionY, depth);
        FirstBlockPoint = originPositionBlock;

        // The copy is made before Squash and marks the old place with its cube hidden;
        // DropSelection destroys it.
        shadowBlock = Copy(selectedBlock, selectedBlock.transform.parent);
        shadowBlock.GetComponent<BlockObj>().ActiveOutLineTutorial(false);
        shadowBlock.transform.Find("BlockImage_Cube").gameObject.SetActive(false);
        block.Squash();

        Transform guide = MoveGuide.transform.GetChild(0);
        guide.localScale = new Vector3(block.blockType, guide.localScale.y, guide.localScale.z);
        // The block's position belongs to its left cell, so for a width of 3 the guide's middle
        // must lie 1 further right.
        guide.localPosition = new Vector3((block.blockType - 1) * 0.5f, guide.localPosition.y, guide.localPosition.z);
        MoveGuide.SetActive(true);
        (blockMovePointMin, blockMovePointMax) = (block.PointCanMoveInLine(false), block.PointCanMoveInLine(true));
        OnDrag(finger);
    }

    void OnDrag(TouchGesture finger)
    {
        if (early is var (first, _)) early = (first, finger);
        if (currentGameState != GameState.PLAY || !blockDrag || selectedBlock == null) return;
        // The block follows the finger's travel, not its place: for a block at 3 and a finger that
        // goes from 3.4 to 5.1, x is 4.7, which OnTouchEnd rounds to 5 if the limits allow it.
        float x = FirstBlockPoint.x - (FirstSelectPoint.x - WorldPoint(finger).x);
        x = Math.Clamp(x, blockMovePointMin, blockMovePointMax);
        selectedBlock.transform.position = selectedPositionBlock = new Vector3(x, originPositionBlock.y, depth);
        Vector3 guide = MoveGuide.transform.position;
        MoveGuide.transform.position = new Vector3(x, guide.y, guide.z);
    }

    void OnTouchEnd(TouchGesture finger)
    {
        early = null;
        if (currentGameState != GameState.PLAY) return;
        blockDrag = false;
        MoveGuide.SetActive(false);
        if (selectedBlock == null) return;
        BlockObj moved = selectedBlock.GetComponent<BlockObj>();

        var place = new Vector3(MathF.Round(selectedPositionBlock.x), selectedPositionBlock.y, depth);
        BlockController blocks = BlockController.instance;
        // Another cat in the right column would leave the lesson without a way on.
        if (blocks.tutorial && !(moved.canMoveBlock && (int)place.x == (blocks.Tutorial_step_2 ? 3 : 5))) place = originPositionBlock;
        moved.transform.position = place;
        DropSelection();
        // The drag has left the cells as they were, so they are read anew from the blocks.
        UpdateAllGridInGame(0.01f);
        BoosterController.instance.SetBoosterType(BoosterController.BoosterType.NONE);
        if (place == originPositionBlock)
        {
            // Back at its start, the block costs the player nothing: no move is counted and no
            // line rises.
            SoundController.instance.BlockMiss();
            moved.Refuse();
            return;
        }
        FallingUnblockEnter.Instance.moves++;
        SoundController.instance.BlockPlace();
        SetBlockState(BlockState.FALL);
        ResetManualUpdate();
        // This makes the turn loop raise a new line before play returns. The loop, started just
        // above, waits for the frame's end first, so it sees this value.
        finishStateInBoard = false;
        SetStateGame(GameState.WATING);
    }

    void DropSelection()
    {
        if (shadowBlock != null) Destroy(shadowBlock);
        MoveGuide.SetActive(false);
        selectedBlock = shadowBlock = null;
        blockDrag = false;
        (blockMovePointMin, blockMovePointMax) = (0, gridWidth);
    }
}
