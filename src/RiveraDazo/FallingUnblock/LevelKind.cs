namespace FallingUnblock;

/// <summary>One map serves all levels: only the first one teaches, and the last ones are played on the wide board.</summary>
[ClassOrder(-50)]
public class LevelKind : Component
{
    /// <summary>The first level on the wide board, from 1.</summary>
    public int wideFrom = 1000;

    public override void Start()
    {
        int level = GameSetting.Instance.LevelIndex + 1;
        BlockController.instance.tutorial = level == 1;
        GameController.instance.OnEventChangeBoard(level < wideFrom);
    }
}
