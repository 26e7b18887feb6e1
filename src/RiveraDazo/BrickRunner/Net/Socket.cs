/*
 * Adds nothing to MonoSingleton but a type of its own.
 */
namespace BrickRunnerEnter.Net;

public class Socket : MonoSingleton<Socket>;
