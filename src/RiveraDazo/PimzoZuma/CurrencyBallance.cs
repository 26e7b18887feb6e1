/*
 * Writes the coin balance as the object's text at Start and after each onBalanceChanged, until it
 * is destroyed.
 */
namespace vuskPimzoZadiEnter;

public class CurrencyBallance : Component
{
    public override void Start()
    {
        CurrencyController.onBalanceChanged += Show;
        Show();
    }

    void Show() => gameObject.SetText(CurrencyController.GetBalance().ToString());

    /// <summary>
    /// The event is static and would go on calling a destroyed object.
    /// </summary>
    public override void OnDestroy() => CurrencyController.onBalanceChanged -= Show;
}
