namespace RiveraDazo.UlvikVadoDira;

/// <summary>A gear, as deadly as spikes.</summary>
public class Chilun : FixedMono;
