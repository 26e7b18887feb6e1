/*
 * Gives the game one shared bus, reached through Instance, for the numbers in EventDefine.
 */
using RiveraDazo.Kits;

namespace RirizidOriduv;

public class EventManager : EventBus<EventManager>;
