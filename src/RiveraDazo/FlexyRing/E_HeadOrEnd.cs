namespace FlexyRing;

/// <summary>The two ends of a ring. The head lies where its x axis points.</summary>
public enum E_HeadOrEnd { Head, End }
