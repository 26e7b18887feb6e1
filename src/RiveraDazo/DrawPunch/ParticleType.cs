namespace DrawPunchEnter;

/// <summary>Effects, called like their templates.</summary>
public enum ParticleType { None, Fx_hit, Fx_skill_1, Fx_skill_2, Fx_skill_3, Effect_Win, Smoke, Fx_cannon }
