/*
 * Handle for one registration, which ends it without naming the handler.
 */
namespace ThePuppyDeteclive;

public interface IUnRegister
{
    void UnRegister();
}
