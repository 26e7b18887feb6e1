namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>When resources are brought up to date: at the start, or later when the app asks for it.</summary>
public enum DownloadType { GameUpdate, GameDownloadByStep }
