namespace Ostrel.Script;

/// <summary>The result of a login: 0 with a token and ids, 1 when the player cancelled, 2 with a message.</summary>
public delegate void LoginAction(int errorCode, string errMsg, string token, string userID, string openInfo);
