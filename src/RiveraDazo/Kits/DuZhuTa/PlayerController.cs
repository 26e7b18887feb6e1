using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

public class PlayerController : Board.PlayerController
{
    protected override Camera UICamera => GameManager.instance.UICamera;
    protected override bool isGameOver => GameManager.isGameOver;

    public override void Start() => GameManager.instance.successCallBack += () => Hop();

    protected override void Touched() => LevelEnter.HideHint();
    protected override void ShowChosen() => GetComponent<Animator>().SetBool("isChoose", isChoose);
    protected override void PlayMusic(int index) => MusicManager.instance.PlayMusic(index);
    protected override void ChangeChoose() => PoliceManager.Instance.ChangeChoose(this);
    protected override void MovePolice(Board.MovePoint point) => PoliceManager.Instance.MovePolice(point);
}
