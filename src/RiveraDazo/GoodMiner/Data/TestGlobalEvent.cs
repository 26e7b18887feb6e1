/*
 * Carries no data; its handlers are found by its class.
 */
using Quenmoor;

namespace GoodMiner;

public class TestGlobalEvent : BaseEvent;
