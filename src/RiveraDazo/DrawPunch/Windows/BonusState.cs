namespace DrawPunchEnter;

/// <summary>Offered, chosen, or refused by choosing another.</summary>
public enum BonusState { None, Use, NotUse }
