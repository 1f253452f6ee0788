namespace Torvane;

/// <summary>The numbers of the messages to the profile service.</summary>
[StandIn]
public enum UpdateProfileMessageId
{
    PlayCampaign = 2, PlayShipLevel, PlayShipSkinLevel, PlayDroneLevel, PlayMiniBossLevel = 7,
}
