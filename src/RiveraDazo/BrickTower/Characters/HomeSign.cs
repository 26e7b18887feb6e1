namespace BrickTower;

/// <summary>An arrow at the feet of a player who carries much and is far from home. It points to his nearest tower.</summary>
public class HomeSign : Component
{
    /// <summary>Bricks that are worth the way, and metres at which he sees the tower himself.</summary>
    const int Worth = 10;
    const float Far = 2.2f;

    public Transform arrow;

    public override void LateUpdate()
    {
        var player = GetComponent<PlayerManager>();
        Vector3 way = Vector3.zero;
        if (player.CurrBrickNum >= Worth && !player.playerDead && !player.gameFinished)
            foreach (Tower tower in TempGameManager.Instance.towers)
            {
                Vector3 there = (tower.transform.position - transform.position) with { y = 0 };
                if (tower.tag == tag && (way == Vector3.zero || there.magnitude < way.magnitude)) way = there;
            }
        arrow.gameObject.SetActive(way.magnitude > Far);
        if (way != Vector3.zero) arrow.rotation = Rotation.LookRotation(way);
    }
}
