/*
 * Carries the outcomes that GameManager broadcasts to listeners such as Ball and BasePlayer.
 */
using RiveraDazo.Kits;

namespace PinBall;

public class EventManager() : EventBus<EventManager>(refusesUnknown: true);
