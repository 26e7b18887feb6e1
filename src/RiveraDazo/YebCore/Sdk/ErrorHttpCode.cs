namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

/// <summary>What went wrong, to be read together with the <see cref="ErrorDomain"/>: numbers repeat between domains.</summary>
public static class ErrorHttpCode
{
    public const int HttpBadUrl = -1000;
    public const int HttpTimeout = -1001;
    public const int HttpUnsupportURL = -1002;
    public const int HttpCannotFindHost = -1003;
    public const int HttpCannotConnectToHost = -1004;
    public const int HttpNetworkConnectionLost = -1005;
    public const int HttpDNSLookupFailed = -1006;
    public const int HttpCannotParseResponse = -1017;
    public const int HttpSecureConnectionFailed = -1200;
    public const int HttpServerCertificateUntrusted = -1202;
    public const int HttpOtherError = -1999;

    /// <summary>The login failed. (The name is fixed.)</summary>
    public const int SDKAccountLoignFailed = -5000;
    public const int SDKAccountBindingFailed = -5001;
    public const int SDKGameAdFailed = -5003;
}
