namespace RuduvOdururoEnter;

public class TipsItem : Pooled_BehaviorUnit
{
    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Info(int fontIndex, int num) { }
}
