namespace DrawPunchEnter;

/// <summary>What a boxer holds, which also says what kind of opponent he is.</summary>
public enum EnemyWeaponType { None, BaseBall, Plunger, Gun, CrossBow, Shield, Cannon, DoubleAxe }
