namespace DrawPunchEnter;

/// <summary>Marks a muzzle of a cannon trap.</summary>
public class TrapBulletProxy : Component;
