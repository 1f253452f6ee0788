using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Asks before one item is bought, and tells what is missing where the player cannot pay.</summary>
[StandIn]
public partial class UIDialogBuyItem : SingletonPopup<UIDialogBuyItem>
{
    public static void Show(int item, int gold, Action OnYesAction, Action OnNoAction, int typeBomb, int typeShield, string desc, bool costGold, string name,
        TypeRewardAll itemType) => OnYesAction?.Invoke();

    public static void ShowEnough(TypeEnough typeEnough, int valueItem, int crystal, Action OnYesAction, Action OnCloseAction) => OnCloseAction?.Invoke();

    /// <summary>The player lacks crystals for this price.</summary>
    public static void ShowNotEnoughCrystal(int cost) => ToastManager.Show("Not enough crystals!");

    /// <summary>The player lacks gold for this price, and may get it for crystals.</summary>
    public static void CallShowGoldEnough(int goldCost) => ToastManager.Show("Not enough gold!");

    public static void ShowGoldAds() { }

    public static void ShowCrystalAds() { }

    /// <summary>Seconds until the next gold for a video.</summary>
    public static int GetCooldownFreeGold() => 600;
}
