namespace DovoriDozezoriEnter;

/// <summary>On the hero's model: what his clips call.</summary>
public class PlayerFrameEvent : Component
{
    public void CreateItemEfPool() => PlayerControl.instance.CreateItemEfPool();
    public void AttackBack() { }
}
