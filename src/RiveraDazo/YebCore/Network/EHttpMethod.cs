/*
 * Tells HTTPRequest whether to send a query or a body.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

public enum EHttpMethod { Get, Post }
