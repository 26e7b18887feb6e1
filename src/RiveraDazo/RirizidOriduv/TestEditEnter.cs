/*
 * A TestPanel under a name of this namespace, with nothing added.
 */
using RiveraDazo.Kits;

namespace RirizidOriduv;

public class TestEditEnter : TestPanel;
