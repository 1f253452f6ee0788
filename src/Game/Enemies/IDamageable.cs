namespace Torvane;

/// <summary>A target that can be hurt but is no <see cref="Enemy"/>.</summary>
[StandIn]
public interface IDamageable;
