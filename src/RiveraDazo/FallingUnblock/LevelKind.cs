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
        GameController game = GameController.instance;
        game.OnEventChangeBoard(level < wideFrom);
        // The game starts a moment later; its first picture shows one board already.
        game.board8x8.SetActive(GameController.isBoard8x8);
        game.board10x10.SetActive(!GameController.isBoard8x8);
    }
}
