namespace vuskPimzoDTZEnter;

/// <summary>Tells the things in the field that a finger has come down on them.</summary>
public class GetTouchListener : Component
{
    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0) || !MenuManager.Instance.Exists(out MenuManager menu) || menu.isPaused) return;
        foreach (Collider2D one in Physics2D.Overlap(Probe2D.Circle((Vector2)Camera.main.ScreenToWorldPoint(Input.mousePosition), 0.01f), Physics2D.AllLayers))
            if (one.TryGetComponent(out IGetTouchEvent touched)) touched.TouchEvent();
        if (CrossbowShootPointBtn.Instance.Exists(out CrossbowShootPointBtn aim)) aim.setGuildPoint();
    }
}
