namespace vuskDaroRavuve.Scripts.Framework.Tools.Message;

/// <param name="senders">What the message brings, the same array for every listener.</param>
public delegate void CallFun(object[] senders);
