namespace RiveraDazo.LasterOverload;

/// <summary>Stops beams.</summary>
public class Block : BaseNode;
