namespace RiveraDazo.ZadeDud;

/// <summary>Shows how far it still is to the boss: a mark goes along a line.</summary>
public class BossWay : Component
{
    public Rectangle mark;

    /// <summary>Of the line, in the canvas's units.</summary>
    public float length = 480;

    public override void Update()
    {
        var referee = (BubbleGameMgr)Managers.referee;
        if (referee.player == null || referee.boss == null) return;
        float start = ((BubbleLevel)Managers.levels.curLevel).PlayerStartPos.position.x, end = referee.boss.transform.position.x - referee.CheckDistance;
        float share = Math.Clamp((referee.player.transform.position.x - start) / (end - start), 0, 1);
        // In the duel they swim towards each other: he has arrived.
        mark.anchoredPosition = new Vector2((referee.isEnterBoss ? 0.5f : share - 0.5f) * length, 0);
    }
}
