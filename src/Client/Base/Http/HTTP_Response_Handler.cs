namespace Ostrel.Base;

/// <summary>Takes what a transfer brings, on the thread of its client.</summary>
public interface HTTP_Response_Handler
{
    /// <summary>The whole body at once, or without content: the body has ended.</summary>
    void OnResponse(byte[] pContent, uint dwLen, string url);

    void OnError(uint dwError, string err, string url);

    /// <summary>Kept; no client calls it.</summary>
    void OnLocation(string new_url, string url);

    /// <summary>A piece at the start of a buffer that the client uses again, or without data: only the progress.</summary>
    bool OnDataStream(byte[] pData, uint dwLen, float fProgress, string url);

    EMHTTP_METHOD GetCurrentHttpMethod();
    string GetDesc();
    void ReceiveDownloadLength(long m_totalByteLength, string contentType, string url);

    /// <summary>Before the client starts; it is the first argument.</summary>
    void Init(object[] args);

    /// <summary>Once for each transfer, whatever came of it.</summary>
    void CompleteTask();
}
