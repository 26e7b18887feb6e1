/*
 * Gives a GUICounter a class name of its own, by which a GUICounterReceiver can find it.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class CoinsCounter : GUICounter;
