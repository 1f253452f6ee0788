namespace Torvane;

/// <summary>What drifts by behind a battle.</summary>
public enum EnvType { None, Undersea, Glacier, Volcanic, Inferno, Swamp, Blight, Nexus, Storm }
