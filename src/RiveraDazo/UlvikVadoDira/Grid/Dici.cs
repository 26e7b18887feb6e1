namespace RiveraDazo.UlvikVadoDira;

/// <summary>Spikes. Others may stand in their cell; then the spikes wait until it is free again.</summary>
public class Dici : FixedMono;
