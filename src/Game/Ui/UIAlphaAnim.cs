namespace Torvane;

/// <summary>Fades in and out.</summary>
[StandIn]
public class UIAlphaAnim : UIAnim;
