namespace Torvane;

/// <summary>
/// What a boss does beside its clips and its guns: it charges, bores, ropes the ship. A beaten boss does nothing of that any more: it switches
/// its tricks off, and each clears up in its <see cref="Component.OnDisabled"/>.
/// </summary>
abstract class BossTrick : Component;
