namespace RiveraDazo.Kelbrin;

/// <summary>Marks wind. It does nothing by itself.</summary>
public class KelbrinLevel_Wind : KelbrinLevel_Base;
