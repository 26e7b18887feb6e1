namespace RunAndShootEnter;

/// <summary>Begins a step of the training when the hero comes to it.</summary>
public class TrainMoveCollider : OnceTrigger
{
    public InputMove direction;

    protected override void Reach()
    {
        UIMgr.Instance.ShowDlg(UIDlgId.GuideDlg);
        TrainGuideDlg.Instance.ShowTrainMoveGuide(direction);
    }
}
