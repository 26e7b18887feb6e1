namespace StackLadderEnter;

/// <summary>Looks locked while the player has too few coins. It still answers, with a tip.</summary>
[Requires(typeof(Image))]
public class PriceButton : Component
{
    public Color ready = Color.white, tooDear = Color.gray;

    public void Show(bool canPay) => GetComponent<Image>().color = canPay ? ready : tooDear;
}
