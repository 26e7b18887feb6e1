/*
 * Ties a point of the streets to this game: a click asks PoliceManager to move a police here, and
 * both searches for the thief let GameManager open ways before they look.
 */
using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

public class MovePoint : Board.MovePoint
{
    /// <summary>The word on an exit, or none.</summary>
    [NotStored] public Transform txtEixt;

    public override void Awake()
    {
        base.Awake();
        txtEixt = transform.Find("txtExit");
        // Read once, so strEixt must be set before the level is created.
        if (txtEixt != null) txtEixt.GetComponent<Label>().text = GameManager.strEixt;
    }

    protected override void Click() => PoliceManager.Instance.MovePolice(this);

    protected override void Mark(bool isActive)
    {
        Transform mark = transform.Find("Select");
        if (mark == null) mark = transform.Find("point2");
        if (mark != null) mark.gameObject.SetActive(isActive);
    }

    public override void GetAllMovePoint()
    {
        GameManager.instance.OpenForTheif();
        base.GetAllMovePoint();
    }

    public override bool IsTheifCanMove()
    {
        // GameManager counts false as a win.
        GameManager.instance.OpenWaysOut();
        return IsCanMove();
    }
}
