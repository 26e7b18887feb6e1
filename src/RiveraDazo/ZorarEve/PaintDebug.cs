namespace ZorarEve;

/// <summary>What a painted surface shows of its inner workings.</summary>
public enum PaintDebug { none, splatTex, worldPosTex }
