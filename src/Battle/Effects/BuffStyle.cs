namespace Ostrel.Battle;

/// <summary>Where the effect of a buff shows. An actor has at most one of each, but any number of <see cref="None"/>.</summary>
public enum BuffStyle { None, HeadBuff, BodyBuff, HalfBuff, Shield, FeetBuff, FloorBuff, SceneBuff }
