namespace RiveraDazo.UlvikVadoDira;

public partial class Worm
{
    /// <summary>Seconds without a press.</summary>
    const float Rest = 3;

    /// <summary>Quick fingers are ahead of the steps. What they press is done in its order, each when the step before is over.</summary>
    readonly Queue<System.Action> pressed = new();
    float pressTime = float.NegativeInfinity;

    /// <summary>The player looks on instead of playing.</summary>
    internal bool isResting => isPlayed && Clock.time - pressTime > Rest;

    void BindButtons()
    {
        UIMgr ui = Managers.ui;
        ui.down.onClick.AddListener(() => Press(ui.down, new Vector2Int(0, -1)));
        ui.up.onClick.AddListener(() => Press(ui.up, new Vector2Int(0, 1)));
        ui.left.onClick.AddListener(() => Press(ui.left, new Vector2Int(-1, 0)));
        ui.right.onClick.AddListener(() => Press(ui.right, new Vector2Int(1, 0)));
        ui.back.onClick.AddListener(GoBack);
    }

    static bool isPlayed => Managers.progress != null && Managers.progress.state is ProgressMgr.Running or ProgressMgr.GamePre;

    void Press(Button button, Vector2Int dir)
    {
        if (!Managers.ui.NotHighlight(dir, false)) return;
        button.GetComponent<Animator>().SetTrigger("Pressed");
        if (isPlayed) DoInTurn(() => Move(dir));
    }

    void DoInTurn(System.Action act)
    {
        pressTime = Clock.time;
        pressed.Enqueue(act);
        DoPressed();
    }

    /// <summary>The end of a level ends all that was still to be done.</summary>
    void DoPressed()
    {
        if (!isPlayed) pressed.Clear();
        else if (canInput && pressed.TryDequeue(out System.Action next)) next();
    }

    /// <summary>Takes the last move back; also a fatal one, as long as its loss was not told.</summary>
    void GoBack()
    {
        UIMgr ui = Managers.ui;
        if (!ui.NotHighlight(Vector2Int.zero, true)) return;
        ui.back.GetComponent<Animator>().SetTrigger("Pressed");
        ProgressMgr progress = Managers.progress;
        if (isPlayed) DoInTurn(Undo);
        else if (progress.state is ProgressMgr.Failed or ProgressMgr.Transition)
        {
            progress.KillEndCo();
            progress.Fire(ProgressMgr.Back);
            Undo();
        }
    }

    void Undo()
    {
        ComeOut();
        gridMgr.RevertSnapshot();
        SyncSpriteRender();
    }
}
