namespace ZoraVurEzororu;

public class Boss1Attack : AttackBase;
