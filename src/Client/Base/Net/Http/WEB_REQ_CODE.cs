/*
 * Numbers the results from -10 up to 0, so Success is zero and each failure is negative.
 */
namespace Ostrel.Base;

public enum WEB_REQ_CODE
{
    NotSupportRedirection = -10, Exception, ThreadStop, HttpError, TaskCanceled, SystemError, ConnectFailure, HeadError, NotSupportGzip, NotSupportChunk, Success,
}
