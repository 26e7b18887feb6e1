namespace Ostrel.Base;

/// <summary>One transfer.</summary>
public interface IRequest
{
    /// <param name="timeout">Seconds; below 0 the kind's own.</param>
    bool Request(EMHTTP_METHOD RequestType, string strFileUrl, HTTP_Response_Handler handler, int timeout);

    /// <summary>Ends the transfer and completes its handler, once.</summary>
    void Release();

    /// <summary>0 to 1; 0 while the length is unknown.</summary>
    float GetProgress();
}
