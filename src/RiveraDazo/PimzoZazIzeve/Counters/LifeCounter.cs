/*
 * Differs from GUICounter only in its class name, which a GUICounterReceiver compares with
 * nameGUICounter.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class LifeCounter : GUICounter;
