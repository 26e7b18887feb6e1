namespace RunAndShootEnter;

/// <summary>What <see cref="UpdataMgr"/> calls in every frame.</summary>
public interface IUpdate
{
    void Update();
}
