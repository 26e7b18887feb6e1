/*
 * Carries one message from MessageCenter to its listeners, which share the object.
 */
namespace RiveraDazo.ZadeDud;

public class Message
{
    public int Type { get; set; }
    public object Body { get; set; }
}
