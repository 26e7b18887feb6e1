namespace RiveraDazo.UlvikVadoDira;

/// <summary>The exit.</summary>
public class WinPort : FixedMono;
