/*
 * Numbers for ServerCall.Write, counting up from 1001: RPCRanking is 1004, and inserting a name
 * shifts those after it.
 */
namespace RiveraDazo.Kits.Net;

public enum RPC { RPCLevel = 1001, RPCLogin, RPCUpScore, RPCRanking }
