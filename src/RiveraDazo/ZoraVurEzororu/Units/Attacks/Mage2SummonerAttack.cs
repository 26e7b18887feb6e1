namespace ZoraVurEzororu;

public class Mage2SummonerAttack : AttackBase;
