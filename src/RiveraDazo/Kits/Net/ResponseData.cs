namespace RiveraDazo.Kits.Net;

[Serializable]
public class ResponseData
{
    /// <summary>Of the connection; otherwise empty.</summary>
    public string error;
}
