namespace Torvane;

/// <summary>The numbers of the messages to the profile service.</summary>
[StandIn]
public enum UpdateProfileMessageId
{
    PlayShipLevel = 3, PlayShipSkinLevel, PlayDroneLevel, PlayMiniBossLevel = 7,
}
