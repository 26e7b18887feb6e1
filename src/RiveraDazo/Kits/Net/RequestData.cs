namespace RiveraDazo.Kits.Net;

/// <summary>What a server is asked.</summary>
[Serializable]
public class RequestData;
