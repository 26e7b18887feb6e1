namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>The prizes of the seven days.</summary>
public class SignStatic() : SQLiteStatic<SignStaticItem>("sign");
