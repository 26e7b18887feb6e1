namespace ZoraVurEzororu;

/// <summary>Of a unit.</summary>
public enum State { Null, Run, Battle, Dead }
