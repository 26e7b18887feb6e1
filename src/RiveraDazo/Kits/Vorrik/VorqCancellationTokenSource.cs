/*
 * Adds only a type of its own, which the extension methods take.
 */
using System.Threading;

namespace RiveraDazo.Kits.Vorrik;

public class VorqCancellationTokenSource : CancellationTokenSource;
