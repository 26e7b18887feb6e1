/*
 * Rolls a row of blocks past the player without end, and can sink and raise the whole row.
 * StarMoveOnStartGameClick lays the blocks out afresh and sets isMove, without which Update does
 * nothing. Update pushes parentTrans back and moves one block to the front for each maxLength
 * travelled. SceneryChangeAni starts a task of its own that moves the same parentTrans, whether or
 * not isMove is set.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A treadmill of scenery: blocks roll towards the player, and the one behind comes to the front.</summary>
public class ScenerySys : Component
{
    public static ScenerySys Instance;

    public bool isMove;

    /// <summary>Rolls, and sinks.</summary>
    public Transform parentTrans;
    public GameObject sceneryGo;

    /// <summary>Of a block.</summary>
    public float maxLength = 1300;
    public List<GameObject> sceneryList;
    public bool isChangeScenery;

    /// <summary>Since the last block came to the front.</summary>
    public float curMoveLength;

    /// <summary>Units a second. (The name is fixed.)</summary>
    public float secenryMoveSpeed = 100;

    /// <summary>The next block to come to the front.</summary>
    public int moveId;
    /// <summary>
    /// Must equal the count of sceneryList, or the leaps in Update leave gaps or overlaps.
    /// </summary>
    public float sceneryNumber = 3;

    /// <summary>Sinks too; its places above and below. (The names are fixed.)</summary>
    public Transform scenery_d_trans;
    public Vector3 scenery_d_pos1, scenery_d_pos2;
    /// <summary>
    /// The last two carry the arguments of SceneryChangeAni into its task; curTime counts within
    /// one leg, down or up.
    /// </summary>
    float curTime, ralative_Y, totalTime;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        if (scenery_d_trans != null) scenery_d_pos1 = scenery_d_trans.position;
        CreateScenery();
    }

    public void StarMoveOnStartGameClick()
    {
        isMove = true;
        RevertScenery();
    }

    public void StopMoveOnResultContinueClick() => isMove = false;

    public void RevertScenery()
    {
        // Parent, travelled length and moveId go back together; otherwise the wrong block would
        // leap, or at the wrong time.
        parentTrans.localPosition = Vector3.zero;
        isChangeScenery = false;
        curMoveLength = 0;
        CreateScenery();
    }

    public void CreateScenery()
    {
        sceneryList ??= new();
        for (int i = 0; i < sceneryList.Count; i++) sceneryList[i].transform.localPosition = new Vector3(0, 0, i * maxLength);
        moveId = 0;
    }

    public override void Update()
    {
        if (!isMove) return;
        if (curMoveLength >= maxLength)
        {
            // Subtracting keeps the overshoot of the frame, so the error does not add up.
            curMoveLength -= maxLength;
            if (moveId >= sceneryNumber) moveId = 0;
            // With three blocks of 1300 at 0, 1300 and 2600, the first goes to 3900, right behind
            // the last.
            sceneryList[moveId++].transform.localPosition += new Vector3(0, 0, maxLength * sceneryNumber);
        }
        float way = secenryMoveSpeed * Clock.deltaTime;
        curMoveLength += way;
        parentTrans.position -= parentTrans.forward * way;
    }

    /// <summary>It sinks out of sight and rises again.</summary>
    public void SceneryChangeAni(float roadPos_Y, float totalTime)
    {
        (ralative_Y, this.totalTime) = (roadPos_Y, totalTime);
        scenery_d_pos2 = scenery_d_pos1 - new Vector3(0, roadPos_Y, 0);
        StartTask(SinkAndRise());
    }

    IEnumerator SinkAndRise()
    {
        yield return null;
        var below = new Vector3(0, -ralative_Y, 0);
        // Ends within one unit of the goal, and the line after the loop sets the exact place: for
        // 50 it runs until y is -49 or less, then sets -50.
        for (curTime = 0; parentTrans.localPosition.y > 1 - ralative_Y;)
        {
            Approach(below, scenery_d_pos2);
            yield return null;
        }
        parentTrans.localPosition = below;
        yield return Wait.Seconds(0.15f);
        for (curTime = 0; parentTrans.localPosition.y < -1;)
        {
            Approach(Vector3.zero, scenery_d_pos1);
            yield return null;
        }
        parentTrans.localPosition = Vector3.zero;
        if (scenery_d_trans != null) scenery_d_trans.position = scenery_d_pos1;
    }

    void Approach(Vector3 to, Vector3 other)
    {
        curTime += Clock.deltaTime;
        float share = curTime / totalTime;
        // Starts from the present place, not from where the leg began, so it runs ahead of an even
        // pace: with totalTime 1, steps of 0.1 s and a depth of 50, y goes 0, -5, -14, -24.8.
        parentTrans.localPosition = Vector3.Lerp(parentTrans.localPosition, to, share);
        if (scenery_d_trans != null) scenery_d_trans.position = Vector3.Lerp(scenery_d_trans.position, other, share);
    }
}
