using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>The player's power.</summary>
public class PowMgr : LazySingleton<PowMgr>
{
    public void Init() { }

    /// <param name="isProp">A gift may go past the most that comes by itself.</param>
    public void AddPow(int pow, bool isProp) { }
    public bool expendPow(int pow) => true;
    public bool hasEnoughPow(int pow) => true;
}
