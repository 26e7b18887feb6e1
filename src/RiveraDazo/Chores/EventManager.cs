/*
 * Carries the EventDefine events between components, constructed with refusesUnknown set.
 */
using RiveraDazo.Kits;

namespace Chores;

public class EventManager() : EventBus<EventManager>(refusesUnknown: true);
