/*
 * An empty base that makes managers such as DebugManager components.
 */
namespace ZizedOzoziru.QoppCore;

public class BaseManager : Component;
