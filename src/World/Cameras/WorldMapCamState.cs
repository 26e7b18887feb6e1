/// <summary>What the map's camera does. Only the first two do anything here; in the others a running glide just ends.</summary>
public enum WorldMapCamState { Normal, SmoothMove, Lock, AutoScale, Follow }
