namespace Torvane;

/// <summary>What is recommended to the player.</summary>
public enum TypeRecommend { SHIP, CARD, SKIN }

/// <summary>Shows what would help the player with his level, and then lets him start it.</summary>
[StandIn]
public static partial class UIRecommnedGun
{
    public static void Show(TypeRecommend type) => UICustomItem.Instance.PlayCampaign();
}
