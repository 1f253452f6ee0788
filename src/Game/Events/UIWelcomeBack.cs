/*
 * Picks a reward tier by the days away, grants it, and only then opens a popup that displays it.
 * Show does the whole job: it finds the tier, credits crystals or gold plus one chest, and fills
 * the two cells that Build made. Closing through ClickClaim or Hide grants nothing more; it only
 * hands the stored callback to Answer.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Gives a player who was away for a week or more gold or crystals, and a chest.</summary>
public class UIWelcomeBack : SingletonPopup<UIWelcomeBack>
{
    /// <summary>By the days away, the longest first.</summary>
    static readonly (int Days, string Value, int Crystals, int Gold, int BeginnerGold,
        TypeRewardAll Chest, Action<int, CollectChest, string, TransactionSource> AddChest)[] tiers =
    [
        (30, "15", 10, 20000, 10000, MYTHICAL_CHEST, ItemManager.AddMythicalChest),
        (15, "8", 5, 10000, 5000, EPIC_CHEST, ItemManager.AddEpicChest),
        (7, "4", 2, 5000, 2000, NORMAL_CHEST, ItemManager.AddNormalChest),
    ];

    public ItemCell imgItem1, imgItem2;

    /// <summary>What comes after it.</summary>
    public Action actionEnd;

    /// <summary>Grants and shows it. Whoever was away for less gets nothing, and goes on.</summary>
    public static void Show(int dayComeBack, Action callback)
    {
        // The first match wins, so the tiers must stay in descending order of days. After 20 days,
        // 30 fails and 15 matches: place is 1, for an epic chest and either 5 crystals or 10000 or
        // 5000 gold.
        var place = Array.FindIndex(tiers, tier => dayComeBack >= tier.Days);
        if (place < 0)
        {
            callback?.Invoke();
            return;
        }
        var ui = Instance;
        ui.actionEnd = callback;
        var (_, value, crystals, most, least, chest, addChest) = tiers[place];
        // One id ties the profile claim, the crystals and the chest together; the gold call takes
        // none.
        var token = WKUtils.NewId_FromRandomLong();
        // The table runs from the longest absence down, but this index counts up from the
        // shortest: 7 days gives 0, 15 gives 1, 30 gives 2.
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnClaimComeback(tiers.Length - 1 - place, token);
        var group = ItemManager.GetGroupNeedGoldCrystal();
        if (group == GroupGoldCrystal.CRYSTAL)
        {
            Put(ui.imgItem1, CRYSTAL, crystals);
            GoldInapp.UpdateCrystal(crystals, CollectCrystal.Comeback, value, true, token, TransactionSource.Comeback);
        }
        else
        {
            var gold = group == GroupGoldCrystal.GOLD_MAX ? most : least;
            Put(ui.imgItem1, GOLD, gold);
            GoldInapp.UpdateGold(gold, CollectGold.Comeback, PVPType.PvP1vs1);
        }
        Put(ui.imgItem2, chest, 1);
        addChest(1, CollectChest.Comeback, token, TransactionSource.Comeback);
        AnalysticManager.WelcomeBack(dayComeBack);
        ui.Open();
    }

    public void ClickClaim() => Hide();

    /// <summary>Whoever closes it has his reward all the same.</summary>
    public override void Hide() => Answer(actionEnd);

    protected override Element Build() => new PopupFrame(Text("title_welcome_back"), 620, 560)
    {
        new Label(Text("msg_welcome_back"), 28, Ink.Ice, 560, 80, wrap: true).At(0, 150),
        new Rays(400).At(-105, 10),
        new Rays(400).At(105, 10),
        new Row(30) { new ItemCell("gold", "", Tier.Rare, 170).Out(out imgItem1), new ItemCell("chest", "", Tier.Epic, 170).Out(out imgItem2) }.At(0, 10),
        new MainButton(Text("btn_claim"), ClickClaim).At(0, -180),
    };

    static void Put(ItemCell cell, TypeRewardAll kind, int amount)
    {
        cell.icon.Picture = RewardLook.Of(kind).Icon;
        cell.amount.Text = ItemRewardAll.ValueText(kind, amount);
    }
}
