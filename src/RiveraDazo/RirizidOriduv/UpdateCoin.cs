/*
 * Copies the diamond count into the label each frame, so changes need no event.
 */
using System.Globalization;

namespace RirizidOriduv;

/// <summary>Shows the player's coins.</summary>
public class UpdateCoin : Component
{
    public Label coin;

    public override void Update() => coin.text = DataPool.Get<BattleData>().diamond.ToString(CultureInfo.InvariantCulture);
}
