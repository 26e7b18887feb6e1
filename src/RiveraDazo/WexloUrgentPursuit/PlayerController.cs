/*
 * A police piece that answers the base class's questions from this game's managers and shows its
 * condition by picture and size. A choice goes to PoliceManager, and ShowChosen then sets the
 * picture and starts or stops the breathing.
 */
using Board = RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

public class PlayerController : Board.PlayerController
{
    /// <summary>A red light keeps it; it looks so, chosen or not.</summary>
    [NotStored] public bool isRed;

    /// <summary>It breathes while it is chosen.</summary>
    Tween tween;
    [NotStored] public Image image;

    protected override Camera UICamera => ChessManager.Instance.UICamera;
    protected override bool isGameOver => ChessManager.Instance.isGameOver || GameManager.Instance.levelEnter.isGameOver();
    /// <summary>
    /// Guide 1 alone limits the choice, to the police named for its current step.
    /// </summary>
    protected override bool CanChoose => Guide.Instance == null || Guide.Instance.id != 1 || Guide.Instance.CheckChoose(this);
    protected override bool isStopped => ChessManager.Instance.isInLight(this);

    public override void Awake()
    {
        base.Awake();
        image = GetComponent<Image>();
    }

    public override void Start() => GameManager.Instance.successCallBack += () =>
    {
        ChangeImage(0);
        Hop(GameManager.Instance.levelEnter.OnWin);
    };

    protected override void PlayMusic(int index) => MusicManager.Instance.PlayMusic(index);
    protected override void ChangeChoose() => PoliceManager.Instance.ChangeChoose(this);
    protected override void MovePolice(Board.MovePoint point) => PoliceManager.Instance.MovePolice(point);

    protected override void ShowChosen()
    {
        ChangeImage(isChoose ? 1 : 0);
        if (isChoose) DoScale();
        else CancelScale();
    }

    /// <summary>
    /// A running tween is kept, since a second one would measure its 1.1 from an already swollen
    /// scale.
    /// </summary>
    public void DoScale() => tween ??= transform.TweenScale(transform.localScale * 1.1f, 0.3f).Loop(-1, backAndForth: true);

    public void CancelScale()
    {
        tween?.Stop();
        tween = null;
        // The tween may stop halfway, so the shared scale is put back by hand.
        transform.localScale = PoliceManager.Instance.scale;
    }

    public void ChangeImage(int index)
    {
        // While isRed is set the picture is locked, even against the one for a win or a loss.
        if (!isRed) image.sprite = GamePanel.Instance.sprites[index];
    }
}
