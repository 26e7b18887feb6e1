/*
 * Brings the shared observer into this namespace; Runloop accepts and queues this subtype.
 */
namespace ZizedOzoziru.QoppCore;

public class RunloopObserver : vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager.RunloopObserver;
