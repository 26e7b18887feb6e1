namespace RiveraDazo.LasterOverload;

/// <summary>What the help shows until the solution can be seen: the board as it stands now, with one more piece turned right.</summary>
public partial class LasterOverloadGame
{
    /// <summary>Seconds without a turn, after which the help calls for attention.</summary>
    const float Idle = 10;

    /// <summary>Rings the piece that is to be turned next.</summary>
    public GameObject turnMark;
    GameObject mark;
    bool isHelped;
    float turnTime;

    /// <summary>The board stands still while the help is open, so one look at it is enough.</summary>
    void Help()
    {
        if (!ui.IsTip) isHelped = false;
        else if (!isHelped && !nodes.Any(static node => node is RotationNode { Rotating: true })) ShowNextTurn();

        if (ui.IsTip) turnTime = gameData.time;
        else if (gameData.IsPlaying && gameData.time - turnTime > Idle)
        {
            ui.PointToHelp();
            turnTime = gameData.time;
        }
    }

    void ShowNextTurn()
    {
        isHelped = true;
        Transform shown = initScene.transform.Find("Nodes"), solved = tipScene.transform.Find("Nodes");
        for (int i = 0; i < solved.childCount; i++) shown.GetChild(i).localRotation = nodesParent.GetChild(i).localRotation;
        if (mark != null) Destroy(mark);

        // The first that the light meets, so that the next step is to be seen at once.
        IEnumerable<int> lit = gameData.linkers.SelectMany(static link => new[] { link.fromNode, link.toNode })
            .Where(node => node != null && node.transform.parent == nodesParent).Select(static node => node.transform.siblingIndex);
        int next = lit.Concat(Enumerable.Range(0, solved.childCount)).FirstOrDefault(i => IsWrong(nodesParent.GetChild(i), solved.GetChild(i)), -1);
        if (next < 0) return;
        shown.GetChild(next).localRotation = solved.GetChild(next).localRotation;
        mark = Copy(turnMark, shown.GetChild(next));
    }

    static bool IsWrong(Transform node, Transform solved)
    {
        // Half a turn changes nothing on a mirror with two sides.
        int same = node.GetComponent<DoubleCorner>() != null ? 180 : 360;
        return MathF.Abs(MathF.IEEERemainder(node.localEulerAngles.z - solved.localEulerAngles.z, same)) > 1;
    }
}
