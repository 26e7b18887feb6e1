/*
 * Serves as the empty common base of the requests for login and ranking.
 */
namespace RuduvOdururoEnter.Net;

[Serializable]
public class RequestData;
