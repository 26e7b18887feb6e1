namespace Ostrel.Battle;

public partial class Card
{
    public void LoadStandEffect() { }
    public void UnloadStandEffect() { }
    public void LoadCardShowEffect(Action<bool> callback) { }
    public void UnloadCardShowEffect() { }
    public void LoadSimpleShadow() { }
    public void UnloadSimpleShadow() { }
    public void Released() { }
}
