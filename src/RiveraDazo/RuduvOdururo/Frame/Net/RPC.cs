/*
 * Numbers the calls from 1001 to 1004 by position, so inserting a name shifts those after it.
 */
namespace RuduvOdururoEnter.Net;

public enum RPC { RPCLevel = 1001, RPCLogin, RPCUpScore, RPCRanking }
