namespace RunAndShootEnter;

/// <summary>What a gun's level makes of its row.</summary>
public struct GunInfoStruct
{
    public int maxLevel, curLevel;
    public bool isFullLevel;
    public int shootSpeed, levelPay, heighestHurt, curHurt;
    public float instanceShoot;
    public int payNumber, passLevel;
}
