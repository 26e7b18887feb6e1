namespace RuduvOdururoEnter;

/// <summary>Shows coins and diamonds as they are at this moment, whoever changes them.</summary>
public class Counters : Component
{
    double coins = -1, diamonds = -1;

    public override void Update()
    {
        AppData data = AppData.Instance;
        Show(TopDlg._instance.coinCount, data.coinCount, ref coins);
        Show(TopDlg._instance.diamondsCount, data.diamonds, ref diamonds);
    }

    static void Show(Label label, double now, ref double shown)
    {
        if (now == shown) return;
        shown = now;
        label.text = UIManager.Instance.SetNumGUI(now);
    }
}
