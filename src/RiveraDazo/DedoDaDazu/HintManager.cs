/*
 * Turns the level's hint table into a row of boxes and shows it, either as growing lines or as a
 * demonstration run. GetPath must come first, since StartHint and PlayerMove both read the path it
 * fills. ClearHint removes the lines and stops a drawing that is still under way.
 */
using System.Collections;

namespace DedoDaDazu;

/// <summary>Draws the solution over the board.</summary>
public class HintManager : Component
{
    public GenerateDrawBoxManager generateDrawBoxManager;

    /// <summary>The solution, up to its first empty entry.</summary>
    [NotStored] public DrawBox[] path = new DrawBox[100];
    [NotStored] public List<LineRenderer> lineRenderers = new();
    [NotStored] public bool hinting;

    /// <summary>That of the open level.</summary>
    public static HintManager current => GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().drawArea.GetComponentInChildren<HintManager>();

    public void GetPath()
    {
        path = new DrawBox[path.Length];
        List<List<int>> steps = CSVManager.Instance.levelHint;
        // A cell holds the step at which its box is crossed, counted from 0; negative cells lie
        // off the way. Boxes are found by the row and column that the board wrote into their
        // names. A step without a box leaves null, and Way ends there.
        for (int i = 0; i < steps.Count; i++)
            for (int j = 0; j < steps[i].Count; j++)
                if (steps[i][j] >= 0) path[steps[i][j]] = generateDrawBoxManager.allDrawBoxs.Find(box => box.name.Contains(i + "_" + j));
    }

    public void StartHint()
    {
        if (DrawManager.Instance.mouseDoweing) return;
        hinting = true;
        StartTask(Draw());
    }

    List<DrawBox> Way() => [.. path.TakeWhile(box => box != null)];

    IEnumerator Draw()
    {
        List<DrawBox> way = Way();
        // Long ways are drawn faster: 10 boxes wait 0.07 s each, 40 wait 0.05 s, and from 100 on
        // it stays at 0.02 s.
        float wait = way.Count == 0 ? 0.07f : Math.Clamp(2f / way.Count, 0.02f, 0.07f);
        for (int i = 0; i < way.Count - 1; i++)
        {
            yield return Wait.Seconds(wait);
            if (!hinting) yield break;
            way[i].EnterDrawState();
            LineRenderer line = way[i].MakeLine();
            Vector3 end = line.transform.InverseTransformPoint(way[i + 1].transform.position);
            float share = 0;
            // The end point is local to the line, so scaling it by the share lets the line grow
            // from its own origin to the next box.
            Tweens.To(() => share, v => line.points[1] = end * (share = v), 1, 0.1f).TiedTo(line);
            lineRenderers.Add(line);
        }
    }

    public void ClearHint()
    {
        foreach (LineRenderer line in lineRenderers)
            if (line != null) Destroy(line.gameObject);
        lineRenderers.Clear();
        hinting = false;
        StopTasks();
    }

    /// <summary>Runs the solution for show.</summary>
    public IEnumerator PlayerMove(Character player)
    {
        var march = new March(player, Way(), isDemonstration: true);
        for (IEnumerator steps = march.Run(); steps.MoveNext();) yield return steps.Current;
        // An end of the game or a lost unit stops the march early; then the props keep their size.
        if (!march.hasArrived) yield break;
        player.IsMove(false);
        foreach (DrawBox box in generateDrawBoxManager.allDrawBoxs)
            if (!GenerateDrawBoxManager.IsUnit(box.propName)) box.prop.transform.TweenScale(0, 0.1f);
    }
}
