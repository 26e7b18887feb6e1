namespace ZoraVurEzororu;

public class Archer2SiegeCrossbowAttack : AttackBase;
