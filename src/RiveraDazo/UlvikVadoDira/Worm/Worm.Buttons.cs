namespace RiveraDazo.UlvikVadoDira;

public partial class Worm
{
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
        if (isPlayed && canInput) Move(dir);
    }

    /// <summary>Takes the last move back; also a fatal one, as long as its loss was not told.</summary>
    void GoBack()
    {
        UIMgr ui = Managers.ui;
        if (!ui.NotHighlight(Vector2Int.zero, true)) return;
        ui.back.GetComponent<Animator>().SetTrigger("Pressed");
        ProgressMgr progress = Managers.progress;
        if (isPlayed)
        {
            if (!canInput) return;
        }
        else if (progress.state is ProgressMgr.Failed or ProgressMgr.Transition)
        {
            progress.KillEndCo();
            progress.Fire(ProgressMgr.Back);
        }
        else return;
        gridMgr.RevertSnapshot();
        SyncSpriteRender();
    }
}
