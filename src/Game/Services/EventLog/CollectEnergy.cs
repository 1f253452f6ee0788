namespace Torvane;

/// <summary>How energy came in; the name is the analytics channel.</summary>
public enum CollectEnergy
{
    Spin, SpinVip, SpinEndgame, SpinEndless, Crystal, VideoAds, IAP, GiftCode,
}
