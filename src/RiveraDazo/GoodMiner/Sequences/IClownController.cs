/*
 * Accepts actions to run and tells whether any are still held.
 */
namespace Quenmoor;

public interface IClownController
{
    bool IsEmpty();
    void Run(IClown clown);
}
