namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>Keeps plain values and something that moves alike.</summary>
public interface ISync
{
    void SyncFrom();
    void SyncTo();
}
