using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

/// <summary>Free ropes stay on the board here, so they must not hold others back.</summary>
public class RopeChecker : Board.RopeChecker
{
    public bool IsFree { set => isFree = value; }

    protected override bool IsInTheWay(Board.Rope other) => !other.isFree;

    protected override void FoundFree()
    {
        base.FoundFree();
        ShowBoxes(false);
    }

    protected override void Forget()
    {
        base.Forget();
        ShowBoxes(true);
    }

    void ShowBoxes(bool shown)
    {
        foreach (Board.RopeCheckBoxCollider2D box in boxes) box.gameObject.SetActive(shown);
    }
}
