namespace WanMeiSheJi;

/// <summary>Names for who can stand on a board: the player, archers, guards, hostages.</summary>
public class Rentype : Component
{
    public string wanjia, jianshou, jianshouDa, jinzhan, jinzhanDa, renzhi;
}
