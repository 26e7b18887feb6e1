namespace Ostrel.Base;

/// <summary>Starts the load of a bundle from the source that a list stands for.</summary>
public delegate void HashCheckLoadFunc(hashCheck hc, string abname, LoadedAssetBundle lab, bool isManifest, bool isEnc);
