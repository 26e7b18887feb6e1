namespace RiveraDazo.Kits.Teleport;

/// <summary>Marks the collider that bounds a level.</summary>
public class ColliderTag : Component;
