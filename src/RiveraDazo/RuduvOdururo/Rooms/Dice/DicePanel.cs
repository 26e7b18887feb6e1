namespace RuduvOdururoEnter;

/// <summary>The board is there as long as its dialog.</summary>
public class DicePanel : Component
{
    public GameObject go_Dice;

    public override void OnEnable() => go_Dice.SetActive(true);

    public override void OnDisable()
    {
        if (go_Dice != null) go_Dice.SetActive(false);
    }
}
