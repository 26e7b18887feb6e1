/*
 * Offers a pack of one boost for coins. SetBoost must come before BuyBoost, which reads the
 * parameters kept there. The button that opened the shop reads the new count from the preferences
 * when the popup hides.
 */
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.Boosts;

/// <summary>Sells one boost.</summary>
public class BoostShop : Popup
{
    public Transform iconTransform;
    public Label cost, boostDescription, title;
    public BoostParameters parameters;

    public void SetBoost(BoostParameters param, GameObject icon)
    {
        parameters = param;
        // Counts down because each removal shortens the list of children.
        for (int i = iconTransform.childCount - 1; i >= 0; i--) DestroyNow(iconTransform.GetChild(i).gameObject);
        Transform copy = Copy(icon, iconTransform).transform;
        copy.localPosition = Vector3.zero;
        copy.localScale = Vector3.one;
        cost.text = param.cost.ToString();
        boostDescription.text = param.description;
        title.text = param.name;
    }

    public void BuyBoost()
    {
        if (!game.Purchasing(parameters.cost)) return;
        // Sets the count and does not add to it; the buttons open the shop only when fewer than 1
        // is left.
        Preferences.SetInt(parameters.boostType.ToString(), parameters.purchasingAmount);
        Preferences.Save();
        Hide();
    }
}
