/*
 * Leads the piece around a ring of squares. Enabling the board starts Build, which lets the
 * squares appear one by one and then calls SetPlayBool on the dialog, so that throws may begin.
 * PlayDice draws the number and spins the die; the end of its clip runs ShowNumber, and the end of
 * that sequence starts Walk. The last hop reaches SetPlayBool again through DiceItem. goNum holds
 * the piece's square meanwhile and goes back to the saved data when the board is disabled.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>The dice board: a ring of squares. (The name is fixed.)</summary>
public class DiceDemo : Component
{
    /// <summary>For tests: always enough dice.</summary>
    public bool isTest;
    public List<DiceItem> list_ChessItem = new();

    /// <summary>Numbers from one to six.</summary>
    public List<GameObject> list_Num = new();

    /// <summary>Seconds in which the squares appear, all and one of them.</summary>
    public float totalDisTime = 0.8f, oneDisTime;
    public DiceGoCtr DiceGo;
    public DiceItem People, Flag;
    public GameObject go_Caidai;
    public Sequence sq;

    /// <summary>The square of the piece, what was thrown, and the square at the opening.</summary>
    public int goNum = 16, tempGoNum, startIndex;
    public DiceDlg diceDlg;

    static AppData data => AppData.Instance;

    /// <summary>All rewards follow the rounds.</summary>
    public void RefreshRewards()
    {
        foreach (DiceItem square in list_ChessItem) square.diceReward.RefreshRewardNum();
    }

    public override void OnEnable()
    {
        if (isTest) data.DiceNum = 99;
        diceDlg = UIManager.Instance.GetDlg<DiceDlg>((int)DlgId.DiceDlg, false);
        // With 20 squares this gives 0.8 / 20 = 0.04 seconds between two of them.
        oneDisTime = totalDisTime / list_ChessItem.Count;
        goNum = startIndex = data.DiceStartIndex;
        foreach (GameObject number in list_Num) number.SetActive(false);
        StartTask(Build());
    }

    public override void OnDisable()
    {
        // Walk raises goNum as each hop begins, so closing in the middle of a walk saves the
        // square reached by then.
        data.DiceStartIndex = goNum;
        foreach (DiceItem thing in list_ChessItem.Append(People)) Tweens.Stop(thing.transform);
        Tweens.Stop(transform);
        // A punch from Build that was stopped halfway would leave the board at a wrong size.
        transform.localScale = Vector3.one;
    }

    IEnumerator Build()
    {
        // All squares know their rewards once they have woken.
        yield return null;
        RefreshRewards();
        People.transform.SetParent(transform.parent);
        People.transform.localScale = Vector3.zero;
        // A square whose tween was stopped may still be sunk.
        foreach (DiceItem square in list_ChessItem) square.transform.position = square.oriPos;
        yield return transform.PunchScale(Vector3.one * 0.6f, 0.2f);
        Vector3 start = list_ChessItem[startIndex].transform.position;
        People.transform.position = new Vector3(start.x, People.oriPos.y, start.z);
        foreach (DiceItem square in list_ChessItem)
        {
            square.DiceItemDis();
            yield return Wait.Seconds(oneDisTime);
        }
        Flag.DiceItemDis();
        People.DiceItemDis();
        People.DiceItemJump(start, false);
        yield return Wait.Seconds(0.1f);
        diceDlg.SetPlayBool();
    }

    public void PlayDice()
    {
        SDKControl.Instance.DoStatistics("36", "掷骰子次数总和");
        data.takeDice++;
        // It picks list_Num[tempGoNum - 1] and the die's face, so it must stay between 1 and their
        // count.
        tempGoNum = Chance.Range(1, 7);
        DiceGo.DiceRotateAni(tempGoNum, ShowNumber);
    }

    void ShowNumber()
    {
        for (int i = 0; i < list_Num.Count; i++) list_Num[i].SetActive(i == tempGoNum - 1);
        Transform number = list_Num[tempGoNum - 1].transform;
        number.localScale = Vector3.zero;
        number.localRotation = Rotation.identity;
        // The number turns and grows for 0.5 seconds, stays until second 1 and is gone at 1.1;
        // then the walk begins.
        sq = Tweens.Sequence()
            .Append(number.TweenLocalRotation(new Vector3(0, 495, 0), 0.5f, Turning.AllTurns).Ease(Ease.QuintInOut))
            .Join(number.TweenScale(1, 0.5f))
            .CallAt(0.3f, () => diceDlg.numLightWava.SetActive(true))
            .CallAt(0.84f, () => diceDlg.numLightWava.SetActive(false))
            .Insert(1, number.TweenScale(0, 0.1f));
        sq.TiedTo(transform).OnEnd(() =>
        {
            StartTask(Walk());
            DiceGo.diceItem.DiceItemHide();
        });
    }

    IEnumerator Walk()
    {
        // The last landing made the piece a child of its square, and DiceItemJump writes
        // localPosition, so it must come off before it hops.
        People.transform.SetParent(transform.parent);
        for (int i = 1; i <= tempGoNum; i++)
        {
            list_ChessItem[goNum].DiceItemUp();
            // Past the last square it begins again at 0: with 20 squares, a 3 thrown on 18 leads
            // over 19 and 0 to 1.
            goNum = (goNum + 1) % list_ChessItem.Count;
            People.DiceItemJump(list_ChessItem[goNum].transform.position, i == tempGoNum);
            yield return Wait.Seconds(0.19f);
        }
    }

    public void PlayCaidai()
    {
        go_Caidai.SetActive(true);
        go_Caidai.GetComponent<ParticleSystem>().Play();
    }

    /// <summary>A lap gives the squares their colours back, one after the other.</summary>
    public IEnumerator RefreshBoardItemOriColor()
    {
        foreach (DiceItem square in list_ChessItem)
        {
            UIManager.Instance.TweenOriToGray(square.mat_Self, 0.5f, 1);
            yield return Wait.Seconds(0.03f);
        }
    }
}
