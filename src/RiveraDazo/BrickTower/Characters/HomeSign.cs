namespace BrickTower;

/// <summary>An arrow at the feet of a player who carries bricks that nobody takes. It points to his nearest tower.</summary>
public class HomeSign : Component
{
    /// <summary>Bricks that are worth a long way; and metres within which he hears of fewer too.</summary>
    const int Worth = 10;
    internal const float Near = 3.5f;

    public Transform arrow;

    public override void LateUpdate()
    {
        var player = GetComponent<PlayerManager>();
        Vector3 way = Vector3.zero;
        bool isTaken = false;
        foreach (Tower tower in TempGameManager.Instance.towers)
        {
            if (tower.tag != tag) continue;
            isTaken |= tower.GetBrick is not null;
            Vector3 there = (tower.transform.position - transform.position) with { y = 0 };
            if (way == Vector3.zero || there.magnitude < way.magnitude) way = there;
        }
        bool isWorth = player.CurrBrickNum >= Worth || (player.CurrBrickNum > 0 && way.magnitude < Near);
        arrow.gameObject.SetActive(isWorth && !isTaken && !player.playerDead && !player.gameFinished);
        if (way != Vector3.zero) arrow.rotation = Rotation.LookRotation(way);
    }
}
