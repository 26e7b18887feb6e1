namespace RiveraDazo.Kits.Launch;

/// <summary>Hears a message. What the values are is settled between sender and listeners.</summary>
public delegate void BroadcastCallBack(object[] _objs);
