namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Named like the files.</summary>
public enum RopeSound { chainupdown3, chainfinish, chainfinish2, etfx_explosion_slime }
