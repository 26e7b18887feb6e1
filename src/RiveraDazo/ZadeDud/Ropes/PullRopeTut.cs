namespace RiveraDazo.ZadeDud;

/// <summary>Marks the lesson of the ropes.</summary>
public class PullRopeTut : Component;
