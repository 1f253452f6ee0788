namespace Torvane;

/// <summary>How a chest was opened: as one of the player's, for a video, or bought open.</summary>
public enum TypeOpenChest { Normal, Video, IAP }
