namespace Ostrel.Base;

/// <summary>Bounded twice: by the time of the whole exchange, and by silence.</summary>
[ScriptSlots]
public class CVelderWebRequest(IRunnableTaskExecutor executor) : CVelderWebRequestBase<CVelderWebRequest>(executor)
{
    const int REQUESTTIMEOUT = 30000;

    protected override int DefaultTimeout => REQUESTTIMEOUT;
    protected override int WholeTimeout => m_nTimeoutMiliSec / 1000;
    protected override string LogName => "CVelderWebRequest";
    protected override string TimeoutLog => string.Format("CVelderWebRequest request timeout! ---url:{0}.", m_strFileUrl);

    // Kept: the usual limit, whatever this request's own is.
    protected override string TimeoutError => string.Format("RequestTimeout:{0}", REQUESTTIMEOUT);
    protected override string FailureError(string error) => string.Format("{0}:{1}:{2}", m_pWebRequest.timeout, m_pWebRequest.status, error);
}
