namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>How far one attempt of a request has come. Up to <see cref="Writing"/> the server has not answered.</summary>
public enum RequestStatus { Start, ReadWrite, Writing, ReadRead, Reading, Over }
