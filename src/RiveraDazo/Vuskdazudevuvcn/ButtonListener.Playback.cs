using System.Collections;

namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    const float StepSeconds = 0.25f;

    /// <summary>How many steps are played back: those at the end of the list. Solving and restoring go on from there.</summary>
    int undone;

    /// <summary>Plays the steps backwards, so that each block goes back to its exit and leaves.</summary>
    public void startJie() => Play(JieCube());

    /// <summary>Plays them forwards again.</summary>
    public void CubeHuanYuan() => Play(HuiCube());

    void Play(IEnumerator steps)
    {
        // Blocks that are still coming in do so first; another playback ends with its present step.
        if (isBusy) next = steps;
        else Work(steps);
    }

    IEnumerator JieCube()
    {
        if (undone == level.XingDongCube.Count) yield break;
        while (undone < level.XingDongCube.Count)
        {
            if (next is not null) yield break;
            int i = level.XingDongCube.Count - 1 - undone;
            // Somebody may have taken the block out of the file.
            bool isThere = BlockOf(i).Exists(out CubeClass block);
            if (isThere && float.IsNaN(level.XingDongPos[i].x))
            {
                Log.Error("Block " + level.XingDongCube[i] + " was pushed before the level was saved, and the file does not tell from where: the steps cannot be played on");
                yield break;
            }
            undone++;
            if (!isThere) continue;
            yield return Slide(block, level.XingDongPos[i], () =>
            {
                if (++block.MoveNum < block.lastMoveIndex) return;
                block.gameObject.SetActive(false);
                left?.Invoke(block);
            });
        }
        solved?.Invoke();
    }

    IEnumerator HuiCube()
    {
        while (undone > 0 && next is null)
        {
            int i = level.XingDongCube.Count - undone;
            undone--;
            if (!BlockOf(i).Exists(out CubeClass block)) continue;
            block.gameObject.SetActive(true);
            yield return Slide(block, level.XingDongPos[i], () =>
            {
                if (--block.MoveNum < 1) block.transform.TweenPosition(block.shujuPos, StepSeconds).Ease(Ease.Linear);
            });
        }
    }

    CubeClass BlockOf(int step) => cubeObjList.Find(block => block.index == level.XingDongCube[step]);

    static Tween Slide(CubeClass block, Vector3 to, Action end) => block.transform.TweenPosition(to, StepSeconds).Ease(Ease.Linear).OnEnd(end);

    /// <summary>Ends a playback and puts every block where it belongs: a level that is half solved cannot be edited.</summary>
    internal void ShowAllBlocks()
    {
        if (undone == 0) return;
        StopWork();
        undone = 0;
        foreach (CubeClass block in cubeObjList)
        {
            Tweens.Stop(block.transform);
            block.gameObject.SetActive(true);
            block.transform.position = block.shujuPos;
            block.MoveNum = 0;
        }
    }
}
