namespace GoodMiner;

/// <summary>Begins and clears levels. So far a level is an empty field: no ores, and no claw that swings.</summary>
public class LevelGManager
{
    public int TargetMoney { get; set; }

    public void SetLevel(int level)
    {
        ClearLevel();
        GI.Data.CurState = CurState.Play;
        GI.EventCtrl.SendEvent(new EventConfig.RefreshLevelEvent());
    }

    /// <summary>The next level must not inherit what this one asked for.</summary>
    public void ClearLevel() => TargetMoney = GI.Data.TargetMoney = GI.Data.LevelMoney = 0;
}
