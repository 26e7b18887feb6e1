/*
 * Fixes EventKey as the key of the kit's events; the rest is inherited.
 */
namespace BrickRunnerEnter;

public class EventManager : RiveraDazo.Kits.KeyedEvents<EventManager, EventKey>;
