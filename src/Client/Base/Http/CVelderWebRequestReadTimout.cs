/*
 * Sets a shorter default for silence, 5 seconds, and leaves WholeTimeout at 0, so the engine gets
 * no limit for the whole.
 */
namespace Ostrel.Base;

/// <summary>Bounded only by silence, so a long body on a slow line comes through. (The misspelt name is fixed.)</summary>
[ScriptSlots]
public class CVelderWebRequestReadTimout(IRunnableTaskExecutor executor) : CVelderWebRequestBase<CVelderWebRequestReadTimout>(executor)
{
    const int REQUESTTIMEOUT = 5000;

    protected override int DefaultTimeout => REQUESTTIMEOUT;
    protected override string LogName => "CVelderWebRequestTimeOut";
    protected override string TimeoutLog => string.Format("CVelderWebRequestReadTimout request timeout! ---url:{0}.timeout:{1}", m_strFileUrl, m_nTimeoutMiliSec);
    protected override string TimeoutError => string.Format("CVelderWebRequestReadTimout:{0}:{1}:{2}", m_nTimeoutMiliSec, m_pWebRequest.status, m_pWebRequest.error);
    protected override string FailureError(string error) => string.Format("CVelderWebRequest request error:{0}:{1}:{2}", m_nTimeoutMiliSec, m_pWebRequest.status, error);

    /// <summary>
    /// The length counts as a sign of life too. Sent at tick 1000 with a limit of 5000, a request
    /// would end at 6001; a length at 5500 moves that to 10501.
    /// </summary>
    public override void ReceiveDownloadLength(int length)
    {
        m_nTimer = UtilityTool.GetTickCount();
        base.ReceiveDownloadLength(length);
    }
}
