namespace Ostrel.Script;

/// <summary>The result of tying the account to another platform's: code 1 means it was tied already, 2 any other failure.</summary>
public delegate void BindAction(bool success, int errCode, string msg, string userInfo);
