namespace ZoraVurEzororu;

public class Mage2HammerMageAttack : AttackBase;
