namespace FallingUnblock;

/// <summary>Takes part in each start of a game.</summary>
public interface ISetUpWhenPlay
{
    void SetUp();
}
