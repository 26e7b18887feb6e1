namespace RiveraDazo.Kelbrin;

/// <summary>Marks a black hole. It does nothing by itself.</summary>
public class KelbrinLevel_BlackHole : KelbrinLevel_Base;
