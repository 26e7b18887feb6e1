/*
 * Links a police to this game's managers: a touch hides the hint, choosing and moving go to
 * PoliceManager, and sounds go to MusicManager.
 */
using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

public class PlayerController : Board.PlayerController
{
    /// <summary>How he looks when the thief has got away.</summary>
    public Sprite fooled;

    protected override Camera UICamera => GameManager.instance.UICamera;
    protected override bool isGameOver => GameManager.isGameOver;

    /// <summary>
    /// Added to the callback, so the panel's part of the win stays, whichever comes first.
    /// </summary>
    public override void Start() => GameManager.instance.successCallBack += () => Hop();

    internal void Gape()
    {
        // The animator stops first, so that it cannot replace the picture set next.
        GetComponent<Animator>().enabled = false;
        GetComponent<Image>().sprite = fooled;
    }

    protected override void Touched() => LevelEnter.HideHint();
    protected override void ShowChosen() => GetComponent<Animator>().SetBool("isChoose", isChoose);
    protected override void PlayMusic(int index) => MusicManager.instance.PlayMusic(index);
    protected override void ChangeChoose() => PoliceManager.Instance.ChangeChoose(this);
    protected override void MovePolice(Board.MovePoint point) => PoliceManager.Instance.MovePolice(point);
}
