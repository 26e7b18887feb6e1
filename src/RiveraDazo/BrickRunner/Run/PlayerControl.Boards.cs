/*
 * Keeps the stack of boards that carries him. dimianItems and showCount must always change
 * together, since heights are reckoned from the count and boards are taken by the list. InitDimian
 * and AddDimian put boards on, ReduceDimian lays the top one into a gap, and OnLastReduceDimian
 * uses up the rest at the final stage. Where he goes after that is told to the sliding code
 * through endPoint.
 */
using System.Collections;

namespace BrickRunnerEnter;

/// <summary>The boards under his feet.</summary>
public partial class PlayerControl
{
    /// <summary>Of a board.</summary>
    public const float Thickness = 0.3f;

    /// <summary>How far ahead the camera looks when he carries nothing.</summary>
    const float Ahead = 4.15f;
    const int LongestCombo = 17;
    const float ComboTime = 0.5f;

    static readonly Vector3 onGround = new(0, 0.1f, 0);

    [NotStored] public int showCount, combo;

    /// <summary>From the lowest up.</summary>
    [NotStored] public List<DimianItem> dimianItems = new();
    /// <summary>
    /// The running wait of EndCombo, kept so that the next board can stop it.
    /// </summary>
    [NotStored] public RunningTask comboCore;

    /// <summary>After each change of their number: boards, he and the camera take their heights.</summary>
    void SeatStack()
    {
        for (int k = 0; k < dimianItems.Count; k++) dimianItems[k].transform.localPosition = new Vector3(0, Thickness * k, 0);
        dimianOnAvator.localPosition = new Vector3(0, Thickness * showCount, 0);
        // The camera rises by the height of the stack and its depth offset shrinks by as much: 10
        // boards give y 3 and z 1.15.
        followY.offset = new Vector3(followY.offset.x, Thickness * showCount, Ahead - Thickness * showCount);
    }

    /// <summary>The boards with which a run begins.</summary>
    public void InitDimian(int dimianCount)
    {
        // Without boards there is no jump, and the heights stay as they were.
        if (dimianCount == 0) return;
        PlayAnim(AnimName.jump01, false);
        for (int i = 0; i < dimianCount; i++)
        {
            // Raised before the board is made, hence showCount - 1 for its height: the first one
            // lies at 0.
            showCount++;
            StartTask(RunDlg.instance.AddScore());
            var board = DimianPool.instance.CreateItem(0, dimianObj, new Vector3(0, Thickness * (showCount - 1), 0)).GetComponent<DimianItem>();
            dimianItems.Add(board);
            // Marks it as carried; Lasts counts only boards without this mark as still to be
            // picked up.
            board.isGetInAvator = true;
            SeatStack();
        }
        StartTask(PlayAnim1(AnimName.jump03, 0.2f));
    }

    public void AddDimian(DimianItem dimianItem)
    {
        StartTask(RunDlg.instance.AddScore());
        PlayAnim(AnimName.jump01, false);
        dimianItems.Add(dimianItem);
        showCount++;
        dimianItem.transform.SetParent(dimianObj, true);
        SeatStack();
        combo = Math.Min(combo + 1, LongestCombo);
        // The fourth board in a row plays combo4; from the 17th on it stays combo17.
        SoundManager.instance.Play(SoundId.combo1 - 1 + combo);
        // Each board starts the half second anew, so a combo ends only 0.5 seconds after its last
        // board.
        if (comboCore is not null) StopTask(comboCore);
        comboCore = StartTask(EndCombo());
    }

    IEnumerator EndCombo()
    {
        yield return Wait.Seconds(ComboTime);
        // After the end of the run there is no praise, but the count is still cleared.
        if (!gameOver)
        {
            // Kept: 6 and 7 earn no word.
            if (combo == 5) Praise(SoundId.great, AdmireType.Greate);
            else if (combo >= 8) Praise(SoundId.yeah, AdmireType.Yeah);
        }
        combo = 0;
    }

    static void Praise(SoundId sound, AdmireType word)
    {
        SoundManager.instance.Play(sound);
        RunDlg.instance.PlayAdmire((int)word);
    }

    /// <summary>Lays the top board into a gap.</summary>
    /// <returns>Whether one lies there now.</returns>
    public bool ReduceDimian(CubeHoleNEW hole)
    {
        // A lane that he enters counts, with a board or without.
        if (gameReadyOver && hole.transform.parent.GetComponent<LineStraight>().Exists(out LineStraight lane)) worth = lane.worth;
        if (showCount >= 1)
        {
            DimianItem board = dimianItems[^1];
            // A board that already lies in a bridge is not laid twice; stack and gap stay
            // untouched.
            if (board.isInBridge) return false;
            dimianItems.RemoveAt(dimianItems.Count - 1);
            showCount--;
            board.isInBridge = true;
            board.transform.SetParent(hole.transform.parent, true);
            Vector3 gap = hole.transform.localPosition;
            board.transform.localPosition = new Vector3(gap.x, -Thickness, gap.z);
            SeatStack();
            if (gameReadyOver) dimianObj.localPosition = Vector3.zero;
            // The gap just filled becomes the place to which he turns back if the next one stays
            // open.
            FreshStartPoint(board.transform.position.x, board.transform.position.z);
            return true;
        }
        // On the bonus lanes an empty stack does not send him back: he halts at this gap, and
        // OnEndLittle ends the run as won.
        if (gameReadyOver)
        {
            endPoint = hole.transform.position;
            Rise();
            StartTask(EndExit.instance.OnEndLittle());
            return false;
        }
        // Otherwise Slide would act on the corner, arrow, teleport or danger ahead as soon as he
        // is back at startPoint.
        ForgetBlocks();
        endPoint = startPoint;
        isStranded = true;
        // Counted while moveDirection still points across the gaps; the next CheckRay sets it to
        // 0.
        missing = OpenGaps(hole.transform.position);
        SoundManager.instance.Play(SoundId.Player_atked);
        dimianOnAvator.PunchRotation(new Vector3(-28, 0, 0), 0.6f, 4);
        return false;
    }

    /// <summary>He has reached the final stage.</summary>
    public void OnLastReduceDimian()
    {
        int height = ScenesInfo.instance.stageHeight;
        if (showCount < height)
        {
            // The stage is too high for him: he bounces off it.
            moveObj.TweenPosition(moveObj.position + Vector3.back, 0.3f).Ease(Ease.QuadOut);
            Rise();
            // This still wins the run, only without the worth of the stage.
            StartTask(EndExit.instance.OnEndLittle());
            return;
        }
        // Raised but never lowered; from StageWorth on, Count gives three stars.
        worth = Math.Max(worth, GroundInfo.StageWorth);
        Vector3 me = moveObj.position;
        while (showCount > 0)
        {
            // The lowered count is also the index of the top board: of 12 boards, 11 comes first,
            // at height 3.3. With a stage of 10, boards 11 and 10 then fly off to opposite sides,
            // and 9 to 0 stay as the pile.
            DimianItem board = dimianItems[--showCount];
            dimianItems.RemoveAt(showCount);
            board.transform.SetParent(transform, true);
            board.transform.position = new Vector3(me.x, Thickness * showCount, me.z);
            // What is higher than the stage would hide him.
            if (showCount >= height) board.transform.TweenPosition(new Vector3(me.x + (showCount % 2 == 0 ? -4 : 4), -4, me.z), 0.7f).Ease(Ease.QuadIn).Delay(0.02f * showCount);
        }
        // Takes the height of the stage, since showCount is 0 by now and the boards above the
        // stage are leaving.
        dimianOnAvator.localPosition = new Vector3(0, Thickness * height, 0);
        moveBoolIng = true;
        // One unit further on; Slide carries him there because moveBoolIng is set.
        endPoint = new Vector3(me.x, 0, me.z + 1);
        ShowFace(0.3f);
        StartTask(EndExit.instance.OnEnd());
        RunDlg.instance.CancelStop();
        Log.Info("OnLastReduceDimian");
    }
}
