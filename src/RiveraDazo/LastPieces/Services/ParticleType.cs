namespace LastPiecesEnter;

/// <summary>Effects, called like their templates.</summary>
public enum ParticleType { None, Drop_Water, Hit, Shoot, Glass, Explosion }
