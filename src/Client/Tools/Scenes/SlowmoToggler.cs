public class SlowmoToggler : Component
{
    public void Slowmo(bool slowmo) => Clock.timeScale = slowmo ? 0.25f : 1;
}
