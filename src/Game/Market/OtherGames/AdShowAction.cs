namespace Torvane;

/// <summary>What comes between a battle and its result.</summary>
public enum AdShowAction { InappPopup, AdmobShow, Nothing }
