namespace BrickRunnerEnter;

/// <summary>A payment of the past.</summary>
public class RecordItem : Component
{
    public Label lRecordTime, lRecordPrice, lRecordState;

    public void OnClick() => Log.Info("OnClick---");
}
